/*
 * Provides two bottom sheets that explain points, both built from the same private `Guide`. A
 * sheet has a title and five dotted lines, whose texts are looked up by keys made from its topic.
 * The caller holds a ref to the sheet and works it through that handle.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { isIOS } from '@/store/utils/platform';
import { color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';

/**
 * `ref` is taken as an ordinary prop and passed down to `CustomModalize`, so the caller's handle
 * is the sheet's own.
 */
type GuideProps = { ref?: Ref<SheetHandle> };

/**
 * The dot is 4 high with 8 above it, so its middle lies at 10, half the line height of 20: it
 * stays level with the first line when the text wraps.
 */
export const DottedLine = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <View style={styles.dot} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** `topic` is part of the keys of its title and its five lines. */
const Guide = ({ ref, topic, minHeight }: GuideProps & { topic: string; minHeight?: number }) => (
  <CustomModalize ref={ref} aria-label={t(`popup/${topic}/title`)}>
    <View style={[styles.guide, { minHeight }]}>
      <Text role="heading" style={styles.title}>
        {t(`popup/${topic}/title`)}
      </Text>
      {[1, 2, 3, 4, 5].map((line) => (
        <DottedLine key={line} text={t(`popup/${topic}/desc/${line}`)} />
      ))}
    </View>
  </CustomModalize>
);

/**
 * Has no `minHeight`, so its content alone sets the height.
 */
export const QivPointGuidePopup = ({ ref }: GuideProps) => <Guide ref={ref} topic="qivpoint" />;
export const ReviewPointGuidePopup = ({ ref }: GuideProps) => (
  <Guide ref={ref} topic="productReview" minHeight={unit2x(isIOS() ? 428 : 400)} />
);

const styles = StyleSheet.create({
  guide: {
    padding: unit2x(20),
    paddingTop: unit2x(40),
    paddingBottom: unit2x(32) + getBottomSpaceForIPhoneX(),
    rowGap: unit2x(10),
  },
  title: { ...font.baseB36, lineHeight: unit2x(26), color: color.gray_800 },
  line: { flexDirection: 'row', columnGap: unit2x(6) },
  dot: {
    width: unit2x(4),
    height: unit2x(4),
    marginTop: unit2x(8),
    borderRadius: unit2x(2),
    backgroundColor: color.gray_800,
  },
  text: { ...font.baseR26, flex: 1, lineHeight: unit2x(20), color: color.gray_700 },
});
