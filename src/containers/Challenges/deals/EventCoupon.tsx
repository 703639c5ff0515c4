/*
 * Loads one shop page by its template number and shows its parts as a list of deal items. The
 * content arrives as a JSON string, is parsed, put in sequence and reduced to bare items. The
 * result has three meanings: undefined is still loading or failed, null is no such page, and an
 * array is shown.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { DealItemList } from '@/entities/deal/DealItemList';
import { getSequencedItems, type DealSectionContent } from '@/entities/deal/items';
import { useLoad } from '@/store/hooks/useLoad';
import { safeJsonParse } from '@/store/utils/parse';
import { bottomSpace } from '@/theme';

async function getShopContents({ template }: { template: number }) {
  // Only the first row is used. With an empty answer row is undefined, and the && passes that on
  // without parsing.
  const [row] = await needed(graphqlApi.shopContents('coupon', template));
  return row && { ...row, content: safeJsonParse<DealSectionContent | undefined>(row.content) };
}

/** Null when there is no such page. */
async function loadItems(template: number) {
  const row = await getShopContents({ template });
  if (!row) return null;
  const details = row.content?.details;
  // Content that is missing or has no details ends as an error with a retry, not as a missing
  // page.
  if (!details) throw new Error('The page has no parts');
  return getSequencedItems(details).map(({ item }) => item);
}

/** A shop event made of pictures, some of which give coupons. */
export default function EventCoupon({ route }: ScreenProps<'EventCoupon'>) {
  const navigation = useNavigation();
  // A link without a template asks for -1.
  const template = Number(route.params?.template ?? -1);
  const { data, hasFailed, retry } = useLoad(() => loadItems(template), String(template));
  useEffect(() => {
    // The strict null check matters: undefined during loading must not send the person back.
    if (data === null) navigation.goBack();
  }, [data, navigation]);

  return (
    <Page showHeaderBottom>
      {data ? (
        <DealItemList data={data} toastBottomOffset={bottomSpace} />
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
    </Page>
  );
}
