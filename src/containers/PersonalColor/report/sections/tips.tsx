/*
 * Draws the report's makeup, fashion and hair advice, with pictures chosen by the colour's code
 * and palettes drawn as rows of round chips. Both exported sections check their texts and palettes
 * first and render nothing if a required one is empty, so no half-filled section appears. The
 * makeup picture also carries two press areas, for eyes and lips, which pass the matching goods to
 * the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { getPersonalColorResultTipImages } from '@/store/urls/media';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, layout, unit2x } from '@/theme';
import type { GoodsReference, PersonalColorMatchingResult } from '../result';
import { Lead, SIDE, Title } from './parts';

/**
 * What both sections need. Each reads its own part of `palette`: makeup the red and pink lists,
 * fashion the fashion list.
 */
interface TipProps {
  personalColorName: string;
  personalColorCode: string;
  palette: PersonalColorMatchingResult['colorPalette'];
}

/**
 * The palette holds hex digits without the leading `#`, which is added here. A value that already
 * had one would give an invalid colour. Chips are keyed by place, so a colour may occur twice.
 */
const ColorChip = ({ palette }: { palette: string[] }) => (
  <View style={styles.chips}>
    {palette.map((hex, place) => (
      <View key={place} style={[styles.chip, { backgroundColor: `#${hex}` }]} />
    ))}
  </View>
);

/**
 * A fragment, so that label and chips become direct children of the board and stack with its
 * dividing line.
 */
const ColorChipByGroup = ({ group, palette }: { group: string; palette: string[] }) => (
  <>
    <Text style={styles.group}>{group}</Text>
    <ColorChip palette={palette} />
  </>
);

interface MakeupTipProps extends TipProps {
  tip: string;
  tipGoods: PersonalColorMatchingResult['makeupTipGoods'];
  /**
   * Called only with goods that exist. Empty ones are stopped in `open`.
   */
  onClickImage: (goods: GoodsReference) => void;
}

export function MakeupTip({
  personalColorName,
  personalColorCode,
  tip,
  palette,
  tipGoods,
  onClickImage,
}: MakeupTipProps) {
  // Both areas share this one debounced handler. `tipGoods` or one of its parts may be missing;
  // the value then arrives as null or undefined, and the `&&` keeps `onClickImage` from running.
  // The hook has to stay above the early return below, since React needs the same hooks in the
  // same order on each render.
  const open = useDebouncedPress(
    (goods?: GoodsReference | null) => goods && onClickImage(goods),
    debounceDefaultTime(),
  );
  // Missing goods don't hide the section, unlike a missing tip or palette: the areas are still
  // drawn, and a press on one without goods does nothing.
  if (!tip || palette.redPalette.length === 0 || palette.pinkPalette.length === 0) return null;

  return (
    <View style={styles.makeup}>
      <Title accent={`${personalColorName} `}>{t('makeupTip')}</Title>
      <Lead>{tip}</Lead>
      <View style={styles.face}>
        <CachedImage
          source={{ uri: getPersonalColorResultTipImages(personalColorCode, 'makeupTip') }}
          style={styles.facePicture}
        />
        {(['eye', 'lip'] as const).map((part) => (
          <Pressable
            key={part}
            role="link"
            aria-label={`${t(`personalColor/${part}`)} ${t('showGoods')}`}
            onPress={() => open(tipGoods?.[part])}
            style={[styles.area, styles[part]]}
          >
            <Text style={styles.showGoods}>{t('showGoods')}</Text>
          </Pressable>
        ))}
      </View>
      <Text style={styles.subTitle}>{t('makeupPalette')}</Text>
      <View style={styles.board}>
        <ColorChipByGroup group={t('redPalette')} palette={palette.redPalette} />
        <View style={styles.line} />
        <ColorChipByGroup group={t('pinkPalette')} palette={palette.pinkPalette} />
      </View>
    </View>
  );
}

