/*
 * Chooses what to draw for one row of an exhibition: the top pictures with the coupons among them,
 * a section of products, or the notice. The top row is made of smaller rows, each a view with the
 * addresses of its pictures. useStandingRows turns those addresses into the number of rows to
 * draw, and a spinner stands in for the remainder.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import { DynamicHeightImage, useStandingRows } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import type { ShopEventDetail, ShopEventSection } from './model';
import { ShopEventCoupons } from './ShopEventCoupons';
import { ShopEventSections } from './ShopEventSections';

type OfEvent = { event: ShopEventDetail };

function ShopEventTopImagesAndCoupons({ event }: OfEvent) {
  const { height } = useWindowDimensions();
  const coupons = [...event.firstCoupons, ...(event.eventCoupons ?? [])];
  const rows = event.eventHtmlImages.map((uri, index) => ({
    uris: [uri] as (string | null)[],
    view: <DynamicHeightImage key={index} uri={uri} additionalHeight={1} showLoadingSpinner />,
  }));
  // The value -1 puts the coupons after the last picture. With three pictures, 1 puts them between
  // the first and the second.
  const place = event.eventCouponLayout.couponLayoutOrderPosition ?? -1;
  // The coupons count as one row with all their pictures, the ground included. The row is there
  // even without coupons; its view then draws nothing.
  rows.splice(place === -1 ? rows.length : place, 0, {
    uris: [event.eventCouponBackgroundImage, ...coupons.map(({ couponImageUrl }) => couponImageUrl)],
    view: <ShopEventCoupons key="coupons" event={event} />,
  });
  // Rows are shown from the top without gaps. The spinner is as high as the window, which keeps
  // the sections below off the screen while the top is still growing.
  const standing = useStandingRows(rows.map(({ uris }) => uris));
  return (
    <>
      {rows.slice(0, standing).map(({ view }) => view)}
      {standing < rows.length && <LoadingSpinner customStyle={{ height }} />}
    </>
  );
}

/**
 * With no lines this gives false, which React draws as nothing.
 */
const ShopEventNotice = ({ notices }: { notices: string[] }) =>
  notices.length > 0 && (
    <View style={styles.notice}>
      <Text role="heading" style={styles.noticeTitle}>
        {t('notice/check/title')}
      </Text>
      {notices.map((line, index) => (
        <View key={index} style={styles.point}>
          <Text style={styles.noticeText}>{'• '}</Text>
          <Text style={[styles.noticeText, styles.wraps]}>{line}</Text>
        </View>
      ))}
    </View>
  );

export const ShopEventRenderItems = memo(function ShopEventRenderItems({
  item,
  event,
}: OfEvent & { item?: string | ShopEventSection }) {
  if (item === 'TOP') return <ShopEventTopImagesAndCoupons event={event} />;
  if (item === 'NOTICE') return <ShopEventNotice notices={event.eventNotice} />;
  // Catches a missing item and any order name without a view of its own. What passes is a section.
  if (typeof item !== 'object') return null;
  return <ShopEventSections section={item} eventNo={event.eventNo} eventName={event.eventTitle} />;
});

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: unit2x(20),
    paddingTop: unit2x(28),
    paddingBottom: unit2x(48),
    rowGap: unit2x(4),
    backgroundColor: color.gray_800,
  },
  noticeTitle: { ...font.baseB30, marginBottom: unit2x(8), color: color.white },
  point: { flexDirection: 'row', width: unit2x(320) },
  noticeText: { ...font.baseR24, ...line2x(18), color: color.white },
  wraps: { flex: 1 },
});
