/*
 * The shopping page inside the MyQiv tab: credits, order steps and two menu sections. The summary
 * must be there before anything is drawn, as both the steps and the counts in the menu come from
 * it; the confirmation status only decides on the hints. The credits read their own data.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Band, Separator } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { MenuRow, TabPage } from '../parts';
import { CreditsInfo } from './CreditsInfo';
import { Hint } from './Hint';
import { hasRecentConfirmation } from './hints';
import { sections, type MenuEntry } from './sections';
import { ShoppingOrderSummary } from './ShoppingOrderSummary';
import { useBuyConfirmStatus, useShoppingSummary } from './useShoppingSummary';

export function MyShopping() {
  const { summary, hasFailed, reload } = useShoppingSummary();
  const { buyConfirmDateList, isAllBuyConfirm } = useBuyConfirmStatus();
  // Both flags live as long as the component, so a hint closed here comes back after a remount.
  const [isDeliveryHintClosed, setDeliveryHintClosed] = useState(false);
  const [isReviewHintClosed, setReviewHintClosed] = useState(false);
  // One handler serves all the rows and is told which entry to open.
  const open = useDebouncedPress((entry: MenuEntry) => entry.open());

  // This return has to stay below the hooks, since React needs the same hooks on each render. A
  // failure shows here only while there is no summary.
  if (!summary) return <Waiting error={hasFailed} onRetry={reload} />;
  const { shoppingOrderSummary, textFormatCounts } = summary;

  // Called as a plain function and not used as a component: a component defined in here would be a
  // new type on every render and would remount its rows. An entry's title is the text key, the
  // React key and the key of its count; rows without a count pass an empty string. The review hint
  // needs showTooltip and a purchase confirmed within the last seven days.
  const section = (name: keyof typeof sections) => (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {t(name)}
      </Text>
      {sections[name].map((entry) => (
        <View key={entry.title}>
          <MenuRow text={t(entry.title, textFormatCounts[entry.title] ?? '')} onPress={() => open(entry)} />
          {entry.showTooltip && !isReviewHintClosed && hasRecentConfirmation(buyConfirmDateList) && (
            <Hint
              textKey="myShopping/tooltip/review"
              tipDirection="horizontal"
              tipPosition={['center', 'left']}
              containerStyle={styles.reviewHint}
              onClose={() => setReviewHintClosed(true)}
            />
          )}
        </View>
      ))}
    </View>
  );

  // The delivery hint needs a delivered order and a purchase that isn't confirmed yet, so it goes
  // away by itself once all are confirmed.
  return (
    <TabPage>
      <CreditsInfo />
      <ShoppingOrderSummary shoppingOrderSummary={shoppingOrderSummary}>
        {shoppingOrderSummary.deliveryDone > 0 && !isAllBuyConfirm && !isDeliveryHintClosed && (
          <Hint
            textKey="myShopping/tooltip/deliveryDone"
            tipPosition={['top', 'right']}
            containerStyle={styles.deliveryHint}
            onClose={() => setDeliveryHintClosed(true)}
          />
        )}
      </ShoppingOrderSummary>
      <Band />
      {section('shopping')}
      <Separator thickness={unit2x(1)} />
      {section('serviceCenter')}
    </TabPage>
  );
}

/**
 * The 16 in reviewHint is the side padding of MenuRow; the other 110 move the hint along the row.
 */
const styles = StyleSheet.create({
  section: { paddingTop: unit2x(20), paddingBottom: unit2x(8) },
  title: { ...font.baseB24, marginHorizontal: unit2x(16), marginBottom: unit2x(4), color: color.gray_400 },
  reviewHint: { top: unit2x(10), left: unit2x(16 + 110) },
  deliveryHint: { right: unit2x(10), bottom: unit2x(3) },
});
