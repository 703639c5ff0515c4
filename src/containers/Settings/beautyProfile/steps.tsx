/*
 * Draws the intro, the basic form and the loading screen of the beauty profile flow. They hold no
 * answers of their own: values come in as props and presses go out through callbacks, so the
 * caller decides which step follows. The intro and the form sit inside StepPage, while the loading
 * screen has no button and reports its own end by a timer. The bar and that timer share one
 * duration and one focus flag, which keeps them in step.
 */
import { useEffect } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Looping } from '@/components/Animation/Looping';
import { RichText } from '@/components/RichText';
import { useAfter } from '@/store/hooks/timing';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { c, color, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { StepPage, words } from './StepPage';

/**
 * An empty code comes back as it is instead of being looked up as a text. The form relies on this:
 * the empty result is falsy, so Gap shows its example.
 */
export const genderName = (code: string) => code && t(`rozozaReview/tagGender${code}`);

/**
 * Each run moves the picture 30 down in 1.2 seconds, and alternate plays the next run backwards,
 * so it glides back up rather than jumping. One full bob takes 2.4 seconds.
 */
const floating = {
  animationName: { to: { transform: [{ translateY: 30 }] } },
  animationDuration: 1200,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

export function BeautyProfileIntro({ onClickButton }: { onClickButton: () => void }) {
  return (
    <StepPage button="continue" onPress={onClickButton}>
      <View style={styles.middle}>
        <Looping animation={floating}>
          <Image source={images.img_beautyProfile} style={styles.picture} />
        </Looping>
        <RichText text={t('beautyProfile/intro/title', getNickname())} style={[words.title, words.centred]} />
        <Text style={[words.desc, words.centred]}>{t('beautyProfile/intro/desc')}</Text>
      </View>
    </StepPage>
  );
}

/**
 * The init values are only examples shown in grey while nothing is chosen; age and gender are the
 * real answers and alone decide whether the button works.
 */
interface BasicFormProps {
  initAgePeriod: number;
  initGender: string;
  age: number | string;
  gender: string;
  onClickAgeButton: () => void;
  onClickGenderButton: () => void;
  onClickNextStep: () => void;
}

/**
 * Either answer being empty or 0 keeps the next button disabled: age '1994' with gender '' is not
 * enough. The sentence is built from texts and gaps that wrap together, so its word order is fixed
 * by the order of the children.
 */
export const BeautyProfileBasicForm = ({ age, gender, ...form }: BasicFormProps) => (
  <StepPage button="next" disabled={!age || !gender} onPress={form.onClickNextStep}>
    <Text style={words.title}>{t('beautyProfile/form/text')}</Text>
    <View style={styles.sentence}>
      <Gap
        name="rozozaReview/list/birth"
        value={age}
        example={form.initAgePeriod}
        onPress={form.onClickAgeButton}
      />
      <Text style={words.title}>{t('beautyProfile/form/age')}</Text>
      <Gap
        name="rozozaReview/list/gender"
        value={genderName(gender)}
        example={form.initGender}
        onPress={form.onClickGenderButton}
      />
      <Text style={words.title}>{t('beautyProfile/form/gender/text')}</Text>
    </View>
    <Text style={words.desc}>{t('beautyProfile/form/desc')}</Text>
  </StepPage>
);

/**
 * The name is a text key read out as the label of the button, not the text that is shown in it.
 */
type GapProps = { name: string; value: string | number; example: string | number; onPress: () => void };

/**
 * One falsy test picks both the text and its colour, so an example always appears in grey and a
 * chosen value never does. A value of 0 counts as not chosen.
 */
const Gap = ({ name, value, example, onPress }: GapProps) => (
  <Pressable role="button" aria-label={t(name)} onPress={onPress} style={styles.gap}>
    <Text style={[words.title, !value && c.gray_150]}>{value || example}</Text>
    <Image source={images.ic_8_expand_more} style={styles.expand} />
  </Pressable>
);

/**
 * In milliseconds, used for both the bar and the callback. Giving them separate values would let
 * the step end before the bar is full or leave it waiting at 100%.
 */
const LOADING_TIME = 2500;

export function BeautyProfileLoading({
  isFocused = true,
  onEndAnimation,
}: {
  isFocused?: boolean;
  onEndAnimation: () => void;
}) {
  const share = useSharedValue(0);
  // Going back to 0 first makes the bar start afresh whenever focus changes; without focus it
  // stays empty. Without the reset, a second visit would animate from 100 to 100 and show a full
  // bar at once.
  useEffect(() => {
    share.set(0);
    if (isFocused) share.set(withTiming(100, { duration: LOADING_TIME, easing: Easing.inOut(Easing.cubic) }));
  }, [isFocused, share]);
  // Takes the focus flag as well, so that the end of the step is tied to the same condition as the
  // bar.
  useAfter(LOADING_TIME, onEndAnimation, isFocused);
  // The shared value runs from 0 to 100 and is used as a percentage of the track, so 50 fills half
  // of it whatever its width. It is read inside the worklet, so the bar moves without rendering
  // the component again.
  const filled = useAnimatedStyle(() => ({ width: `${share.get()}%` }));

  return (
    <View style={styles.middle}>
      <Text style={[words.title, words.centred]}>{t('beautyProfile/loading/title', getNickname())}</Text>
      <Text style={words.desc}>{t('beautyProfile/loading/desc')}</Text>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, filled]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...layout.center, flex: 1, paddingBottom: unit2x(40) },
  picture: { width: unit2x(310), height: unit2x(244), marginBottom: unit2x(50) },
  sentence: { ...layout.flexRow, flexWrap: 'wrap', marginVertical: unit2x(8), columnGap: unit2x(6) },
  gap: { ...layout.flexRow, columnGap: unit2x(6), borderBottomWidth: 2, borderColor: color.gray_850 },
  expand: { width: unit2x(8), height: unit2x(8) },
  track: {
    width: unit2x(100),
    height: unit2x(8),
    marginTop: unit2x(30),
    borderRadius: unit2x(5),
    overflow: 'hidden',
    backgroundColor: color.gray_10,
  },
  fill: { height: '100%', backgroundColor: color.primary_pink },
});
