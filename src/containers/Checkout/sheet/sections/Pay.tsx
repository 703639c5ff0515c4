/*
 * Collects the agreement to the terms and holds the button that submits the order. The ticks live
 * in one state object keyed by term type, and the tick for all of them is derived from it, so the
 * two cannot disagree. The pay button passes control to onSubmit when everything is agreed and
 * shows an alert otherwise. Reading a term pushes the TermDetail screen through visit.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { RoundCheckButton } from '@/components/Choices';
import { Frame, SectionHeading } from '@/components/CommerceSection';
import { GradientLargeButton } from '@/components/Form';
import { Separator } from '@/components/Layout';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { font, getBottomSpaceForIPhoneX, getHitslop } from '@/theme';
import { images } from '@/theme/images';
import {
  changeAllTermsTo,
  isAgreedAllTerms,
  termTypes,
  type TermType,
} from '../controllers/OrderSheetTermUIController';
import type { SellerGroup } from '../model/types';
import { section } from './styles';
import { useVisit } from './useVisit';

interface PayProps {
  /**
   * Shown on the pay button and used for nothing else here; onSubmit is called without an amount.
   */
  finalPrice: number;
  /**
   * Read for the seller names, which the term detail screen gets as a parameter.
   */
  orderSheetUnits: SellerGroup[];
  onSubmit: () => void;
}

export function OrderSheetPayUI({ finalPrice, orderSheetUnits, onSubmit }: PayProps) {
  // Starts with every term unticked. The ticks are local, so they are lost when this section
  // unmounts.
  const [agreed, setAgreed] = useState(changeAllTermsTo(false));
  // With some but not all terms ticked this is false, so a press on the upper button ticks the
  // rest; it clears them when all were ticked before.
  const isAllAgreed = isAgreedAllTerms(agreed);
  const visit = useVisit();

  // Builds on the old state instead of agreed, so that two toggles before the next render both
  // count.
  const agreeSingleTerm = (type: TermType) => setAgreed((old) => ({ ...old, [type]: !old[type] }));
  const moveToTermDetail = (type: TermType) =>
    visit(() =>
      navigation.push('TermDetail', { type, sellers: orderSheetUnits.map(({ seller }) => seller) }),
    );
  // The button stays pressable without full agreement, because the alert is what tells the buyer
  // what is lacking. The debounce keeps a quick double press from submitting twice.
  const pay = useDebouncedPress(
    () => (isAllAgreed ? onSubmit() : alertWithOK(t('payment/invalid/agree'))),
    debounceDefaultTime(),
  );

  return (
    <View style={[section.rows, styles.end]}>
      <SectionHeading heading={t('payment/Terms')} />
      <View>
        <Frame isFirstFrame>
          <RoundCheckButton
            label={t('agreeAll')}
            labelStyle={font.baseB28}
            isSelected={isAllAgreed}
            onToggle={() => setAgreed(changeAllTermsTo(!isAllAgreed))}
          />
        </Frame>
        {termTypes.map((type) => {
          // Serves both the check button and the link, so that a screen reader names the term that
          // the arrow opens.
          const label = t(`payment/Terms/${type}`);
          // Comparing with the last entry of termTypes closes the frame at the right row even when
          // terms are added or reordered.
          return (
            <Frame key={type} isLastFrame={type === termTypes.at(-1)}>
              <RoundCheckButton
                label={label}
                showNecessaryText
                isSelected={agreed[type]}
                onToggle={() => agreeSingleTerm(type)}
              />
              <Pressable
                role="link"
                aria-label={t('payment/Terms/read', label)}
                hitSlop={getHitslop(10, 10, 20, 20)}
                onPress={() => moveToTermDetail(type)}
              >
                <Image source={images.ic_12_next} style={section.smallIcon} />
              </Pressable>
            </Frame>
          );
        })}
      </View>
      <Separator />
      <Text style={[section.hint, styles.guide]}>{t('payment/button/guide')}</Text>
      <GradientLargeButton numberText="payment/payButtonWithPrice" number={finalPrice} onPress={pay} />
    </View>
  );
}

const styles = StyleSheet.create({
  end: { paddingBottom: getBottomSpaceForIPhoneX() },
  guide: { textAlign: 'center' },
});
