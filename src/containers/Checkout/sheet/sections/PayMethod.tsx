/*
 * Offers the payment methods as a radio group, with a check button below for reusing the choice
 * next time. The component has no state: the chosen method and the check come in as props, and a
 * press sends a partial change up through onChangePayMethod.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { orderPayType } from '@/api/shop';
import { RoundCheckButton } from '@/components/Choices';
import { SectionHeading } from '@/components/CommerceSection';
import { t } from '@/store/texts';
import { bd, c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { CommonFactors } from '../model/types';
import { getPgType, quorvelPayTypes } from '../parsers/OrderSheetParser';
import { section } from './styles';

interface PayMethodProps {
  /**
   * Compared with each method to find the chosen one; a value that matches none leaves every radio
   * unchecked.
   */
  payType: string;
  shouldSaveLastPayType: boolean;
  onChangePayMethod: (part: Partial<CommonFactors>) => void;
}

/**
 * Keyed by method name. A method added to quorvelPayTypes needs an entry here, unless it is drawn
 * as text like CREDIT_CARD.
 */
const logos = { PAYCO: images.payco_logo, KAKAO_PAY: images.kakaoPay };

export function OrderSheetPayMethodUI({ payType, shouldSaveLastPayType, onChangePayMethod }: PayMethodProps) {
  // Sends both values in one change, because pgType is derived from the method and would otherwise
  // still belong to the one chosen before.
  const selectPayMethod = (method: string) =>
    onChangePayMethod({ payType: method, pgType: getPgType(method) });
  // The prop and the field it changes have different names: shouldSaveLastPayType is read,
  // savesLastPayType is written with the opposite value.
  const saveLastPayMethod = () => onChangePayMethod({ savesLastPayType: !shouldSaveLastPayType });
  return (
    <View style={section.rows}>
      <SectionHeading heading={t('order/payment/method')} />
      <View role="radiogroup" style={styles.methods}>
        {quorvelPayTypes.map((method) => (
          <Pressable
            key={method}
            role="radio"
            aria-label={orderPayType[method]}
            aria-checked={method === payType}
            onPress={() => selectPayMethod(method)}
            style={[styles.method, method === payType && bd.primary_pink]}
          >
            {method === 'CREDIT_CARD' ? (
              <Text style={[styles.card, method === payType && c.primary_pink]}>{t('order/creditCard')}</Text>
            ) : (
              <Image source={logos[method]} resizeMode="contain" style={styles.logo} />
            )}
          </Pressable>
        ))}
      </View>
      <RoundCheckButton
        label={t('order/payment/method/reuse')}
        isSelected={shouldSaveLastPayType}
        onToggle={saveLastPayMethod}
      />
    </View>
  );
}

/**
 * Two methods of 49% fill 98% of a row, and space-between turns the remaining 2% into the gap. A
 * third no longer fits and wraps to the next row.
 */
const styles = StyleSheet.create({
  methods: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: unit2x(8) },
  method: {
    ...layout.center,
    width: '49%',
    height: unit2x(52),
    borderWidth: 1,
    borderRadius: unit2x(5),
    borderColor: color.gray_150,
  },
  card: { ...font.baseB28, color: color.gray_800 },
  logo: { width: unit2x(72), height: unit2x(22) },
});
