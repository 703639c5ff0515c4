/*
 * Builds the title bars of the screens from three shared pieces: Back, Title and barStyle. Most
 * variants fill the slots of HeaderBar, which handles the status bar and centres the title, while
 * HeaderWithoutSafeArea draws a plain row. The caller hands in the navigation. A press on the back
 * icon passes the tap check in BackIcon first, and then runs the caller's handler or, without one,
 * goBack.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/store/texts';
import { bg, c, color, font, getHitslop, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { Blank } from '../Layout';
import { BackIcon, HeaderIcon } from './buttons';
import { HeaderBar } from './HeaderBar';

interface HeaderProps {
  /**
   * Just goBack is needed, so any object that has it will do.
   */
  navigation: { goBack: () => void };
  showHeaderBottom?: boolean;
}

/**
 * Widens the touch area of the back icon and of the icons in NavigationTitleCenter.
 */
const hitSlop = getHitslop(10, 10, 10, 10);

interface BackProps extends Pick<HeaderProps, 'navigation'> {
  /**
   * Runs instead of goBack, not before it.
   */
  onPress?: () => void;
  source?: PackagedImage;
}

const Back = ({ navigation, onPress, source = images.ic_24_back }: BackProps) => (
  <BackIcon source={source} hitSlop={hitSlop} onPress={onPress ?? (() => navigation.goBack())} />
);

/**
 * An empty text gets no heading role, so that a screen reader is not led to a heading without
 * words.
 */
const Title = ({ text, textColor = c.gray_800 }: { text: string; textColor?: { color: string } }) => (
  <Text role={text ? 'heading' : undefined} numberOfLines={1} style={[styles.title, textColor]}>
    {text}
  </Text>
);

/**
 * Gives an array with false in it when there is no line. React Native skips the false and flattens
 * nested arrays, so callers can put it first in a list and override it with later entries.
 */
const barStyle = (showHeaderBottom: boolean) => [styles.bar, showHeaderBottom && styles.bottomLine];

/** The title is a translation key here, and a finished text in all the others. */
export const NavigationTitleCenterWithTextButton = ({
  navigation,
  title,
  showHeaderBottom = true,
  rightButton = null,
}: HeaderProps & { title: string; rightButton?: ReactNode }) => (
  <HeaderBar
    containerStyle={barStyle(showHeaderBottom)}
    leftComponent={<Back navigation={navigation} />}
    centerComponent={<Title text={t(title)} />}
    rightComponent={rightButton}
  />
);

interface WithButtonsProps extends HeaderProps {
  title: string;
  /**
   * An entry that renders nothing still takes its gap, so leave a button out instead of passing
   * null.
   */
  buttons?: readonly ReactNode[];
  hideBackButton?: boolean;
  onClickBackButton?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The gap between neighbours, already scaled. */
  buttonSeparator?: number;
}

/**
 * Gaps stand between buttons, not around them: three buttons get two gaps. Keys are positions, so
 * the buttons need none of their own, but a state inside a button stays with its place if the
 * order changes.
 */
export const NavigationTitleCenterWithButtons = ({
  navigation,
  title,
  buttons = [],
  hideBackButton = false,
  showHeaderBottom = true,
  onClickBackButton,
  containerStyle,
  buttonSeparator = unit2x(18),
}: WithButtonsProps) => (
  <HeaderBar
    containerStyle={[barStyle(showHeaderBottom), containerStyle]}
    leftComponent={!hideBackButton && <Back navigation={navigation} onPress={onClickBackButton} />}
    centerComponent={<Title text={title} />}
    rightComponent={buttons.map((button, index) => (
      <Fragment key={index}>
        {index > 0 && <Blank horizontal size={buttonSeparator} />}
        {button}
      </Fragment>
    ))}
  />
);

