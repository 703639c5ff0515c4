import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { PinkDefaultButton, SectionHeading } from '@/components/CommerceSection';
import { BasicInput } from '@/components/Form';
import type { SheetHandle } from '@/components/Sheet';
import { QivPointGuidePopup } from '@/entities/order/pointGuides';
import { toCommaNumber } from '@/entities/product/formats';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import {
  calculatePoint,
  isValidToApply,
  spendMaxPoint,
  stringifyPoint,
  type PointResult,
} from '../model/points';
import type { Points } from '../model/types';
import { section } from './styles';
import { useVisit } from './useVisit';

interface PointProps {
  points: Points;
  orderSheetPrice: number;
  onApplyPoint: (points: Pick<Points, 'appliedExternalPoint'>) => void;
  onRefreshPoint: () => void;
}

/** What stands in the field; the order sheet hears of it when the editing ends. */
function useEnteredPoint({ points, orderSheetPrice, onApplyPoint }: PointProps) {
  const [entered, setEntered] = useState(points.appliedExternalPoint);
  const [followed, setFollowed] = useState(entered);
  if (followed !== points.appliedExternalPoint) {
    setFollowed(points.appliedExternalPoint);
    setEntered(points.appliedExternalPoint);
  }

  function apply(amount: number) {
    setEntered(amount);
    onApplyPoint({ appliedExternalPoint: amount });
  }

  function take(answer: PointResult, accept: (amount: number) => void) {
    if (answer.isValid) {
      accept(answer.result);
      return;
    }
    alertWithOK(answer.message);
    apply(0);
  }

  return {
    entered,
    clear: () => setEntered(0),
    type: (text: string) => take(calculatePoint(points, text), setEntered),
    endEditing: () => {
      if (entered === 0) return;
      const answer = isValidToApply(points, entered);
      if (answer.isValid) apply(entered);
      else alertWithOK(answer.message);
    },
    withdraw: useDebouncedPress(() => apply(0)),
    spendAll: useDebouncedPress(() => take(spendMaxPoint(points, orderSheetPrice), apply)),
  };
}

export function OrderSheetPointUI(props: PointProps) {
  const { points, onRefreshPoint } = props;
  const guide = useRef<SheetHandle>(null);
  const { entered, clear, type, endEditing, withdraw, spendAll } = useEnteredPoint(props);
  const visit = useVisit(() => {
    onRefreshPoint();
    clear();
  });
  const moveToPointExchange = () => visit(() => navigation.push('ExchangePoint'));

  return (
    <View style={[section.rows, styles.block]}>
      <View style={section.head}>
        <Pressable role="button" onPress={() => guide.current?.open()} style={styles.tight}>
          <SectionHeading heading={t('payment/point/heading')} />
          <Image source={images.ic_20_help} style={styles.help} />
        </Pressable>
        <Text style={styles.text}>
          {t('payment/point/own', toCommaNumber(points.externalPoint - entered))}
        </Text>
      </View>
      <View style={section.row}>
        <View style={layout.flex}>
          <BasicInput
            aria-label={t('payment/point/heading')}
            placeholder={t('payment/point/placeholder', points.minPointLimit)}
            keyboardType="number-pad"
            value={stringifyPoint(entered)}
            onChange={type}
            onEndEditing={endEditing}
            showDeleteButton={entered !== 0}
            onDelete={withdraw}
          />
        </View>
        <PinkDefaultButton label={t('payment/point/spendAll')} onPress={spendAll} />
      </View>
      <View style={[section.head, styles.box]}>
        <Text style={styles.text}>{t('qivPointWithoutSpace', toCommaNumber(points.quorvelPoint))}</Text>
        <Pressable role="link" hitSlop={unit2x(10)} onPress={moveToPointExchange} style={styles.tight}>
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
