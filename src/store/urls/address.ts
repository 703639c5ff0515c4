import { settings } from '@/config/settings';
import { encode } from '../utils/encode';
import { folders } from './folders';

type Segment = string | number;

/** Joins path segments. Names come from servers and people, so none of them may lead out of its folder. */
export const toPath = (...segments: Segment[]) =>
  segments
    .flatMap((segment) => String(segment).split('/'))
    .filter((part) => part && part !== '.' && part !== '..')
    .map(encode)
    .join('/');

export const contentUrl = (...segments: Segment[]) => `${settings.CONTENT_URL}/${toPath(...segments)}`;

/**
 * Whether an address that somebody else wrote is one of our pictures, spelt as the app spells them. Any other place
 * would learn who looks at it, and could change the picture at any time.
 */
export function isOwnPicture(address: string) {
  const [file = ''] = address.split('?');
  return [settings.CONTENT_URL, settings.YOUTUBE_IMAGE_URL].some(
    (site) =>
      file.startsWith(`${site}/`) &&
      /^(\/(?!(\.|%2e){1,2}(\/|$))[\w.!~*'()%-]+)+$/i.test(file.slice(site.length)),
  );
}

/** A picture of a fixed screen. */
export const imageUrl = (topic: string, file: string) => contentUrl(folders.images, topic, file);
