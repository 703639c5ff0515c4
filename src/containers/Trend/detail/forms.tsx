/*
 * Lays out the two bodies that a trend's page can have, both inside `TrendFrame`. The magazine
 * shows an article, measured pictures and goods, and has no apply button. The campaign asks
 * `useApplyButtonState` once and gives the result to the frame, the goods list and the press
 * handler, so the three agree; its extras, such as the video or the condition, come from `metaOf`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Band, Blank } from '@/components/Layout';
import type { SheetHandle } from '@/components/Sheet';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { bg, c, font, line2x, unit2x } from '@/theme';
import { YouTubePlayerAdapter } from '@/video-player';
import { isRecruitingCosmetics, sortByName } from '../cosmetics/goods';
import { TrendCosmetics, TrendVideoCosmetics } from '../cosmetics/lists';
import { trendPictureUri, trueThenFalse, type TrendRecord } from '../trend';
import { useApplyButtonState } from './buttonState';
import { commentLogger, handleClickRecruitingButton, metaOf } from './campaign';
import { commentBarHeight } from './CommentBar';
import { handleClickCosmetic, trendLog } from './logs';
import {
  getTrendDetailImageForSectionList,
  toImageUris,
  TrendDescriptionImage,
  TrendDetailImage,
  TrendHead,
} from './pictures';
import { RecruitingCondition, RecruitingDescription, TrendServiceIntroPopup } from './recruiting';
import { TrendFrame } from './TrendFrame';

/**
 * An empty text gives `false`, which React draws as nothing, so its padding doesn't leave a gap.
 */
const Article = ({ text }: { text: string }) => !!text && <Text style={styles.article}>{text}</Text>;

export function TrendMagazine({ trend }: { trend: TrendRecord }) {
  const { header, body } = trend;
  const uris = toImageUris(body.images);
  // The rows are built asynchronously, because each picture is measured first. `uris` is a new
  // array at each render, so its joined text serves as the key: the same files give the same key.
  const pictures = useLoad(() => getTrendDetailImageForSectionList(uris), uris.join()).data;
  return (
    <TrendFrame
      trend={trend}
      likeType="like"
      onAddComment={() => logEvent('Trend_write_comment', trendLog(trend))}
    >
      <TrendHead
        backgroundUri={trendPictureUri(header.image)}
        subTitle={t('trend/magazine')}
        mainTitle={header.title}
      />
      <Band />
      <Article text={body.content} />
      {pictures}
      <TrendVideoCosmetics
        goods={sortByName(body.goods)}
        onClickCosmetic={(entry) => handleClickCosmetic(trend, entry)}
      />
      <Blank size={commentBarHeight} />
    </TrendFrame>
  );
}

/** Recruitings, samplings, surveys and new products: their kind shows in the button and in the notices. */
export function TrendCampaign({ trend, onRefresh }: { trend: TrendRecord; onRefresh: () => void }) {
  // Without a `footer` the guidance and the notices are left out, and the space at the end stays
  // light.
  const { header, body, footer, contentType } = trend;
  const { condition, alarmText, recruitImages, videoId } = metaOf(trend);
  // The player is mounted only while this screen has the focus, so it doesn't go on under another
  // one. The view around it has the same height and stays, which keeps the content below from
  // jumping.
  const isFocused = useIsFocused();
  const intro = useRef<SheetHandle>(null);
  // While an open campaign waits for the server this is "applyBlock". That differs from "none", so
  // the goods are already shown as recruiting.
  const button = useApplyButtonState(trend);
  // `onRefresh` goes along so that a press after the deadline can load the page anew.
  const press = useDebouncedPress(() => handleClickRecruitingButton(trend, button.buttonState, onRefresh));
  // Copied first, since `sort` would reorder the record's own array. Goods to apply for come
  // first, and equal ones keep their order: A (no), B (yes), C (yes) becomes B, C, A.
  const goods = [...body.goods].sort((a, b) =>
    trueThenFalse(isRecruitingCosmetics(a), isRecruitingCosmetics(b)),
  );
  return (
    <TrendFrame
      {...button}
      trend={trend}
      likeType="expect"
      onAddComment={commentLogger(trend)}
      onClickRecruiting={press}
    >
      <TrendHead
        backgroundUri={trendPictureUri(header.image)}
        subTitle={header.brandName}
        mainTitle={header.title}
      />
      {!!condition && <RecruitingCondition text={condition} onClick={() => intro.current?.open()} />}
      <Band />
      <Article text={body.content} />
      {!!videoId && (
        <View style={styles.video}>
          {isFocused && <YouTubePlayerAdapter videoId={videoId} style={styles.video} />}
        </View>
      )}
      <TrendDetailImage uris={toImageUris(body.images)} />
      <TrendCosmetics
        goods={goods}
        trendType={contentType}
        isVisibleRecruiting={button.buttonState !== 'none'}
        onClickCosmetic={(entry) => handleClickCosmetic(trend, entry)}
      />
      <TrendDescriptionImage trendType={contentType} recruitImages={recruitImages} />
      {footer && (
        <RecruitingDescription
          title={t('trend/guidance')}
          guidance={footer.messages ?? []}
          alarmText={alarmText}
          trendType={contentType}
        />
      )}
      <View style={[styles.end, footer && bg.black3]}>{footer && <View style={styles.beyond} />}</View>
      <TrendServiceIntroPopup ref={intro} />
    </TrendFrame>
  );
}

/**
 * `end` is as high as the comment bar, so the last content can be scrolled clear of it. With a
 * footer it takes the same dark ground as the notices above it.
 */
const styles = StyleSheet.create({
  article: {
    ...font.baseR30,
    ...c.gray_800,
    ...line2x(25),
    paddingHorizontal: unit2x(12),
    paddingVertical: unit2x(24),
  },
  video: { height: unit2x(202) },
  end: { height: commentBarHeight },
  // Where a phone bounces past the end, the dark ground goes on. A shadow adds nothing to what scrolls.
  beyond: { flex: 1, boxShadow: `0 ${unit2x(360)}px 0 ${unit2x(360)}px ${bg.black3.backgroundColor}` },
});
