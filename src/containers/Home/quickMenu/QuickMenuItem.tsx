/*
 * Draws one shortcut of the quick menu as a text with, at most, one red dot. The dot comes from
 * one of three sources: the review feed, a server flag or a local key that counts as seen after a
 * press. The press hands the whole button back to the menu, which knows how to open it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useCommonCodeRedDot, useRedDot, useServerRedDot } from '@/components/RedDot';
import { CURRENT_DATE, INIT_DATE } from '@/entities/post/feedVisit';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { c, color, font, unit2x } from '@/theme';
import type { QuickMenuButton } from './buttons';

const QuickMenuRedDotItem = () => <View style={styles.dot} />;

function QuickMenuFeedRedDot() {
  const [hasNewReviews] = useRedDot('review', false);
  const [seenOn] = useRedDot('dailyCheckReviewFeed', INIT_DATE);
  // Needs both new reviews and a last visit before `CURRENT_DATE`. With no visit stored,
  // `INIT_DATE` stands in for it.
  return hasNewReviews && seenOn < CURRENT_DATE && <QuickMenuRedDotItem />;
}

function QuickMenuServerRedDot({ redDotKey }: { redDotKey: string }) {
  const [flag] = useServerRedDot(redDotKey);
  // The flag is compared as text, so a number 1 would draw no dot.
  return flag === '1' && <QuickMenuRedDotItem />;
}

export function QuickMenuItem({
  onClick,
  ...button
}: QuickMenuButton & { onClick: (button: QuickMenuButton) => void }) {
  const { title, highlight, redDot, feedRedDot } = button;
  // Hooks can't be called conditionally, so a button without a local dot passes an empty key, and
  // `renderDot` tests for that key before it trusts `seen`.
  const localKey = redDot && !redDot.isServer ? redDot.key : '';
  const [seen, markSeen] = useCommonCodeRedDot(localKey);
  const open = useDebouncedPress(onClick);

  function press() {
    open(button);
    // Stands outside the debounced `open`, so each press marks the local dot as seen.
    markSeen();
  }

  function renderDot() {
    // The feed's rule goes first, so a `redDot` on the same button would not be looked at.
    if (feedRedDot) return <QuickMenuFeedRedDot />;
    if (redDot?.isServer) return <QuickMenuServerRedDot redDotKey={redDot.key} />;
    return localKey !== '' && !seen && <QuickMenuRedDotItem />;
  }

  return (
    <Pressable role="link" hitSlop={unit2x(10)} onPress={press}>
      <Text style={[font.baseB30, highlight ? c.primary_pink : c.defaultFontColor]}>{title}</Text>
      {renderDot()}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: unit2x(-7),
    width: unit2x(5),
    height: unit2x(5),
    borderRadius: unit2x(2.5),
    backgroundColor: color.primary_pink,
  },
});
