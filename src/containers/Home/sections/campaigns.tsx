/*
 * Draws campaigns as swipeable pages, each a square picture with a list of its cosmetics below.
 * One generic component does the layout and the opening, and the two exported sections supply what
 * differs: the mark above the title and the function that logs a press. A press is logged first
 * and then leads either to a cosmetic or to the campaign's own link.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { SnapSection } from '@/components/Parallax';
import type { ImageSource } from '@/components/Pictures';
import { CosmeticsHorizontal, contentHeight } from '@/entities/cosmetic/CosmeticsHorizontal';
import type { Cosmetics } from '@/entities/cosmetic/record';
import { generateGoodsId, goodsIds } from '@/entities/cosmetic/wishing';
import { memo } from '@/platform/memo';
import { gotoCosmeticsDetail, type PushLink } from '@/shared/links';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Thumbnail } from '@/video-player/Thumbnail';
import { contentWidth, sectionStyles, Tip } from './parts';

/**
 * With no cosmetics the page is just the picture, and without navigationParams a press on that
 * picture opens nothing.
 */
interface Campaign {
  title: string;
  subTitle?: string;
  image: ImageSource;
  cosmetics: readonly Cosmetics[];
  navigationParams?: PushLink;
}

/**
 * Used both as the margin above each row and in the height below, which must agree or the last
 * rows would not fit. Campaigns with 1 and 3 cosmetics both get room for 3 rows, each
 * contentHeight plus this gap. The 0 in Math.max covers an empty list, which would otherwise give
 * minus infinity.
 */
const ROW_GAP = unit2x(14);

/** All pages are as high as the fullest one. */
export const getCampaignsHeight = (campaigns: readonly Campaign[]) =>
  contentWidth +
  Math.max(0, ...campaigns.map(({ cosmetics }) => cosmetics.length)) * (contentHeight + ROW_GAP) +
  unit2x(32);

/**
 * Generic so that renderMark and log receive the caller's own item type, with fields such as id
 * and tip that the layout knows nothing about.
 */
interface CampaignsProps<Item> {
  campaigns: readonly Item[];
  /** Stands above the title. */
  renderMark: (campaign: Item) => ReactNode;
  /** Also on a picture without a title. */
  alwaysMarks?: boolean;
  /** Told of a press on the picture, or on one of its cosmetics. */
  log: (campaign: Item, cosmetic?: Cosmetics) => void;
}

function Campaigns<Item extends Campaign>({ campaigns, renderMark, alwaysMarks, log }: CampaignsProps<Item>) {
  const navigation = useNavigation();
  const openLink = useOpenLink('Home');
  // Serves the picture and the rows alike, and the second argument decides. With a cosmetic, its
  // detail page opens and the campaign's link is ignored; without one, the link opens if there is
  // any. Logging comes first, so a press on a picture without a link is recorded too.
  const open = useDebouncedPress((campaign: Item, cosmetic?: Cosmetics) => {
    log(campaign, cosmetic);
    if (cosmetic) gotoCosmeticsDetail(cosmetic.id, navigation);
    else if (campaign.navigationParams) openLink(campaign.navigationParams);
  });

  // The cover needs a title or alwaysMarks. Without both there is none at all, so a subtitle on
  // its own is not drawn either. The label falls back to a generic text where the title is
  // missing.
  return (
    <SnapSection
      data={campaigns}
      width={contentWidth}
      height={getCampaignsHeight(campaigns)}
      renderItem={({ item, normalizedScroll }) => (
        <>
          <View style={sectionStyles.square}>
            <Thumbnail
              backgroundSource={item.image}
              normalizedScroll={normalizedScroll}
              label={item.title || t('see/contents')}
              onClick={() => open(item)}
              coverComponent={
                item.title || alwaysMarks ? (
                  <>
                    {renderMark(item)}
                    {item.title ? <Text style={sectionStyles.caption}>{item.title}</Text> : null}
                    {item.subTitle ? <Text style={sectionStyles.subCaption}>{item.subTitle}</Text> : null}
                  </>
                ) : null
              }
            />
          </View>
          {item.cosmetics.map((cosmetic) => (
            <Pressable
              key={generateGoodsId(cosmetic.id)}
              role="button"
              onPress={() => open(item, cosmetic)}
              style={styles.row}
            >
              <CosmeticsHorizontal cosmetics={cosmetic} theme="light" />
            </Pressable>
          ))}
        </>
      )}
    />
  );
}

/**
 * Spreading undefined adds no fields, so a press on the picture sends just the type 'trend', the
 * id and the name. With a cosmetic the type becomes 'goods', and its fields join those of the
 * trend.
 */
function logTrend({ title, navigationParams }: Campaign, cosmetic?: Cosmetics) {
  logEvent('Home_click_trendcontents', {
    type: cosmetic ? 'goods' : 'trend',
    trend_id: navigationParams?.trendId,
    trend_name: title,
    ...(cosmetic && {
      goods_id: generateGoodsId(cosmetic.id),
      goods_name: cosmetic.name,
      option_name: cosmetic.option?.name,
      brand_name: cosmetic.brandName,
    }),
  });
}

/**
 * Ignores the campaign that renderMark passes in, so each trend carries the same badge.
 */
const renderRecruiting = () => (
  <Image
    role="img"
    source={images.icon_trend_new_recruiting}
    aria-label={t('home/recruiting')}
    style={styles.recruiting}
  />
);

export const Trends = memo(function Trends({ trends }: { trends: readonly Campaign[] }) {
  return <Campaigns alwaysMarks campaigns={trends} renderMark={renderRecruiting} log={logTrend} />;
});

type MarketingContent = Campaign & { id: number; tip?: string };

/**
 * Picks the id to log by the kind of link: { link: 'trendDetail', trendId: 801 } gives { trendId:
 * 801 }, and an 'eventdetail' link gives its idx as event_id. Other links, and a missing one, give
 * an empty object, so the result can be spread without a check.
 */
export function getLogParams(link: PushLink | undefined) {
  if (link?.link === 'feeds') return { feedId: link.feedId };
  if (link?.link === 'trendDetail') return { trendId: link.trendId };
  return link?.link === 'eventdetail' ? { event_id: link.idx } : {};
}

function logMarketing({ id, title, navigationParams }: MarketingContent, cosmetic?: Cosmetics) {
  // Stays undefined for a press on the picture, and the ?? below then falls back to the link's id.
  // A press on a cosmetic therefore logs the goods fields without the id of the campaign's link.
  const goods = cosmetic && {
    ...goodsIds(cosmetic.id),
    goods_name: cosmetic.name,
    option_name: cosmetic.option?.name,
  };
  logEvent('Home_click_mktcontents', {
    type: 'marketing',
    banner_id: id,
    banner_name: title,
    ...(goods ?? getLogParams(navigationParams)),
  });
}

/**
 * alwaysMarks is not set, so the tip appears only on campaigns that have a title.
 */
export const MarketingCosmetics = ({
  marketingCosmetics,
}: {
  marketingCosmetics: readonly MarketingContent[];
}) => (
  <Campaigns campaigns={marketingCosmetics} renderMark={({ tip }) => <Tip text={tip} />} log={logMarketing} />
);

const styles = StyleSheet.create({
  row: { marginTop: ROW_GAP, marginHorizontal: unit2x(15) },
  recruiting: { width: unit2x(43), height: unit2x(20), marginBottom: unit2x(10) },
});