/**
 * The accent ends in a line break, so the colour's name stands on a line of its own above the
 * title. The clothes picture comes first among its siblings, so the texts are painted over it
 * where they meet.
 */
export function FashionHairTips({
  personalColorName,
  personalColorCode,
  fashionTip,
  hairTip,
  palette,
}: TipProps & { fashionTip: string; hairTip: string }) {
  // Fashion and hair stand or fall together: if either text is missing, the other isn't shown
  // either.
  if (!fashionTip || !hairTip || palette.fashionPalette.length === 0) return null;
  return (
    <View style={styles.fashion}>
      <View style={styles.fashionRow}>
        <CachedImage
          source={{ uri: getPersonalColorResultTipImages(personalColorCode, 'fashionTip') }}
          style={styles.clothes}
        />
        <Title accent={`${personalColorName}\n`}>{t('pcolorResult/fashion/title')}</Title>
        <Text style={[styles.column, styles.fashionTip]}>{fashionTip}</Text>
      </View>
      <View style={styles.hairRow}>
        <CachedImage
          source={{ uri: getPersonalColorResultTipImages(personalColorCode, 'hairTip') }}
          style={styles.hair}
        />
        <Text style={styles.column}>{hairTip}</Text>
      </View>
      <Text style={styles.subTitle}>{t('fashionPalette')}</Text>
      <View style={styles.board}>
        <ColorChip palette={palette.fashionPalette} />
      </View>
    </View>
  );
}

/**
 * The press areas are placed by hand over the picture. The lips' area ends at 35 + 155 = 190,
 * exactly the height of `face`, so moving it down means raising that height too. Sideways the eyes
 * take 30 to 170 and the lips 187 to 327, so they don't overlap. `clothes` is absolute and adds no
 * height, which is why `fashionRow` has a minimum equal to the picture's 160.
 */
const styles = StyleSheet.create({
  makeup: { paddingTop: unit2x(40) },
  // Taller than its picture: on a phone a press outside a parent doesn't reach the lips.
  face: { height: unit2x(190), marginTop: unit2x(16) },
  facePicture: { width: unit2x(360), height: unit2x(170) },
  area: { position: 'absolute', width: unit2x(140), height: unit2x(155), justifyContent: 'flex-end' },
  eye: { top: unit2x(5), left: unit2x(30) },
  lip: { top: unit2x(35), left: unit2x(187) },
  showGoods: {
    ...font.baseM24,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: 'rgba(0, 0, 0, 0.55)',
  },
  subTitle: {
    ...font.baseB30,
    marginHorizontal: SIDE,
    marginTop: unit2x(24),
    marginBottom: unit2x(10),
    color: color.black3,
  },
  board: {
    width: unit2x(300),
    alignSelf: 'center',
    borderRadius: unit2x(12),
    backgroundColor: color.gray_10,
  },
  group: {
    ...font.baseB24,
    marginTop: unit2x(14),
    marginBottom: unit2x(-6),
    marginLeft: unit2x(14),
    color: color.gray_700,
  },
  line: { height: 1, backgroundColor: color.gray_100 },
  chips: { ...layout.flexRow, justifyContent: 'space-evenly', height: unit2x(64) },
  chip: { ...layout.thumbBorder, width: unit2x(34), height: unit2x(34), borderRadius: unit2x(17) },
  fashion: { paddingTop: unit2x(50), paddingBottom: unit2x(30) },
  fashionRow: { minHeight: unit2x(160) },
  clothes: { position: 'absolute', right: unit2x(5), width: unit2x(170), height: unit2x(160) },
  column: { ...font.baseR26, width: unit2x(180), lineHeight: unit2x(20), color: color.gray_700 },
  fashionTip: { marginLeft: SIDE, marginTop: unit2x(8), paddingRight: unit2x(12) },
  hairRow: {
    ...layout.flexRow,
    justifyContent: 'space-between',
    marginHorizontal: SIDE,
    marginTop: unit2x(16),
  },
  hair: { width: unit2x(100), height: unit2x(60) },
});
