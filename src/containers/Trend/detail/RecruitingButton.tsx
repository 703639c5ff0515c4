/*
 * Draws the button for applying to a campaign, with a bubble above it that can give a reason.
 * Trend type and button state together select the title, background and optional image from the
 * tables; a pair without an entry draws nothing. What a press does is up to the caller, in
 * whichever state the button is.
 */
import { Image, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Announced } from '@/components/Layout';
import { t } from '@/store/texts';
import { bg, c, font, layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { trendTypes } from '../trend';
import type { ApplyButtonState } from './buttonState';

/**
 * Partial, because a type needn't support each state; the lookup must therefore expect a gap.
 */
type PropsGroup = Partial<
  Record<ApplyButtonState, { title: string; style: ViewStyle; image?: PackagedImage }>
>;

/**
 * Only apply has an image; applyBlock keeps the same title on the plain background.
 */
const recruitingButtonPropsGroup: PropsGroup = {
  apply: { title: 'trend/recruiting/apply', style: bg.gray_150, image: images.button_apply_recruiting },
  applyBlock: { title: 'trend/recruiting/apply', style: bg.gray_150 },
  applicationComplete: { title: 'trend/recruiting/applicationComplete', style: bg.gray_700 },
  closed: { title: 'trend/recruiting/closed', style: bg.gray_150 },
  showReview: { title: 'trend/recruiting/gotoReview', style: bg.gray_700 },
};

const samplingButtonPropsGroup: PropsGroup = {
  apply: { title: 'trend/sampling/apply', style: bg.gray_150, image: images.button_apply_sampling },
  applyBlock: { title: 'trend/sampling/apply', style: bg.gray_150 },
  applicationComplete: { title: 'trend/sampling/applicationComplete', style: bg.gray_700 },
  closed: { title: 'trend/sampling/closed', style: bg.gray_150 },
  showReview: { title: 'trend/sampling/gotoReview', style: bg.gray_700 },
};

/**
 * Differs from the other two groups in its states: it has closedSurvey and no showReview.
 */
const surveyButtonPropsGroup: PropsGroup = {
  apply: { title: 'trend/survey/apply', style: bg.gray_150, image: images.button_apply_survey },
  applyBlock: { title: 'trend/survey/apply', style: bg.gray_150 },
  applicationComplete: { title: 'trend/survey/applicationComplete', style: bg.gray_700 },
  closed: { title: 'trend/survey/closed', style: bg.gray_150 },
  closedSurvey: { title: 'trend/survey/status/complete', style: bg.gray_700 },
};

/**
 * Keyed by plain strings, so an unknown trend type compiles and yields undefined.
 */
const groups: Partial<Record<string, PropsGroup>> = {
  [trendTypes.recruiting]: recruitingButtonPropsGroup,
  [trendTypes.sampling]: samplingButtonPropsGroup,
  [trendTypes.survey]: surveyButtonPropsGroup,
};

const BlockMessage = ({ text }: { text: string }) => (
  <Announced role="status" style={styles.bubble}>
    <Text style={styles.reason}>{text}</Text>
    <Image source={images.icon_trend_block_text_triangle} style={styles.tail} />
  </Announced>
);

interface RecruitingButtonProps {
  trendType: string;
  buttonState: ApplyButtonState;
  /**
   * An empty text counts as none, so no empty bubble appears.
   */
  blockMessage?: string;
  /** Whether the bar is shown: the bubble hides with it. */
  isShow: boolean;
  onClick?: () => void;
}

export function RecruitingButton({
  trendType,
  buttonState,
  blockMessage,
  isShow,
  onClick,
}: RecruitingButtonProps) {
  // Either step may miss: a survey with showReview finds its group but no entry, and the result is
  // null.
  const entry = groups[trendType]?.[buttonState];
  if (!entry) return null;
  return (
    <View>
      <Pressable role="button" onPress={onClick} style={[styles.button, entry.style]}>
        {entry.image && <Image source={entry.image} style={styles.ground} />}
        <Text style={[font.baseB28, c.white]}>{t(entry.title)}</Text>
      </Pressable>
      {!!blockMessage && isShow && <BlockMessage text={blockMessage} />}
    </View>
  );
}

/**
 * Shared by button and image, so that the image covers the background exactly; the button's
 * clipping rounds its corners.
 */
const size = { width: unit2x(138), height: unit2x(40) };

/**
 * The bubble starts 42 above the button's lower edge, which leaves 2 over its height of 40.
 * Aligned right and 240 wide, it reaches 102 beyond the left edge of the 138 wide button. The
 * negative margin pulls the tail up against the text box.
 */
const styles = StyleSheet.create({
  button: { ...layout.center, ...size, borderRadius: unit2x(5), overflow: 'hidden' },
  ground: { ...size, position: 'absolute' },
  bubble: { position: 'absolute', right: 0, bottom: unit2x(42), width: unit2x(240), alignItems: 'flex-end' },
  reason: {
    ...font.baseM24,
    ...c.white,
    ...bg.primary_skyblue,
    padding: unit2x(10),
    borderRadius: unit2x(8),
  },
  tail: { width: unit2x(12), height: unit2x(12), marginTop: unit2x(-4), marginRight: unit2x(20) },
});
