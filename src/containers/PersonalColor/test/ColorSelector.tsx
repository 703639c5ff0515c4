/*
 * Leads through pages of colour chips and collects one pick from each. The number of picks gives
 * the page, while `placement` maps positions on the screen to places on that page. Selecting a
 * chip only changes which one is tried on; the button below confirms it. A confirmed pick moves on
 * to a freshly shuffled page, or sends the whole list to `onFinish` after the last.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { shuffled } from '@/store/utils/lists';
import { color, font, unit2x } from '@/theme';
import { ColorChip, Panel, panelStyles, useHasShown, useTryOn, type StepProps } from './panel';
import { ClickAnimationPlayer, SwitchAnimationPlayer, useViewRefStorage } from './players';

export interface ColorPick {
  name: string;
  /** The chip's place on its page as it was drawn, not as it was shown. */
  index: number;
}

/**
 * A random order of the numbers from 0 to `count` - 1, each exactly once.
 */
const newPlacement = (count: number) => shuffled(Array.from({ length: count }, (_, index) => index));

/** Pages of chips, of which the best is picked. They are shuffled, so that no side is always the warm one. */
export function ColorSelector({
  title,
  colorChips,
  numberOfChoice = 2,
  onSelectColor,
  onFinish,
}: StepProps<ColorPick> & { numberOfChoice?: number }) {
  const { setRef, getAllRef } = useViewRefStorage();
  const [picks, setPicks] = useState<ColorPick[]>([]);
  const [placement, setPlacement] = useState(() => newPlacement(numberOfChoice));
  // A position on the screen, not a chip's index. It carries over to the next page, so the same
  // side starts out selected there.
  const [selected, setSelected] = useState(0);

  // Rounded down, so only full pages count: seven chips in pairs make three pages, and the seventh
  // is never shown.
  const pages = Math.floor(colorChips.length / numberOfChoice);
  // With pairs, three picks made and a placement of [1, 0], the page shows chips 7 and 6. Places
  // without a chip are dropped.
  const shown = placement.flatMap((index) => colorChips[picks.length * numberOfChoice + index] ?? []);
  const chip = shown[selected];
  useTryOn(chip, onSelectColor);
  // Keyed by the page, so trying another chip on the same page doesn't lock the button again.
  const hasShown = useHasShown(picks.length);
  if (!chip) return null;

  const pick = () => {
    for (const player of getAllRef()) player?.play();
    // Translates the position back to the drawn place. In the example above, picking the left chip
    // records chip 7 with index 1, so the shuffle leaves no trace in the answer.
    const made = [...picks, { name: chip.name, index: placement[selected]! }];
    if (made.length === pages) onFinish(made);
    else {
      // Picks and placement change in the same handler, so React renders the new page and its
      // order together.
      setPicks(made);
      setPlacement(newPlacement(numberOfChoice));
    }
  };

  return (
    <Panel title={title}>
      <SwitchAnimationPlayer ref={setRef('switch')}>
        <View
          role="radiogroup"
          aria-label={title}
          style={[panelStyles.chips, { gap: unit2x(numberOfChoice > 2 ? 30 : 45) }]}
        >
          {shown.map((each, position) => (
            <ClickAnimationPlayer key={position} ref={setRef(`chip_${position}`)}>
              <Pressable
                role="radio"
                aria-label={t('personalColor/chip', position + 1)}
                aria-checked={position === selected}
                onPress={() => setSelected(position)}
              >
                <ColorChip color={each.color} isSelect={position === selected} />
              </Pressable>
            </ClickAnimationPlayer>
          ))}
        </View>
      </SwitchAnimationPlayer>
      <ClickAnimationPlayer ref={setRef('button')}>
        <Pressable
          role="button"
          disabled={!hasShown}
          onPress={pick}
          style={[panelStyles.button, styles.button]}
        >
          <Text style={panelStyles.label}>
            {t('select')}
            <Text style={styles.count}>{` ${picks.length + 1}/${pages}`}</Text>
          </Text>
        </Pressable>
      </ClickAnimationPlayer>
    </Panel>
  );
}

const styles = StyleSheet.create({
  button: { width: unit2x(250) },
  count: { ...font.baseR30, color: color.gray_400 },
});
