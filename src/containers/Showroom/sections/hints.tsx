/*
 * Shows two tooltip components: ToolTip, opened on demand through a ref, and Tooltip, placed four
 * times on a stage with different themes, tips and delays. Pressing the info icon calls open on
 * the handle, and a report from onClosed raises the counter printed below it. The second shelf is
 * replayed by changing the key of its stage.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { ToolTip, Tooltip, type ToolTipHandle } from '@/components/Tooltip';
import { bg, c, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const title = '말풍선';

export function Content() {
  // Null until ToolTip has mounted, hence the optional call in onPress. The icon that opens the
  // tooltip is also its child.
  const tooltip = useRef<ToolTipHandle>(null);
  // Counts closings only, so opening the tooltip leaves the number as it was.
  const [closings, setClosings] = useState(0);
  // Serves as the stage's key. Going from 0 to 1 makes React drop the old View with its four
  // tooltips and mount new ones, which resets their state. That brings back the one with
  // autoHideDelay 2000 after it has gone.
  const [run, setRun] = useState(0);
  return (
    <Page>
      <Shelf name="ToolTip">
        <View style={styles.row}>
          <Text style={[font.baseR24, c.gray_400]}>랭킹 기준</Text>
          <ToolTip
            ref={tooltip}
            onClosed={() => setClosings(closings + 1)}
            tooltipStyle={styles.rounded}
            content={
              <Text style={[font.baseR24, line2x(18), c.black3]}>
                지난 한 주 동안 가장 많은 사랑을 받은 화장품이에요. 매주 화요일에 새로워져요.
              </Text>
            }
          >
            <Pressable role="button" aria-label="랭킹 기준" onPress={() => tooltip.current?.open()}>
              <Image source={images.ic_etc_info_reverse} style={styles.icon} />
            </Pressable>
          </ToolTip>
        </View>
        <Text style={[font.baseR24, c.gray_400]}>{closings}번 닫혔어요</Text>
      </Shelf>
      <Shelf name="Tooltip theme, tipPosition, tipDirection">
        <PressRow text="다시 나타나기" onPress={() => setRun(run + 1)} />
        <View key={run} style={[styles.stage, bg.gray_100]}>
          <Tooltip containerStyle={styles.first}>새로운 쿠폰이 도착했어요</Tooltip>
          <Tooltip theme="purple" tipPosition={['bottom', 'right']} containerStyle={styles.second}>
            리뷰를 써 보세요
          </Tooltip>
          <Tooltip
            theme="white"
            tipDirection="horizontal"
            tipPosition={['center', 'left']}
            containerStyle={styles.third}
          >
            여기를 눌러요
          </Tooltip>
          <Tooltip autoHideDelay={2000} containerStyle={styles.fourth}>
            곧 사라져요
          </Tooltip>
        </View>
      </Shelf>
    </Page>
  );
}

/**
 * The stage has a fixed height, so the shelf doesn't shrink when a tooltip disappears.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4), marginBottom: unit2x(8) },
  icon: { width: unit2x(16), height: unit2x(16) },
  rounded: { borderRadius: unit2x(5) },
  stage: { height: unit2x(160), borderRadius: unit2x(12) },
  first: { left: unit2x(16), top: unit2x(20) },
  second: { right: unit2x(16), top: unit2x(20) },
  third: { left: unit2x(24), top: unit2x(90) },
  fourth: { right: unit2x(24), top: unit2x(90) },
});
