/*
 * Lays out a form's header on HeaderBar: the way back, a title and a send button. It keeps no
 * state. The form passes in whether it is ready or busy and does its own checks when onSubmit
 * arrives.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ActivitySpinner } from '../Loading';
import { BackButton } from './buttons';
import { HeaderBar } from './HeaderBar';

interface QuestionHeaderProps {
  /**
   * Shown as given, without a translation lookup.
   */
  title?: string;
  /** Colours the button. It can be pressed either way: forms say what they miss. */
  isActive?: boolean;
  /** A spinner stands in the button's place. */
  isBusy?: boolean;
  /**
   * Called without the press event, and not while isBusy, because the button is disabled then. It
   * does arrive while isActive is false, so the form must check its input itself.
   */
  onSubmit: () => void;
}

/** The header of the forms that write to the operators. */
export const QuestionHeader = ({
  title = '문의 하기',
  isActive = false,
  isBusy = false,
  onSubmit,
}: QuestionHeaderProps) => (
  <View style={styles.strip}>
    <HeaderBar
      containerStyle={styles.bar}
      leftComponent={<BackButton source={images.icon_fan_back} />}
      centerComponent={
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      }
      rightComponent={
        <Pressable
          role="button"
          aria-label={t('send')}
          aria-busy={isBusy}
          disabled={isBusy}
          hitSlop={layout.largeHitSlop}
          onPress={() => onSubmit()}
        >
          {isBusy ? (
            <ActivitySpinner color={color.gray3} />
          ) : (
            <Text style={[font.baseB30, isActive ? c.blue1 : c.gray3]}>{t('send')}</Text>
          )}
        </Pressable>
      }
    />
  </View>
);

/**
 * HeaderBar has a fixed height, so the space and the line below it sit on the strip around it.
 */
const styles = StyleSheet.create({
  strip: {
    paddingBottom: unit2x(10),
    borderBottomWidth: 1,
    borderBottomColor: '#eee',
    backgroundColor: color.white,
  },
  bar: { paddingHorizontal: unit2x(15) },
  title: { ...font.baseB32, color: color.black3 },
});
