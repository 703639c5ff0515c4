/*
 * Holds what the pages of the skin test share: the timing of their entrances, the caption and
 * close button, the film behind waiting pages, and the popups. The times build on each other:
 * pages derive their delays from transitionTime and ENTRY, so a longer page change pushes their
 * animations back as well. The popups all pass through Popup, which sets the button colour, and
 * hand their texts on as keys, whereas Caption expects text that is already translated.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState, type ComponentProps, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { HeaderIcon } from '@/components/Header';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { CommonCustomPopUp } from '@/components/Popup/CommonCustomPopUp';
import { VideoView } from '@/platform/video';
import { t } from '@/store/texts';
import { getSkinmatchingIntroductionVideoUri } from '@/store/urls/content';
import { bg, color, font, getStatusBarHeight, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Milliseconds in which one page of the test gives way to the next. */
export const transitionTime = 700;
/** When a page's own animations begin. */
export const ENTRY = transitionTime + 100;

/**
 * Shared by the chosen answer, the counter, the button on the last card and the ground of the card
 * deck, so a change here recolours all of them.
 */
export const ANSWER_BLUE = '#2d9dff';

/** An animation that holds its first look while it waits, and its last one afterwards. */
export const once = <Frames,>(animationName: Frames, animationDelay: number, animationDuration: number) =>
  ({
    animationName,
    animationDelay,
    animationDuration,
    animationFillMode: 'both',
    animationTimingFunction: 'ease-in-out',
  }) as const;

export const fadeIn = { from: { opacity: 0 }, to: { opacity: 1 } };
/**
 * Starts below the final place and ends on it: riseFrom(50) begins unit2x(50) further down and
 * finishes at 0. The end has to be 0, because `once` holds the last frame and any rest would stay
 * as an offset.
 */
export const riseFrom = (points: number) => ({
  from: { transform: [{ translateY: unit2x(points) }] },
  to: { transform: [{ translateY: 0 }] },
});

/** At the top right of a dark or blue page. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.close}>
    <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="light-content" />
    <HeaderIcon source={images.icon_close_white} label={t('close')} onPress={onPress} />
  </View>
);

/**
 * Returns a fragment, so the parent decides how the two texts are placed. The ink is white for
 * dark or blue grounds; a page with a white panel has to pass a darker one, or the text can't be
 * seen.
 */
export const Caption = ({
  title,
  desc,
  ink = color.white,
}: {
  title: string;
  desc: string;
  ink?: string;
}) => (
  <>
    <Text role="heading" style={[styles.title, { color: ink }]}>
      {title}
    </Text>
    <Text style={[styles.desc, { color: ink }]}>{desc}</Text>
  </>
);

/**
 * Takes effect when the opacity changes: once the film is ready, it goes from 0 to 0.14 within 1.5
 * seconds instead of appearing at once.
 */
const softly = { transitionProperty: 'opacity', transitionDuration: 1500 } as const;

/** The blue ground of the pages on which one waits. Its film only shimmers through, so that white text stays readable. */
export function Backdrop({ children }: { children: ReactNode }) {
  // The page may stay mounted beneath another one, so the film is paused by focus and not by
  // unmounting.
  const isFocused = useIsFocused();
  // Until the first frame can be shown, the film is fully transparent and the still image stands
  // alone. If the film never loads, the page simply keeps that image.
  const [hasStarted, setStarted] = useState(false);
  return (
    <View style={styles.backdrop}>
      <Image source={images.skinmatching_bg} style={styles.fill} />
      <Animated.View style={[styles.fill, softly, { opacity: hasStarted ? 0.14 : 0 }]}>
        <VideoView
          source={{ uri: getSkinmatchingIntroductionVideoUri() }}
          muted
          repeat
          paused={!isFocused}
          resizeMode="cover"
          style={styles.fill}
          onReadyForDisplay={() => setStarted(true)}
        />
      </Animated.View>
      {children}
    </View>
  );
}

/**
 * The props are spread last, so a caller can still replace the button colour.
 */
export const Popup = (props: ComponentProps<typeof CommonCustomPopUp>) => (
  <CommonCustomPopUp colorButtonStyle={bg.blue1} {...props} />
);

/**
 * The coloured button carries on and the plain text button leaves, the same order as in
 * RetryPopup.
 */
export const StopPopup = ({ onContinue, onStop }: { onContinue: () => void; onStop: () => void }) => (
  <Popup
    mainTitle="personalColor/stopPopup/mainTitle"
    subTitle="personalColor/stopPopup/subTitle"
    colorButtonText="personalColor/stopPopup/continue"
    bottomButtonText="personalColor/stopPopup/stop"
    onClickColorButton={onContinue}
    onClickTextButton={onStop}
  />
);

/** For a request that failed: what the person has done so far is still there. */
export const RetryPopup = ({ onRetry, onStop }: { onRetry: () => void; onStop: () => void }) => (
  <Popup
    mainTitle="skinMatching/error/title"
    subTitle="skinMatching/error/kept"
    colorButtonText="system/retry"
    bottomButtonText="personalColor/stopPopup/stop"
    onClickColorButton={onRetry}
    onClickTextButton={onStop}
  />
);

/**
 * Has a single button, for failures after which there is nothing to repeat. Leaving out `desc`
 * gives the general text.
 */
export const ErrorPopup = ({
  desc = 'skinMatching/error/desc',
  onClose,
}: {
  desc?: string;
  onClose: () => void;
}) => (
  <Popup
    mainTitle="skinMatching/error/title"
    subTitle={desc}
    colorButtonText="ok"
    onClickColorButton={onClose}
  />
);

/**
 * The status bar is translucent and the page reaches beneath it, so the close button adds the
 * bar's height to its distance from the top.
 */
const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: getStatusBarHeight() + unit2x(12),
    right: unit2x(12),
    padding: unit2x(6),
    borderRadius: unit2x(18),
    backgroundColor: '#00000033',
  },
  title: { ...font.baseB44, lineHeight: unit2x(31), textAlign: 'center' },
  desc: { ...font.baseR30, lineHeight: unit2x(22), marginTop: unit2x(10), textAlign: 'center' },
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#66c3ff' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
});
