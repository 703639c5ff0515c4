/*
 * Holds the shared pieces of the review pages: a white card, a wide button and the styles of the
 * page behind them. A card without a title draws no heading, and one with a title but no content
 * leaves out the line under it. The caller's style comes last and may override the card's.
 */
import { Children } from 'react';
import { Pressable, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { bg, color, font, line2x, unit2x } from '@/theme';

/** The white card of which the writers' pages are made. */
export const ReviewBoxContainer = ({ title, children, ...view }: ViewProps & { title?: string }) => (
  <View {...view} style={[styles.card, view.style]}>
    {title !== undefined && (
      <Text role="heading" style={[styles.title, Children.toArray(children).length > 0 && styles.ruled]}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

/**
 * When not enabled it turns grey and takes no press at all, so it can't be used to tell the person
 * what is missing.
 */
export const WideButton = ({
  title,
  isEnabled = true,
  onPress,
}: {
  title: string;
  isEnabled?: boolean;
  onPress: () => void;
}) => (
  <Pressable
    role="button"
    disabled={!isEnabled}
    onPress={onPress}
    style={[styles.button, isEnabled ? bg.primary_pink : bg.gray_c]}
  >
    <Text style={styles.buttonText}>{title}</Text>
  </Pressable>
);

/** The grey page on which the cards lie. */
export const cardPage = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.gray_50 },
  content: {
    paddingTop: unit2x(20),
    paddingBottom: unit2x(34),
    paddingHorizontal: unit2x(15),
    gap: unit2x(20),
  },
  stack: { gap: unit2x(20) },
});

/**
 * `ruled` is added only if `Children.toArray` finds something. That drops null, undefined and
 * booleans, so a child written as `condition && ...` doesn't leave a line over nothing.
 */
const styles = StyleSheet.create({
  card: { padding: unit2x(20), gap: unit2x(20), borderRadius: unit2x(15), backgroundColor: color.white },
  title: {
    ...font.baseB34,
    ...line2x(24),
    color: color.black3,
    textAlign: 'center',
  },
  ruled: { paddingBottom: unit2x(18), borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  button: { height: unit2x(48), borderRadius: unit2x(8), alignItems: 'center', justifyContent: 'center' },
  buttonText: { ...font.baseB30, color: color.white },
});
