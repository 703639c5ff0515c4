/*
 * Draws Home's menu of text shortcuts and the picture that points at the daily event. The code
 * rows become buttons through `getQuickMenu`, and their number decides between a plain row and a
 * scrolling list. The daily event's cell reports its place into state, and the tooltip is drawn
 * only when both that place and a picture are known. A press on an item comes back to `open`,
 * which logs it and then follows a link or navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type LayoutRectangle } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { useScrollGestures } from '@/components/Scroll/useScrollGestures';
import { memo } from '@/platform/memo';
import { moveTo } from '@/shared/links/navigator';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { bannerCode, contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useOnShow } from '@/store/hooks/useOnShow';
import { isAndroid } from '@/store/utils/platform';
import { color, unit2x } from '@/theme';
import {
  DAILY_EVENT_PAGE,
  getQuickMenu,
  getToolTipUrl,
  isDailyEventOpen,
  type QuickMenuButton,
} from './buttons';
import { HomeTooltipUI, type HomeTooltipHandle } from './priority';
import { QuickMenuItem } from './QuickMenuItem';
import { usePublishedPosition } from './usePublishedPosition';

export const CONTENT_HEIGHT = unit2x(54);
/**
 * Four buttons still stand in a plain row; a fifth turns it into a scrolling list.
 */
const MOST_IN_A_ROW = 4;
const TOOLTIP_WIDTH = unit2x(100);

/** The picture that points at the daily event, until its page was opened. A new picture points again. */
function useGuidePicture() {
  const { imageName, imagePath } = getToolTipUrl(useCodeRows(bannerCode.dealIconTip));
  // Holds the name of the picture that last switched the tooltip on, which is how a new picture is
  // told from one already dealt with.
  const [armedBy, setArmedBy] = useRedDot(redDotNames.tabNavigationTooltip, '');
  const [mayShow, setMayShow] = useRedDot(redDotNames.isShowTabNavigationTooltip, true);
  const name = isDailyEventOpen() ? imageName : undefined;
  // Runs after every render, and the early return is what keeps it from writing again once the
  // name is stored. While the event is closed `name` is undefined and the stored values stay as
  // they are.
  useEffect(() => {
    if (!name || name === armedBy) return;
    setArmedBy(name);
    setMayShow(true);
  });
  return name && mayShow ? imagePath : undefined;
}

/**
 * In the plain row the tooltip is centred on the cell: at x 24 and width 60, with a tooltip 100
 * wide, left is 24 + (60 - 100) / 2 = 4. In the list it is moved left of the cell's start by a
 * share of the cell's width and a fixed step.
 */
const tooltipLeft = ({ x, width }: LayoutRectangle, scrolls: boolean) =>
  scrolls ? x - (isAndroid() ? 0.6 : 0.5) * width - unit2x(18) : x + (width - TOOLTIP_WIDTH) / 2;

export const QuickMenu = memo(function QuickMenu() {
  const navigation = useNavigation();
  const openLink = useOpenLink();
  const matchingRows = useCodeRows(bannerCode.matchingDiscountBanner);
  const serverRows = useCodeRows(contentCode.topGnB);
  // Keeps the same array until the rows change; the array is also handed to `useOnShow` below.
  const buttons = useMemo(() => getQuickMenu(matchingRows, serverRows), [matchingRows, serverRows]);
  const scrolls = buttons.length > MOST_IN_A_ROW;

  const guide = useGuidePicture();
  const tooltip = useRef<HomeTooltipHandle>(null);
  const dailyCell = useRef<View>(null);
  const [dailyPlace, setDailyPlace] = useState<LayoutRectangle>();
  // In browsers a cell tells its layout when its size changes, not when its neighbours move it.
  useOnShow(
    () => dailyCell.current?.measure((x, y, width, height) => setDailyPlace({ x, y, width, height })),
    buttons,
  );
  // The tooltip lies outside the list and its left edge ignores the scroll offset, so it would
  // point at the wrong cell after a drag. The first drag hides it.
  const gestures = useScrollGestures({ onScrollBeginDrag: () => tooltip.current?.scroll() });

  function open({ logName, logParams, page, params }: QuickMenuButton) {
    // The built-in buttons all have a `logName`; one from the server is logged only if its row
    // brought one.
    if (logName) logEvent(logName, logParams);
    if (params?.link) openLink(params);
    else moveTo(navigation, 'navigate', page, params);
  }

  // Titles serve as keys, so two buttons with the same title would clash.
  const cells = buttons.map((button) => (
    <View
      key={button.title}
      {...(button.page === DAILY_EVENT_PAGE && {
        ref: dailyCell,
        onLayout: ({ nativeEvent }) => setDailyPlace(nativeEvent.layout),
      })}
    >
      <QuickMenuItem {...button} onClick={open} />
    </View>
  ));

  return (
    <View {...usePublishedPosition('home_searchbar')} role="navigation" style={styles.menu}>
      {scrolls ? (
        <ScrollView
          {...gestures}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.list}
        >
          {cells}
        </ScrollView>
      ) : (
        <View style={styles.row}>{cells}</View>
      )}
      {guide !== undefined && dailyPlace && (
        <HomeTooltipUI
          ref={tooltip}
          uri={guide}
          tooltipKey="OnBoarding"
          containerStyle={[styles.tooltip, { left: tooltipLeft(dailyPlace, scrolls) }]}
        />
      )}
    </View>
  );
});

/**
 * The tooltip starts 38 units down and is 28 high, so it ends at 66 and hangs 12 below the menu's
 * 54.
 */
const styles = StyleSheet.create({
  menu: { height: CONTENT_HEIGHT, backgroundColor: color.white },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(24),
  },
  list: { alignItems: 'center', columnGap: unit2x(24), paddingLeft: unit2x(15), paddingRight: unit2x(24) },
  tooltip: { top: unit2x(38), width: TOOLTIP_WIDTH, height: unit2x(28) },
});
