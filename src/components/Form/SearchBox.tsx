import type { Ref } from 'react';
import {
  Image,
  Keyboard,
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface SearchBoxProps extends Omit<TextInputProps, 'style' | 'onSubmitEditing'> {
  ref?: Ref<TextInput>;
  /** Gets the whole text. On a busy phone the search key can overtake the last change of `value`. */
  onSubmitEditing?: (text: string) => void;
  showIcon?: boolean;
  /** With it, a text has a button that clears it. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The grey field of every search. */
export const SearchBox = ({ showIcon = true, onClear, onSubmitEditing, style, ...input }: SearchBoxProps) => (
  <View style={[styles.box, style]}>
    {showIcon && <Image source={images.icon_ic_20_search} style={styles.icon} />}
    <TextInput
      role="searchbox"
      aria-label={input.placeholder}
      returnKeyType="search"
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={color.gray1}
      style={styles.input}
      {...input}
      // By itself a browser's field lets go later, when somebody may be typing the next word.
      blurOnSubmit={false}
      onSubmitEditing={(event) => {
        onSubmitEditing?.(event.nativeEvent.text);
        Keyboard.dismiss();
      }}
    />
    {onClear && !!input.value && (
      <Pressable
        role="button"
        aria-label={t('input/clear')}
        hitSlop={getHitslop(10, 10, 10, 10)}
        onPress={onClear}
      >
        <Image source={images.icon_tag_close} style={styles.clear} />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(6),
    height: unit2x(40),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_10,
  },
  icon: { width: unit2x(20), height: unit2x(20) },
  input: {
    ...font.baseR28,
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    color: color.black3,
  },
  clear: { width: unit2x(12), height: unit2x(12) },
});
