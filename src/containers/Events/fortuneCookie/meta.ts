/*
 * Describes the settings file of a fortune-cookie event and holds the helpers that turn its
 * entries into what the screen needs. Lengths in the file are design units, which
 * normalizeStyleSizeOf and sizeOf scale; isValidImage decides whether an entry can be drawn at
 * all, and executeTask carries out the task of a footer image.
 */
import type { ImageStyle, TextStyle } from 'react-native';
import { appNavigator, moveTo } from '@/shared/links/navigator';
import { openOutside } from '@/shared/openOutside';
import { unit2x } from '@/theme';

/** Its numbers are design units. */
type MetaStyle = TextStyle & ImageStyle;

export interface ImageEntry {
  url?: string;
  width?: number;
  height?: number;
  style?: MetaStyle;
}

type ButtonLook = { text?: string; image?: ImageEntry; style?: { container?: MetaStyle; text?: MetaStyle } };
export type ButtonDefinition = Record<'active' | 'inactive', ButtonLook>;

type Words = { content: string; style?: MetaStyle };
/**
 * The first parameter is the target, a screen's name or an address depending on name; the second
 * goes along when navigating.
 */
type Task = { name?: string; params?: [target?: string, parameters?: object] };

interface Block {
  style?: MetaStyle;
  button: ButtonDefinition;
  backgroundImage?: ImageEntry;
  backgroundLottie?: ImageEntry;
  backgroundLottieLoop?: boolean;
}

/** The settings file that dresses one fortune-cookie event. */
export interface FortuneCookieMeta {
  title: string;
  /** The event on the board, which the page doesn't suggest. */
  eventIdx: number;
  header: Block & { mainImage: ImageEntry; desc: Words };
  body: Block & {
    title: Words;
    messageStyle?: MetaStyle;
    paperImage: ImageEntry;
    /**
     * A pressable area over the animation, with a size and a style but nothing to draw.
     */
    invisibleButton?: Omit<ImageEntry, 'url'>;
  };
  footerImages?: (ImageEntry & { task?: Task })[];
}

/**
 * Matches whole names: flexGrow stays as it is, while flexBasis is a length and gets scaled.
 */
const UNITLESS = /^(flex(Grow|Shrink)?|(shadowO|o)pacity|zIndex|aspectRatio|fontWeight)$/;

/** Scales the lengths of a style to the screen. */
export function normalizeStyleSizeOf(style: MetaStyle | undefined) {
  // An array would come out of the steps below as an object with the keys 0, 1 and so on, so it is
  // returned untouched.
  if (!style || Array.isArray(style)) return style;
  // Just numbers at the top level are scaled. Texts such as '50%' and nested values such as
  // shadowOffset pass through unchanged.
  const scaled = Object.entries(style).map(([key, value]) => [
    key,
    typeof value === 'number' && !UNITLESS.test(key) ? unit2x(value) : value,
  ]);
  return Object.fromEntries(scaled) as MetaStyle;
}

export const sizeOf = ({ width = 0, height = 0 }: ImageEntry = {}) => ({
  width: unit2x(width),
  height: unit2x(height),
});

/**
 * A width or height of 0 fails like a missing one, since the picture would have no area.
 */
export const isValidImage = (image: ImageEntry | undefined): image is ImageEntry & { url: string } =>
  Boolean(image?.url && image.width && image.height);

export function executeTask({ name, params = [] }: Task) {
  const [target, parameters] = params;
  // The file is downloaded, so its types aren't checked at run time. Without a text as target the
  // press does nothing, and the same goes for an unknown name.
  if (typeof target !== 'string') return;
  if (name === 'navigate') moveTo(appNavigator, 'navigate', target, parameters);
  if (name === 'linkOpenUrl') void openOutside(target);
}
