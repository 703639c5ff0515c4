/*
 * Draws a deal's page as a `FlatList` whose rows differ by the `type` of their item. `renderRow`
 * looks the type up in `renderers`, which hands the content to a picture, slider, coupon, product
 * card or countdown. Pictures are sized from their own ratio before they load. The bottom offset
 * for toasts passes from the list through the row to the coupon, which alone uses it.
 */
import { useRef, type ReactElement, type Ref } from 'react';
import { FlatList, Pressable, type FlatListProps } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { unit2x } from '@/theme';
import { logDownloadCoupon, tellDownloaded } from '../coupon/downloaded';
import { downloadCoupons } from '../coupon/service';
import { DealItems } from './DealItems';
import type { DealImage, DealItem } from './items';
import { RemainTime } from './RemainTime';

/**
 * Only the ratio of the given sizes matters: 720 by 1080 shown at 360 becomes `unit2x(360)` wide
 * and one and a half times as high. The width divides, so it must not be zero.
 */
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
  // The hooks run with or without a link, so that their order stays the same between renders.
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

/**
 * The first picture sets the size for the whole carousel, so the others get the same box whatever
 * their ratio. Without a first picture there is no size to take, and nothing is drawn.
 */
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
  const screen = useScreen();
  // Carries `canRetry` from one answer into the next request. A ref is enough, since nothing on
  // screen depends on it.
  const isRetry = useRef(false);
  const download = useSingleRunCallback(async () => {
    const { issued, reasons, canRetry } = await downloadCoupons(content.couponIds, isRetry.current);
    isRetry.current = canRetry;
    if (issued.length > 0) logDownloadCoupon(issued);
    // The toast is told also when nothing was issued, unlike the log. If another try is allowed,
    // the advice to press again follows the reasons.
    tellDownloaded(screen, issued, canRetry ? [...reasons, t('coupon/retry')] : reasons, toastBottomOffset);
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

/**
 * Derived from the union, so a new kind of `DealItem` doesn't compile until `renderers` has a row
 * for it.
 */
type Contents = { [Item in DealItem as Item['type']]: Item['content'] };

interface RowContext<Type extends keyof Contents> {
  item: { type: Type; content: Contents[Type] };
  toastBottomOffset?: number;
}

const renderers: { [Type in keyof Contents]: (context: RowContext<Type>) => ReactElement } = {
  product: ({ item: { content } }) => <DealItems product={content.raw} mainColor={content.mainColor} />,
  // Half a point more hides the seam at the screen's edge.
  image: ({ item: { content } }) => <Picture content={content} size={sizeOf(content, 360.5)} />,
  slider: ({ item }) => <Slider content={item.content} />,
  coupon: ({ item, toastBottomOffset }) => (
    <Coupon content={item.content} toastBottomOffset={toastBottomOffset} />
  ),
  // The content may be undefined; spreading that adds no props, and `RemainTime` then draws
  // nothing.
  remainTime: ({ item }) => <RemainTime {...item.content} />,
};

/**
 * The type parameter ties the renderer to its content. With a plain union TypeScript couldn't tell
 * that the two belong together.
 */
const renderRow = <Type extends keyof Contents>(context: RowContext<Type>) =>
  renderers[context.item.type](context);

interface DealItemListProps extends Omit<FlatListProps<DealItem>, 'renderItem'> {
  ref?: Ref<FlatList<DealItem>>;
  toastBottomOffset?: number;
}

/**
 * Callers may override the scroll throttle, which stands before the spread, but not the keys or
 * the renderer after it. Keys are positions, so a row's state, such as a coupon's `isRetry`, stays
 * with the position when rows of the same type shift.
 */
export const DealItemList = ({ toastBottomOffset, ...list }: DealItemListProps) => (
  <FlatList
    scrollEventThrottle={32}
    {...list}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item }) => renderRow({ item, toastBottomOffset })}
  />
);
