/*
 * Turns the picture entries of a trend into addresses and draws them as the head, the usual
 * description or the detail pictures. Detail pictures come in two ways: `TrendDetailImage` draws a
 * stack that keeps its own collapsed state, while `getTrendDetailImageForSectionList` measures
 * first and gives finished rows, leaving the state to its caller. Both use `Collapsed` for the cut
 * view with its button.
 */
import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { getImageSize } from '@/api/media/images';
import { BarButton } from '@/components/Form/BarButton';
import { LoadingSpinner } from '@/components/Loading';
import { CachedImage, DynamicHeightImage, useComing } from '@/components/Pictures';
import { t } from '@/store/texts';
import { getSamplingTrendImage, getSurveyTrendImage, getTrendRecruitImage } from '@/store/urls/content';
import { makeTrendsImageUrl } from '@/store/urls/media';
import { csvToArray } from '@/store/utils/parse';
import { attachWebCache } from '@/store/webCache';
import { bg, c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { DirectVideoPlayer } from '@/video-player/direct/DirectVideoPlayer';
import { isVideoFile, trendTypes } from '../trend';

/** Each entry may name several files. */
export const toImageUris = (entries: readonly string[]) =>
  entries
    .flatMap((entry) => csvToArray(entry))
    .filter(Boolean)
    .map(makeTrendsImageUrl);

interface TrendHeadProps {
  backgroundUri: string;
  mainTitle: string;
  subTitle: string;
}

/**
 * Video and picture fill the same square, so the titles below stay in place whichever it is.
 */
const HeadMedia = ({ uri }: { uri: string }) =>
  isVideoFile(uri) ? (
    <DirectVideoPlayer uri={uri} resizeMode="cover" style={styles.square} />
  ) : (
    <CachedImage source={{ uri }} style={styles.square} />
  );

/**
 * The subtitle depends on the main title: without the latter neither is drawn. An empty address
 * leaves out the square.
 */
export const TrendHead = ({ backgroundUri: uri, mainTitle, subTitle }: TrendHeadProps) => (
  <>
    {!!uri && <HeadMedia uri={uri} />}
    {!!mainTitle && (
      <View style={styles.titles}>
        <Text style={[font.baseB28, c.defaultFontColor]}>{subTitle}</Text>
        <Text role="heading" style={[font.baseB44, c.defaultFontColor]}>
          {mainTitle}
        </Text>
      </View>
    )}
  </>
);

/**
 * Heights belong to a width of 360 units. The addresses are functions, so they are asked for when
 * a picture is drawn and not when the module loads.
 */
const descriptions: Partial<Record<string, [address: () => string, height: number]>> = {
  [trendTypes.recruiting]: [getTrendRecruitImage, 520],
  [trendTypes.survey]: [getSurveyTrendImage, 520],
  [trendTypes.sampling]: [getSamplingTrendImage, 348],
};

/** How a campaign of this kind goes, unless it brings a picture of its own. */
export function TrendDescriptionImage({
  trendType,
  recruitImages: [own] = [],
}: {
  trendType: string;
  recruitImages?: string[];
}) {
  // A kind without an entry draws nothing, even if it brings its own picture. Where there is an
  // entry, an own picture takes 520 as its height, also for a sampling, whose usual one has 348.
  const usual = descriptions[trendType];
  if (!usual) return null;
  const [address, height] = usual;
  return (
    <CachedImage
      source={own ? { uri: makeTrendsImageUrl(own) } : attachWebCache({ uri: address() })}
      style={{ width: unit2x(360), height: unit2x(own ? 520 : height) }}
    />
  );
}

interface CollapsedProps {
  children: ReactNode;
  /** Its pictures have no height yet, and the button below them keeps its place. */
  isComing?: boolean;
  onExpand: () => void;
}

/**
 * Shows at most 400 units of its children, with a fade over the lowest 50. While they are coming
 * the height is fixed at 400; after that a shorter stack may shrink.
 */
const Collapsed = ({ children, isComing, onExpand }: CollapsedProps) => (
  <>
    <View style={[styles.cut, isComing && styles.coming]}>
      {isComing && <LoadingSpinner customStyle={StyleSheet.absoluteFill} />}
      {children}
      <Image source={images.image_white_gradient} resizeMode="stretch" style={styles.fade} />
    </View>
    <View style={styles.expand}>
      <BarButton look="outline" label={t('cosmetics/product/detail')} onPress={onExpand} />
    </View>
  </>
);

export function TrendDetailImage({
  uris,
  initCollapsed = true,
}: {
  uris: string[];
  initCollapsed?: boolean;
}) {
  // Expanding goes one way: nothing here collapses the pictures again. `initCollapsed` counts at
  // the first mount only.
  const [isCollapsed, setCollapsed] = useState(initCollapsed);
  // A hook, so it has to stay above the returns below: React needs the same hooks at each render.
  const isComing = useComing(uris).length > 0;
  if (uris.length === 0) return null;
  const stack = uris.map((uri) => <DynamicHeightImage key={uri} uri={uri} additionalHeight={1} />);
  if (!isCollapsed) return stack;
  return (
    <Collapsed isComing={isComing} onExpand={() => setCollapsed(false)}>
      {stack}
    </Collapsed>
  );
}

/** A picture that can't be measured stands in a square, and keeps none of the others away. */
const measure = (uri: string) =>
  getImageSize(uri).then(
    ({ width, height }) => width / height || 1,
    () => 1,
  );

/** The pictures as rows whose heights are known before they are drawn. */
export async function getTrendDetailImageForSectionList(
  uris: string[] = [],
  isCollapsed = false,
  onExpand = () => {},
) {
  // The sizes are read side by side, and `Promise.all` keeps the order of `uris`. A picture of 800
  // by 1200 gets the ratio 0.67, so at a width of 360 its row is 540 high.
  const pictures = await Promise.all(
    uris.map(async (uri) => (
      <CachedImage
        key={uri}
        source={{ uri }}
        style={[styles.wide, layout.overlapped, { aspectRatio: await measure(uri) }]}
      />
    )),
  );
  // Collapsed, only the first picture is shown, as a list of one row. Pressing its button calls
  // `onExpand`; the caller then has to ask again with `isCollapsed` false.
  if (!isCollapsed || pictures.length === 0) return pictures;
  return [
    <Collapsed key="collapsed" onExpand={onExpand}>
      {pictures[0]}
    </Collapsed>,
  ];
}

/**
 * `coming` must equal the limit in `cut`, or the button would move when the heights arrive. `wide`
 * sets no height, since that follows from the measured ratio.
 */
const styles = StyleSheet.create({
  square: { ...bg.gray_50, width: unit2x(360), height: unit2x(360) },
  titles: { gap: unit2x(4), paddingHorizontal: unit2x(12), paddingVertical: unit2x(20) },
  wide: { width: '100%' },
  cut: { maxHeight: unit2x(400), overflow: 'hidden' },
  coming: { height: unit2x(400) },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: unit2x(50) },
  expand: { flexDirection: 'row', marginVertical: unit2x(10), marginHorizontal: unit2x(12) },
});
