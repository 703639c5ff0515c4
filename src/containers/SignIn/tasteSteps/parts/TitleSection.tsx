/*
 * Shows the title of a step with its picture and subtitle, and slides it in and out with the step.
 * The sections share one place on the screen, so those out of focus are hidden from screen
 * readers, and touches pass through.
 */
import { Image, StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';
import { color, font, unit2x } from '@/theme';
import type { StepTitle } from '../model/steps';
import { useSanpAnimation, type StepPlace } from './motion';

/**
 * The style fixes the height at 55 units, enough for two lines of 27, so a title of one line
 * doesn't pull up what follows.
 */
export const OptionalStepsTitle = ({ title }: { title: string }) => (
  <Text role="heading" numberOfLines={2} style={styles.title}>
    {title}
  </Text>
);

export const OptionalSubTitleHeader = ({ subtitle }: { subtitle: string }) => (
  <Text style={styles.subTitleHeader}>{subtitle}</Text>
);

/**
 * Passes no delay, so a title sets off before its page, which waits 100 ms.
 */
export function TitleSection({ image, title, subtitle, ...place }: StepPlace & Omit<StepTitle, 'step'>) {
  const slide = useSanpAnimation(place);
  return (
    <Animated.View aria-hidden={!place.isFocused} style={[styles.section, slide]}>
      <Image source={image} style={styles.image} />
      <OptionalStepsTitle title={title} />
      <Text style={styles.subtitle}>{subtitle}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  section: { position: 'absolute', left: unit2x(18), right: unit2x(18), pointerEvents: 'none' },
  image: { width: unit2x(27), height: unit2x(27), marginLeft: -unit2x(4), marginBottom: unit2x(20) },
  title: { ...font.baseB40, lineHeight: unit2x(27), color: color.gray_800, height: unit2x(55) },
  subTitleHeader: { ...font.baseR28, lineHeight: unit2x(20), color: color.gray_400 },
  subtitle: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_400, marginTop: unit2x(10) },
});
