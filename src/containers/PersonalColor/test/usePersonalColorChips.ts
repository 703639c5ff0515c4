import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { attemptRule, reportSdkError } from '@/entities/makeupSdk/sdkJob';
import { effectLipstick, SkuHandler } from '@/platform/makeupSdk';
import { useScreen } from '@/store/navigation/screen';
import { COLOR_CHIPS_KEY } from '@/store/queryCache';
import { t } from '@/store/texts';
import { alertAndClose } from '@/store/utils/alerts';
import { lackingCodes, type PersonalColorChip } from './chips';

/** Asks about all at once, and keeps their order. */
const gather = async <Item, Found>(items: Promise<Item[]>, ask: (item: Item) => Promise<Found[]>) =>
  (await Promise.all((await items).map(ask))).flat();

async function readChips(): Promise<PersonalColorChip[]> {
  const chips = await gather(SkuHandler.getList(effectLipstick), (product) =>
    gather(product.getSkus(), async (sku) =>
      (await sku.vtoDetail.getPalettes()).map(({ guid, colors }) => ({
        name: sku.name,
        color: colors[0] ?? '',
        product: { guid: product.guid },
        sku: { guid: sku.guid },
        palette: { guid },
      })),
    ),
  );
  const lacking = lackingCodes(chips);
  if (lacking.length > 0) throw new Error(`퍼컬 오류: 컬러칩이 없습니다.\n${lacking.join()}`);
  return chips;
}

/** The lip colours of the test. `load` needs a running SDK; chips of the last day come without it. */
export function usePersonalColorChips() {
  const screen = useScreen();
  const [enabled, setEnabled] = useState(false);
  const { data, isError, isFetchedAfterMount } = useQuery({
    queryKey: COLOR_CHIPS_KEY,
    queryFn: readChips,
    retry: attemptRule(2, reportSdkError),
    enabled,
    networkMode: 'always',
  });

  // The cache also remembers the failure of an earlier visit.
  const hasFailed = isError && isFetchedAfterMount;
  useEffect(() => {
    if (!hasFailed) return;
    alertAndClose(screen, t('error/badRequestDesc'));
  }, [hasFailed, screen]);

  return { colorChips: data, load: () => setEnabled(true) };
}
