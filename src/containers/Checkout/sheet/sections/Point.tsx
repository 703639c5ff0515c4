/*
 * Lets the buyer spend points on the order and shows how many there are. The typed amount, its
 * limits and its refusal are handled in useEnteredPoint, which gets the field props untouched;
 * this component connects the results to the input and the buttons. The lower box shows a second
 * kind of points, which can be exchanged on another screen. That screen is opened through visit,
 * which was given onRefreshPoint.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { PinkDefaultButton, SectionHeading } from '@/components/CommerceSection';
import { BasicInput } from '@/components/Form';
import type { SheetHandle } from '@/components/Sheet';
import { QivPointGuidePopup } from '@/entities/order/pointGuides';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { stringifyPoint } from '../controllers/OrderSheetPointUIController';
import { section } from './styles';
import { useEnteredPoint, type PointField } from './useEnteredPoint';
import { useVisit } from './useVisit';

interface PointProps extends PointField {
  /**
   * May be undefined, and the text is then left out. The test is against undefined and not for
   * truth, so a balance of 0 is still shown.
   */
  quorvelPoint?: number;
  onClickExchangePoint: () => void;
  onRefreshPoint: () => void;
}

/**
 * Takes out the three props meant for the lower box and the visit; what remains in field is
 * exactly what useEnteredPoint works with.
 */
export function OrderSheetPointUI({
  quorvelPoint,
  onClickExchangePoint,
  onRefreshPoint,
  ...field
}: PointProps) {
  // The guide popup stays mounted and is opened through this handle, so no state is needed here.
  // The optional call does nothing while the handle is not yet attached.
  const guide = useRef<SheetHandle>(null);
  // The input is controlled by enteredPoint, so what appears after a key press is what type made
  // of the text, not the text itself.
  const { enteredPoint, ownPoint, isRefused, type, endEditing, withdraw, spendAll } = useEnteredPoint(field);
  // The refresh is handed to useVisit instead of being called here, so the hook decides when it
  // runs.
  const visit = useVisit(onRefreshPoint);

  // The delete button is shown for any amount other than 0 and calls withdraw, so taking the
  // points back goes through the same hook as typing them. A refused amount is marked with
  // section.wrong on the input.
  return (
    <View style={[section.rows, styles.block]}>
      <View style={section.head}>
        <Pressable role="button" onPress={() => guide.current?.open()} style={styles.tight}>
          <SectionHeading heading={t('payment/point/heading')} />
          <Image source={images.ic_20_help} style={styles.help} />
        </Pressable>
        <Text style={styles.text}>{t('payment/point/own', toCommaNumber(ownPoint))}</Text>
      </View>
      <View style={section.row}>
        <View style={layout.flex}>
          <BasicInput
            aria-label={t('payment/point/heading')}
            placeholder={t('payment/point/placeholder', field.minPointLimit)}
            keyboardType="number-pad"
            value={stringifyPoint(enteredPoint)}
            onChange={type}
            onEndEditing={endEditing}
            showDeleteButton={enteredPoint !== 0}
            onDelete={withdraw}
            customStyle={isRefused && section.wrong}
          />
        </View>
        <PinkDefaultButton label={t('payment/point/spendAll')} onPress={spendAll} />
      </View>
      <View style={[section.head, styles.box]}>
        <Text style={styles.text}>
          {quorvelPoint !== undefined && t('qivPointWithoutSpace', toCommaNumber(quorvelPoint))}
        </Text>
        <Pressable
          role="link"
          hitSlop={unit2x(10)}
          onPress={() => visit(onClickExchangePoint)}
          style={styles.tight}
        >
          <Text style={styles.link}>{t('button/exchange')}</Text>
          <Image source={images.ic_12_next_pink} style={section.smallIcon} />
        </Pressable>
      </View>
      <QivPointGuidePopup ref={guide} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: unit2x(32) },
  tight: { ...layout.flexRow, columnGap: unit2x(4) },
  help: { width: unit2x(20), height: unit2x(20) },
  text: { ...font.baseM26, color: color.gray_800 },
  link: { ...font.baseB26, color: color.primary_pink },
  box: { padding: unit2x(12), borderRadius: unit2x(5), backgroundColor: color.pink2 },
});
