/*
 * Shows the colour chips one at a time and collects a like or dislike for each. The number of
 * answers given is also the index of the current chip, so one piece of state drives the chip, the
 * counter and the end of the step. Each new chip is handed to `useTryOn` with the caller's
 * callback. The answers go out together, in the order of the chips, once the last one is given.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ColorChip, Panel, panelStyles, useHasShown, useTryOn, type StepProps } from './panel';
import { ClickAnimationPlayer, SwitchAnimationPlayer, useViewRefStorage } from './players';

export interface ColorAnswer {
  name: string;
  like: boolean;
}

/**
 * `name` is also the key under which a button's animation player is stored, so it must differ from
 * "chip" and "switch".
 */
const buttons = [
  { name: 'dislike', like: false, label: 'personalColor/colorDislike' },
  { name: 'like', like: true, label: 'personalColor/colorLike' },
];

/** One chip after the other, each to like or not. */
export function ColorPreferenceChecker({
  title,
  colorChips,
  onSelectColor,
  onFinish,
}: StepProps<ColorAnswer>) {
  const { setRef, getRef } = useViewRefStorage();
  const [answers, setAnswers] = useState<ColorAnswer[]>([]);
  // With three chips, two answers select the one at index 2. Past the end, or with an empty list,
  // this is undefined.
  const chip = colorChips[answers.length];
  useTryOn(chip, onSelectColor);
  // Keyed by the number of answers, so both buttons are locked for each new chip until it has
  // shown.
  const hasShown = useHasShown(answers.length);
  // Has to follow the hooks above, which run whether there is a chip or not.
  if (!chip) return null;

  // Plays the chip, the pressed button and the switch, then adds the answer. The check uses the
  // new list, because `answers` still holds the old one during this call. The last answer isn't
  // stored, so the final chip stays in place while `onFinish` takes over.
  const answer = (button: string, like: boolean) => {
    for (const name of ['chip', button, 'switch']) getRef(name)?.play();
    const given = [...answers, { name: chip.name, like }];
    if (given.length === colorChips.length) onFinish(given);
    else setAnswers(given);
  };

  return (
    <Panel title={title}>
      <SwitchAnimationPlayer ref={setRef('switch')} style={panelStyles.chips}>
        <ClickAnimationPlayer ref={setRef('chip')}>
          <ColorChip color={chip.color}>
            <Text style={styles.count}>{`${answers.length + 1}/${colorChips.length}`}</Text>
          </ColorChip>
        </ClickAnimationPlayer>
      </SwitchAnimationPlayer>
      <View style={styles.buttons}>
        {buttons.map(({ name, like, label }) => (
          <ClickAnimationPlayer key={name} ref={setRef(name)}>
            <Pressable
              role="button"
              disabled={!hasShown}
              onPress={() => answer(name, like)}
              style={[panelStyles.button, styles.button]}
            >
              <Text style={panelStyles.label}>{t(label)}</Text>
              <Image source={images.emoticon_100_thumbsup} style={[styles.thumb, !like && styles.down]} />
            </Pressable>
          </ClickAnimationPlayer>
        ))}
      </View>
    </Panel>
  );
}

/**
 * One thumb picture serves both buttons; half a turn makes it point down for dislike.
 */
const styles = StyleSheet.create({
  count: {
    ...font.baseM24,
    lineHeight: unit2x(20),
    textAlign: 'center',
    color: color.white,
    backgroundColor: '#0000007f',
  },
  buttons: { flexDirection: 'row', gap: unit2x(12) },
  button: { width: unit2x(144) },
  thumb: { width: unit2x(22), height: unit2x(22) },
  down: { transform: [{ rotate: '180deg' }] },
});
