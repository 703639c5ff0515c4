/*
 * Draws a notice box over a dimmed screen and reports presses to its caller, keeping no state of
 * its own. Its texts pass through one helper that either looks them up by key or leaves them as
 * they are. Inside the box the parts run from head to title, subtitle, content, main button and
 * text button; subtitle and text button drop out when their text is empty. No press hides the box
 * by itself: the caller has to change `isVisible` or stop rendering it.
 */
import type { ReactNode } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { t } from '@/store/texts';
import { color, font, layout, unit, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { DimmedModal } from './DimmedModal';

/**
 * Each text has a flag that is true by default, so a caller with ready words must pass false, or
 * they are looked up as a key.
 */
type CommonCustomPopUpProps = {
  isVisible?: boolean;
  mainTitle?: string;
  isMainTitleKey?: boolean;
  mainTitleStyle?: StyleProp<TextStyle>;
  subTitle?: string;
  isSubTitleKey?: boolean;
  subTitleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Stands above the title, while `contentComponent` stands between the subtitle and the main
   * button.
   */
  headComponent?: ReactNode;
  contentComponent?: ReactNode;
  /**
   * The main button is drawn even when this is empty.
   */
  colorButtonText?: string;
  isColorButtonTextKey?: boolean;
  colorButtonStyle?: StyleProp<ViewStyle>;
  onClickColorButton?: () => void;
  /**
   * Empty leaves out the whole button, and `onClickTextButton` with it. The given text decides,
   * before any lookup.
   */
  bottomButtonText?: string;
  isBottomButtonTextKey?: boolean;
  bottomButtonStyle?: StyleProp<ViewStyle>;
  bottomTextStyle?: StyleProp<TextStyle>;
  onClickTextButton?: () => void;
  /**
   * Lies over the whole screen, box included, but takes no touches, so the buttons below it still
   * work.
   */
  coverComponent?: ReactNode;
  /**
   * This button calls `onClickClose` alone and is independent of `onDismiss`. It is drawn after
   * the cover and so lies on top of it.
   */
  isVisibleCloseButton?: boolean;
  onClickClose?: () => void;
  /** Hears the back key and a tap beside the box. Without it both do nothing. */
  onDismiss?: () => void;
};

/**
 * An empty text skips the lookup: `('', true)` gives `''`, `('close', true)` gives `t('close')`,
 * and `('close', false)` gives `close` itself.
 */
const shown = (text: string, isKey: boolean) => (isKey && text ? t(text) : text);

/** The standard popup in the middle. It goes only when its caller stops showing it. */
export function CommonCustomPopUp({
  isVisible = true,
  mainTitle = '',
  isMainTitleKey = true,
  subTitle = '',
  isSubTitleKey = true,
  colorButtonText = '',
  isColorButtonTextKey = true,
  bottomButtonText = '',
  isBottomButtonTextKey = true,
  onDismiss,
  ...props
}: CommonCustomPopUpProps) {
  // Order matters here, as later children lie on top. The area beside the box fills the screen and
  // comes first; placed after the box, it would take the presses meant for the buttons.
  return (
    <DimmedModal aria-label={t('dialog/notice')} visible={isVisible} onRequestClose={onDismiss ?? stay}>
      {onDismiss && (
        <Pressable role="button" aria-label={t('close')} style={styles.beside} onPress={onDismiss} />
      )}
      <View
        role="alertdialog"
        aria-label={shown(mainTitle, isMainTitleKey)}
        style={[styles.box, props.containerStyle]}
      >
        {props.headComponent}
        <Text role="heading" style={[styles.title, props.mainTitleStyle]}>
          {shown(mainTitle, isMainTitleKey)}
        </Text>
        {subTitle !== '' && (
          <Text style={[styles.subTitle, props.subTitleStyle]}>{shown(subTitle, isSubTitleKey)}</Text>
        )}
        {props.contentComponent}
        <Pressable
          role="button"
          style={[styles.main, props.colorButtonStyle]}
          onPress={props.onClickColorButton}
        >
          <Text style={styles.mainText}>{shown(colorButtonText, isColorButtonTextKey)}</Text>
        </Pressable>
        {bottomButtonText !== '' && (
          <Pressable
            role="button"
            style={[styles.text, props.bottomButtonStyle]}
            onPress={props.onClickTextButton}
          >
            <Text style={[styles.textLabel, props.bottomTextStyle]}>
              {shown(bottomButtonText, isBottomButtonTextKey)}
            </Text>
          </Pressable>
        )}
      </View>
      <View style={styles.cover}>{props.coverComponent}</View>
      {props.isVisibleCloseButton && (
        <Pressable
          role="button"
          aria-label={t('close')}
          hitSlop={layout.hitSlop}
          style={styles.close}
          onPress={props.onClickClose}
        >
          <Image source={images.event_close_button} style={styles.closeIcon} />
        </Pressable>
      )}
    </DimmedModal>
  );
}

// The back key leaves the popup where it is: an answer is wanted.
const stay = () => {};

/**
 * The radius of `main` is half its height, 22 to 44, which makes its ends round: change both
 * together.
 */
const styles = StyleSheet.create({
  beside: { position: 'absolute', inset: 0, outlineStyle: 'solid', outlineWidth: 0 },
  box: {
    width: unit(620),
    paddingHorizontal: unit2x(20),
    paddingVertical: unit2x(30),
    borderRadius: unit2x(10),
    alignItems: 'center',
    backgroundColor: color.white,
  },
  title: { ...font.baseR32, lineHeight: unit2x(23), color: color.black1, textAlign: 'center' },
  subTitle: {
    ...font.baseR30,
    lineHeight: unit2x(22),
    color: color.black1,
    textAlign: 'center',
    marginTop: unit2x(15),
  },
  main: {
    width: unit2x(240),
    height: unit2x(44),
    marginTop: unit2x(25),
    borderRadius: unit2x(22),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f917f9',
  },
  mainText: { ...font.baseB30, lineHeight: unit2x(20), color: color.white },
  text: {
    width: '100%',
    height: unit2x(40),
    marginTop: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  textLabel: { ...font.baseR30, lineHeight: unit2x(20), color: color.gray3 },
  cover: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  close: { position: 'absolute', top: unit2x(20), right: unit2x(20) },
  closeIcon: { width: unit2x(24), height: unit2x(24) },
});
