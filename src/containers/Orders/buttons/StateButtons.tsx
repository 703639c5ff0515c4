import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarButton } from '@/components/Form/BarButton';
import type { OrderOptionRow } from '@/entities/order/rows';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { unit2x } from '@/theme';
import type { Action, ActionsByState } from './actions';

type Subject = { line: OrderOptionRow; partnerNo?: number };

/** What can be done with a line in its state. */
export function StateButtons({ table, ...subject }: Subject & { table: ActionsByState }) {
  const actions = table[subject.line.orderStatusType];
  if (!actions) return null;
  return (
    <View style={styles.row}>
      {actions.map((action) => (
        <StateButton key={`${subject.line.orderOptionNo} ${action.label}`} action={action} {...subject} />
      ))}
    </View>
  );
}

function StateButton({ action, ...subject }: Subject & { action: Action }) {
  const screen = useNavigation();
  const [isBusy, setBusy] = useState(false);
  const press = useDebouncedPress(() => {
    const work = action.run({ ...subject, isStillHere: () => screen.isFocused() });
    if (!work) return;
    setBusy(true);
    void work.finally(() => setBusy(false));
  }, debounceDefaultTime());
  return <BarButton small look="outline" label={t(action.label)} isBusy={isBusy} onPress={press} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: unit2x(4), marginTop: unit2x(8) },
});