interface TitleCenterProps extends HeaderProps {
  title: string;
  onClickBackButton?: () => void;
  /**
   * Without the back icon the title does not move, because HeaderBar centres it apart from its
   * sides.
   */
  showLeftButton?: boolean;
  /** The left one of the two icons at the right. */
  showLeftIcon?: PackagedImage | null;
  /**
   * Null leaves the icon out, and so does omitting it.
   */
  showRightIcon?: PackagedImage | null;
  /**
   * Without a handler the icon is still drawn, and a press does nothing.
   */
  onClickLeftIcon?: () => void;
  onClickRightIcon?: () => void;
  /** What a screen reader calls the icons. */
  leftIconLabel?: string;
  /**
   * Both labels fall back to the same text, so name them when two icons are shown.
   */
  rightIconLabel?: string;
  theme?: 'light' | 'dark';
  /**
   * Seen only with showHeaderBottom, which gives the line its width.
   */
  borderBottomColor?: string;
}

/**
 * In the container style the theme's ground and the line colour must come after barStyle, which
 * sets a white ground and a grey line of its own. The gap between the icons stays even if one is
 * missing, so a lone left icon stands further from the edge. With both icons the right side takes
 * 24 + 15 + 24 = 63 unscaled units, and HeaderBar then keeps the title 83 away from the padding
 * edge on both sides.
 */
export function NavigationTitleCenter({
  navigation,
  title,
  onClickBackButton,
  showLeftButton = true,
  showHeaderBottom = true,
  showLeftIcon = null,
  showRightIcon = null,
  onClickLeftIcon,
  onClickRightIcon,
  leftIconLabel = t('header/more'),
  rightIconLabel = t('header/more'),
  theme = 'light',
  borderBottomColor = color.gray_50,
}: TitleCenterProps) {
  const isLight = theme === 'light';
  const back = isLight ? images.ic_24_back : images.ic_24_back_dark;
  return (
    <HeaderBar
      containerStyle={[barStyle(showHeaderBottom), isLight ? bg.white : bg.gray_850, { borderBottomColor }]}
      barStyle={isLight ? 'dark-content' : 'light-content'}
      leftComponent={
        showLeftButton && <Back navigation={navigation} source={back} onPress={onClickBackButton} />
      }
      centerComponent={<Title text={title} textColor={isLight ? c.defaultFontColor : c.white} />}
      rightComponent={
        <>
          {showLeftIcon !== null && (
            <HeaderIcon
              source={showLeftIcon}
              label={leftIconLabel}
              hitSlop={hitSlop}
              onPress={onClickLeftIcon}
            />
          )}
          <Blank horizontal size={unit2x(15)} />
          {showRightIcon !== null && (
            <HeaderIcon
              source={showRightIcon}
              label={rightIconLabel}
              hitSlop={hitSlop}
              onPress={onClickRightIcon}
            />
          )}
        </>
      }
    />
  );
}

/**
 * Here every button has a gap before it, the first one too, so two buttons take two gaps.
 */
export const NavigationEmptyTitleHeader = ({
  navigation,
  onClickBackButton,
  showHeaderBottom = true,
  buttons = [],
}: HeaderProps & { onClickBackButton?: () => void; buttons?: readonly ReactNode[] }) => (
  <HeaderBar
    containerStyle={barStyle(showHeaderBottom)}
    leftComponent={<Back navigation={navigation} onPress={onClickBackButton} />}
    rightComponent={buttons.map((button, index) => (
      <Fragment key={index}>
        <Blank horizontal size={unit2x(15)} />
        {button}
      </Fragment>
    ))}
  />
);

/** For screens that keep clear of the status bar by themselves. */
export const HeaderWithoutSafeArea = ({
  navigation,
  onClickLeftIcon,
  title,
  showHeaderBottom = true,
}: HeaderProps & { title: string; onClickLeftIcon?: () => void }) => (
  <View style={[styles.row, showHeaderBottom && styles.bottomLine]}>
    <Title text={title} />
    <View style={styles.rowBack}>
      <Back navigation={navigation} onPress={onClickLeftIcon} />
    </View>
  </View>
);

/**
 * The row's padding of 48 on both sides keeps a long title off the back icon, which ends at 14 +
 * 24 = 38. The title's lineHeight follows the font spread so that it wins over one set there.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: '#fff', paddingHorizontal: unit2x(12) },
  bottomLine: { borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  row: {
    height: unit2x(44),
    paddingHorizontal: unit2x(48),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  rowBack: { position: 'absolute', left: unit2x(14) },
  title: { ...font.baseB32, lineHeight: unit2x(20) },
});
