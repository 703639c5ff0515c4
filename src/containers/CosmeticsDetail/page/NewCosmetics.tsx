/*
 * Turns the route's parameters into numbers, loads the cosmetic they name and shows its page, with
 * a skeleton until then. `OneCosmetic` holds the loading, so a change of its key starts it over.
 */
import { ScaleCircle, ScaleRect, Skeleton } from '@/components/Loading';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useIsDrawn } from '@/store/hooks/timing';
import { findTargetOptionChasu } from '../model/options';
import type { CosmeticsDetailParams } from '../routes';
import { CosmeticPage } from './CosmeticPage';
import { useNewCosmetics } from './useNewCosmetics';

/**
 * Makes a usable number of whatever a link brings: '12' gives 12, while 'abc', undefined and -5
 * all give 0.
 */
const whole = (id: number | string | undefined) => Math.max(0, Number(id) || 0);

export default function NewCosmetics({ route }: ScreenProps<'CosmeticsDetail'>) {
  // A banner may name the page without any parameters.
  const params = { ...route.params };
  // A value given directly wins over the one inside `data`, which is read only if the first is
  // null or undefined.
  const shopId = whole(params.shopId ?? params.data?.shopId);
  const goodsNo = whole(params.goodsNo ?? params.data?.goodsNo);
  // A link may bring another cosmetic to the page that is open: nothing of the former one stays.
  return (
    <OneCosmetic
      key={`${shopId}_${goodsNo}_${params.selectedOpt}`}
      shopId={shopId}
      goodsNo={goodsNo}
      params={params}
    />
  );
}

function OneCosmetic({
  shopId,
  goodsNo,
  params,
}: {
  shopId: number;
  goodsNo: number;
  params: CosmeticsDetailParams;
}) {
  const selectedOpt = whole(params.selectedOpt);
  const { detail, hasFailed } = useNewCosmetics(shopId, goodsNo, selectedOpt);
  const isDrawn = useIsDrawn();
  // `CosmeticPage` reads its first option once, at mount, so it must wait for the loaded options.
  // After a failure the page frame stays without the skeleton.
  if (!detail || !isDrawn) return <Page showHeaderBottom={false}>{!hasFailed && <PageSkeleton />}</Page>;
  return (
    <CosmeticPage
      detail={detail}
      params={params}
      firstOption={findTargetOptionChasu(selectedOpt, detail.options)}
    />
  );
}

/**
 * The circles stand 55 apart, from 36 to 36 + 5 * 55 = 311, within the width of the large
 * rectangle above them.
 */
const PageSkeleton = () => (
  <Skeleton>
    <ScaleRect x={15} y={0} width={330} height={320} rx={8} />
    {[0, 1, 2, 3, 4, 5].map((place) => (
      <ScaleCircle key={place} cx={36 + place * 55} cy={361} r={18} />
    ))}
    <ScaleRect x={15} y={420} width={90} height={16} rx={5} />
    <ScaleRect x={15} y={446} width={240} height={22} rx={5} />
    <ScaleRect x={15} y={482} width={170} height={16} rx={5} />
  </Skeleton>
);
