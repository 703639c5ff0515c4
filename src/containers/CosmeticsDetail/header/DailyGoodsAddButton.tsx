import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Pill } from '@/entities/mission/CardModal';
import { useEventState } from '@/entities/mission/changes';
import { pouchCategoryOf, type DailyGoodsPick } from '@/entities/mission/pouch/picks';
import { showShortToast } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';

interface DailyGoodsAddButtonProps {
  pick: DailyGoodsPick;
  /** The cosmetic has options, and none is chosen yet. */
  needsOption: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Puts a cosmetic into a new member's pouch and leads to it. Only candidates of the open event get it. */
export function DailyGoodsAddButton({ pick, needsOption, style }: DailyGoodsAddButtonProps) {
  const cateId = useEventState(() => pouchCategoryOf(pick.shopId, pick.goodsNo));
  const add = useDebouncedPress(() => {
    if (needsOption) return showShortToast('pouch/chooseOption');
    dispatchStore({ type: 'SAVE_DAILY_GOODS_EVENT', data: { [String(cateId)]: pick } });
    return navigation.navigate('DailyGoodsEvent', { addPouch: true });
  });
  return cateId === undefined ? null : (
    <Pill text={t('pouch/add')} onPress={add} style={[styles.button, style]} />
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: unit2x(330), marginVertical: unit2x(10) },
});
