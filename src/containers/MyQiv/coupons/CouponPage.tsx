import type { ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Blank } from '@/components/Layout';
import { BottomSpinner } from '@/components/Loading';
import { NothingHere, Page, Waiting } from '@/components/Page';
import type { CouponInfo } from '@/entities/coupon/coupon';
import { CouponItem } from '@/entities/coupon/CouponItem';
import { c, getBottomSpaceForIPhoneX, unit2x } from '@/theme';

interface CouponPageProps {
  title: string;
  emptyTitle: string;
  header: ReactNode;
  coupons: CouponInfo[];
  isExpired?: boolean;
  dataLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
  showBottomLoading: boolean;
  onEndReached: () => unknown;
}

const greyed = {
  couponPriceTextStyle: c.gray_400,
  couponValueTextStyle: c.gray_400,
  couponNameTextStyle: c.gray_400,
  bottomInfoTextStyle: c.gray_400,
};
const Gap = () => <Blank size={unit2x(15)} />;

export const CouponPage = ({
  title,
  emptyTitle,
  header,
  coupons,
  isExpired = false,
  dataLoading,
  hasFailed,
  retry,
  showBottomLoading,
  onEndReached,
}: CouponPageProps) => (
  <Page title={title} showHeaderBottom={false}>
    {dataLoading || hasFailed ? (
      <Waiting error={hasFailed} onRetry={retry} />
    ) : (
      <>
        {header}
        <FlatList
          data={coupons}
          keyExtractor={({ couponIssueNo }) => String(couponIssueNo)}
          renderItem={({ item }) => <CouponItem coupon={item} {...(isExpired && greyed)} />}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<NothingHere title={emptyTitle} />}
          ListFooterComponent={
            showBottomLoading ? <BottomSpinner /> : <Blank size={getBottomSpaceForIPhoneX(unit2x(20))} />
          }
          onEndReached={onEndReached}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </>
    )}
  </Page>
);

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: unit2x(15) },
});
