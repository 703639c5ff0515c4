/*
 * Lays out a paged list of coupons for the screens that show usable or expired ones. The caller
 * gives the texts, the header and the paged result, and this page decides between waiting and
 * listing. Until there is data neither header nor list is drawn, only the waiting view with its
 * retry.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Blank } from '@/components/Layout';
import { NothingHere, Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { CouponInfo } from '@/entities/coupon/coupon';
import { CouponItem } from '@/entities/coupon/CouponItem';
import type { PagedResult } from '@/store/hooks/usePaginationQuery';
import { c, getBottomSpaceForIPhoneX, unit2x } from '@/theme';

interface CouponPageProps {
  title: string;
  emptyTitle: string;
  header: ReactNode;
  coupons: PagedResult<CouponInfo>;
  isExpired?: boolean;
}

/**
 * Spread over CouponItem for expired coupons only; spreading the false of a usable list adds no
 * props, so the item keeps its own colours.
 */
const greyed = {
  couponPriceTextStyle: c.gray_400,
  couponValueTextStyle: c.gray_400,
  couponNameTextStyle: c.gray_400,
  bottomInfoTextStyle: c.gray_400,
};
const Gap = () => <Blank size={unit2x(15)} />;

/**
 * An empty array still counts as data: the header stays and emptyTitle shows below it.
 */
export const CouponPage = ({ title, emptyTitle, header, coupons, isExpired = false }: CouponPageProps) => (
  <Page title={title} showHeaderBottom={false}>
    {coupons.data ? (
      <>
        {header}
        <RecyclingList
          pages={coupons}
          data={coupons.data}
          keyExtractor={({ couponIssueNo }) => String(couponIssueNo)}
          renderItem={({ item }) => <CouponItem coupon={item} {...(isExpired && greyed)} />}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<NothingHere title={emptyTitle} />}
          ListFooterComponent={<Blank size={getBottomSpaceForIPhoneX(unit2x(20))} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </>
    ) : (
      <Waiting error={coupons.hasFailed} onRetry={coupons.retry} />
    )}
  </Page>
);

const styles = StyleSheet.create({ list: { paddingHorizontal: unit2x(15) } });
