/*
 * Supplies the frame and the messages that the dark review pages share. DarkPage puts a header
 * over its children, and the two notices fill the space that remains, one with an optional button
 * and the other with a retry. None of them keeps state; what a press does is up to the caller.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { NavigationTitleCenter } from '@/components/Header';
import { Announced } from '@/components/Layout';
import { RetryButton } from '@/components/Loading';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** A dark page with its way back, and a menu where it has one. */
export const DarkPage = ({
  title,
  onClickRightButton,
  children,
}: {
  title: string;
  /**
   * Decides on the menu icon as well as its action: without a handler the icon is undefined too.
   */
  onClickRightButton?: () => void;
  children: ReactNode;
}) => (
  <View style={styles.page}>
    <NavigationTitleCenter
      navigation={useNavigation()}
      theme="dark"
      title={title}
      borderBottomColor={color.gray_900}
      showRightIcon={onClickRightButton && images.ic_24_etc_white}
      rightIconLabel={t('review/menu')}
      onClickRightIcon={onClickRightButton}
    />
    {children}
  </View>
);

/** A word in the middle of a dark page, and what can be done about it. */
export const DarkNotice = ({
  text,
  button,
  onPress,
}: {
  text: string;
  /**
   * The button appears whenever this is given, even without onPress; a press then does nothing.
   */
  button?: string;
  onPress?: () => void;
}) => (
  <View style={styles.middle}>
    <Text style={styles.text}>{text}</Text>
    {button !== undefined && (
      <Pressable role="button" onPress={() => onPress?.()} style={styles.button}>
        <Text style={styles.text}>{button}</Text>
      </Pressable>
    )}
  </View>
);

/** Under or over what did load. */
export const ReviewsFailed = ({ onRetry }: { onRetry: () => void }) => (
  <Announced role="alert" style={styles.middle}>
    <Text style={styles.text}>{t('review/load/failed')}</Text>
    <RetryButton onPress={onRetry} isDark />
  </Announced>
);

/**
 * `middle` grows into the free height to centre its content, and its vertical padding keeps the
 * notice apart from its surroundings where no height is left over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.gray_850 },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(20),
    paddingVertical: unit2x(80),
  },
  text: { ...font.baseR28, ...line2x(21), color: color.white, textAlign: 'center' },
  button: {
    width: unit2x(130),
    height: unit2x(36),
    justifyContent: 'center',
    borderRadius: unit2x(18),
    backgroundColor: color.gray_700,
  },
});
