/*
 * Lets a person pick one item from a list and hands it to onComplete. The state holds only the
 * pressed id, and the chosen item is looked up from the current choices at each render. That item
 * decides the check marks, whether the button is enabled and what is handed over.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { CheckBox } from '../Form/CheckBox';
import { Page, Waiting } from '../Page';

interface ChooseResultProps<Item> {
  title: string;
  description: string;
  /** Nothing before the first answer. */
  choices: readonly Item[] | undefined;
  /**
   * Shown only while choices is undefined. Once there is a list, a failure does not replace it.
   */
  hasFailed?: boolean;
  onRetry: () => void;
  renderItem: (item: Item) => ReactNode;
  /**
   * For an answer without items, not for the wait before it.
   */
  empty: ReactNode;
  /** The screen is left when this has ended. */
  onComplete: (item: Item) => Promise<unknown>;
}

/** A screen on which one of the past results is made the person's own. An only one is chosen from the start. */
export function ChooseResult<Item extends { id: number }>({ choices, ...props }: ChooseResultProps<Item>) {
  const screen = useScreen();
  const [pressed, setPressed] = useState<number>();
  // With ids 4 and 7 and 7 pressed, the second is chosen. If 4 is the only item, it is chosen
  // without a press and a press cannot undo it. An id that has left the list chooses nothing.
  const chosen = choices?.find(({ id }) => choices.length === 1 || id === pressed);

  // If onComplete rejects, the lines after it do not run and the screen stays. The screen is asked
  // after the wait, as the person may have moved on meanwhile.
  const complete = useSingleRunCallback(async () => {
    if (chosen) await props.onComplete(chosen);
    if (await screen.isBack()) screen.goBack();
  });
  const button = (
    <Pressable role="button" disabled={!chosen} hitSlop={layout.hitSlop} onPress={() => void complete()}>
      <Text style={[font.baseM30, chosen ? c.blue1 : c.gray6]}>{t('complete')}</Text>
    </Pressable>
  );

  return (
    <Page title={props.title} buttons={[button]}>
      {!choices && <Waiting error={props.hasFailed} onRetry={props.onRetry} />}
      {choices?.length === 0 && props.empty}
      {choices && choices.length > 0 && (
        <ScrollView>
          <Text style={styles.desc}>{props.description}</Text>
          {choices.map((item) => (
            <Pressable
              key={item.id}
              role="radio"
              aria-checked={item === chosen}
              style={styles.row}
              onPress={() => setPressed(item === chosen ? undefined : item.id)}
            >
              <CheckBox selected={item === chosen} />
              {props.renderItem(item)}
            </Pressable>
          ))}
        </ScrollView>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  desc: { ...font.baseR28, margin: unit2x(15), color: color.gray_700 },
  row: { ...layout.flexRow, gap: unit2x(12), paddingHorizontal: unit2x(15), paddingVertical: unit2x(10) },
});
