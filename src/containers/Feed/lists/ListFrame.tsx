import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
  type RefObject,
} from 'react';
import { StyleSheet, Text, View, type ScrollViewProps } from 'react-native';
import { ScaleAnimator } from '@/components/Animation';
import { Page, Waiting } from '@/components/Page';
import type { FlashListRef } from '@/components/RecyclingList';
import { TopButton, useHideByScroll, useHideByThreshold } from '@/components/Scroll';
import { TabBar } from '@/components/TabBar';
import { FeedWrite } from '@/entities/post/FeedWrite';
import type { PostPages } from '@/entities/post/usePostPages';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';

type Buttons = { updateScroll: (y: number) => void };

/** With the button that leads to the top. Holds what scrolling changes, so that the list around it isn't drawn again. */
function FeedWriteButton({ ref, onTop }: { ref: Ref<Buttons>; onTop?: () => void }) {
  const { isShow, update } = useHideByScroll(true, true);
  const [isFar, updateFar] = useHideByThreshold(unit2x(500));
  useImperativeHandle(ref, () => ({
    updateScroll(y) {
      update(y);
      updateFar(y);
    },
  }));
  return (
    <>
      <FeedWrite isShow={isShow} from="feedWorry" />
      {onTop && (
        <ScaleAnimator isVisible={isFar} duration={100} style={styles.top}>
          <TopButton withMargin={false} onScrollToTop={onTop} />
        </ScaleAnimator>
      )}
    </>
  );
}

/** The list jumps to its top whenever `filterKey` changes. */
export function useListFrame<Row>(filterKey?: string) {
  const list = useRef<FlashListRef<Row>>(null);
  const floating = useRef<Buttons>(null);
  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) =>
    floating.current?.updateScroll(nativeEvent.contentOffset.y);
  const jump = useEffectEvent((_key?: string) =>
    list.current?.scrollToOffset({ offset: 0, animated: false }),
  );
  useEffect(() => jump(filterKey), [filterKey]);
  return {
    floating,
    toTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    listProps: { ref: list, onScroll, screensAhead: 4, showsVerticalScrollIndicator: false },
  };
}

interface ListFrameProps<Row> {
  title: string;
  buttons?: ReactNode[];
  /** Stays below the header, whatever the list does. */
  bar?: ReactNode;
  pages: PostPages<Row>;
  /** What stands above the rows is on its way. */
  isLoading?: boolean;
  /** Until everything has come for the first time. What is asked for later leaves the page standing. */
  skeleton: ReactNode;
  floating: RefObject<Buttons | null>;
  /** Without it there is no button that leads to the top. */
  onTop?: () => void;
  children: ReactNode;
}

/** What all lists of the feed stand in: header, write button and tab bar. */
export function ListFrame<Row>({
  title,
  buttons,
  bar,
  pages,
  isLoading,
  skeleton,
  floating,
  onTop,
  children,
}: ListFrameProps<Row>) {
  const [isOpen, setOpen] = useState(false);
  if (pages.data && !isLoading && !isOpen) setOpen(true);

  function body() {
    if (!isOpen) return pages.hasFailed ? <Waiting error onRetry={pages.retry} /> : skeleton;
    return (
      <>
        {children}
        <FeedWriteButton ref={floating} onTop={onTop} />
      </>
    );
  }
  return (
    <Page title={title} buttons={buttons}>
      {bar}
      <View style={styles.body}>{body()}</View>
      <TabBar />
    </Page>
  );
}

export const NoPosts = () => <Text style={styles.empty}>{t('feed/empty')}</Text>;

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  top: { position: 'absolute', right: unit2x(18), bottom: unit2x(15) },
  empty: {
    ...font.baseR30,
    ...line2x(22),
    marginTop: unit2x(160),
    textAlign: 'center',
    color: color.gray_400,
  },
});
