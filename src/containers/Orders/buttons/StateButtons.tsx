/*
 * Turns a set of actions into a component that shows them as a row of buttons for one order line.
 * Each button runs its action with the line, the partner number and the screen's isBack, and keeps
 * its own busy state while the returned promise is pending.
 */
import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarButton } from '@/components/Form/BarButton';
import type { OrderOptionRow } from '@/entities/order/rows';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { debounceDefaultTime, debounceShortTime } from '@/store/utils/debounce';
import { unit2x } from '@/theme';
import type { Action } from './actions';

type Subject = { line: OrderOptionRow; partnerNo?: number };
export type ButtonsByState = Record<string, ComponentType<Subject> | undefined>;

/** The buttons of one state, sharing a row. */
export const rowOf = (...actions: Action[]) =>
  function StateButtons(subject: Subject) {
    // The key joins line number and label, so labels must differ within a row. A different line
    // gets fresh buttons and doesn't inherit a busy state.
    return (
      <View style={styles.row}>
        {actions.map((action) => (
          <StateButton key={`${subject.line.orderOptionNo} ${action.label}`} action={action} {...subject} />
        ))}
      </View>
    );
  };

function StateButton({ action, ...subject }: Subject & { action: Action }) {
  const screen = useScreen();
  const [isBusy, setBusy] = useState(false);
  const press = useDebouncedPress(
    () => {
      const work = action.run({ ...subject, isBack: screen.isBack });
      // An action that returns nothing, such as plain navigation, is over at this point and never
      // shows as busy.
      if (!work) return;
      setBusy(true);
      // Using finally frees the button after a failure as well as after success.
      void work.finally(() => setBusy(false));
    },
    action.isQuick ? debounceShortTime() : debounceDefaultTime(),
  );
  return <BarButton small look="outline" label={t(action.label)} isBusy={isBusy} onPress={press} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: unit2x(4), marginTop: unit2x(16) },
});
