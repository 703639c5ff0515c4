import type { Ref } from 'react';
import { FlatList, Pressable, type FlatListProps } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { unit2x } from '@/theme';
import { logDownloadCoupon, showCouponDownloadToast } from '../coupon/downloaded';
import { downloadCoupon } from '../coupon/service';
import { DealItems } from './DealItems';
import type { DealImage, DealItem } from './items';
import { RemainTime } from './RemainTime';

const sizeOf = ({ width, height }: DealImage, shown = 360) => ({
  width: unit2x(shown),
  height: (unit2x(shown) * height) / width,
});

function Picture({
  content: { source, link },
  size,
}: {
  content: DealImage;
  size: ReturnType<typeof sizeOf>;
}) {
  const openLink = useOpenLink();
  const open = useDebouncedPress(() => link && openLink(link), debounceDefaultTime());
  const picture = <CachedImage source={source} style={size} />;
  return link ? (
    <Pressable role="link" aria-label={t('deal/picture')} onPress={open}>
      {picture}
    </Pressable>
  ) : (
    picture
  );
}

function Slider({ content }: { content: DealImage[] }) {
  if (!content[0]) return null;
  const size = sizeOf(content[0]);
  return (
    <Carousel data={content} {...size} renderItem={({ item }) => <Picture content={item} size={size} />} />
  );
}

function Coupon({
  content,
  toastBottomOffset,
}: {
  content: DealImage & { couponIds: number[] };
  toastBottomOffset?: number;
}) {
  const download = useSingleRunCallback(async () => {
    const results = await Promise.all(content.couponIds.map((couponNo) => downloadCoupon(couponNo, 'none')));
    const issued = results.flatMap((result) => (result.success ? result.response : []));
    if (issued.length === 0) return;
    showCouponDownloadToast(toastBottomOffset);
    logDownloadCoupon(issued);
  });
  return (
    <Pressable
      role="button"
      aria-label={t('deal/coupon')}
      onPress={useDebouncedPress(() => void download(), debounceDefaultTime())}
    >
      <CachedImage source={content.source} style={sizeOf(content)} />
    </Pressable>
  );
}

function Row({ item, toastBottomOffset }: { item: DealItem; toastBottomOffset?: number }) {
  switch (item.type) {
    case 'product':
      return <DealItems product={item.content.raw} mainColor={item.content.mainColor} />;
    // Half a point more hides the seam at the screen's edge.
    case 'image':
      return <Picture content={item.content} size={sizeOf(item.content, 360.5)} />;
    case 'slider':
      return <Slider content={item.content} />;
    case 'coupon':
      return <Coupon content={item.content} toastBottomOffset={toastBottomOffset} />;
    case 'remainTime':
      return <RemainTime {...item.content} />;
    default:
      return null;
  }
}

interface DealItemListProps extends Omit<FlatListProps<DealItem>, 'renderItem'> {
  ref?: Ref<FlatList<DealItem>>;
  toastBottomOffset?: number;
}

export const DealItemList = ({ toastBottomOffset, ...list }: DealItemListProps) => (
  <FlatList
    scrollEventThrottle={32}
    {...list}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item }) => <Row item={item} toastBottomOffset={toastBottomOffset} />}
  />
);
