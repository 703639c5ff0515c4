/*
 * Draws the search bar: a back button beside a text box whose text belongs to the parent. Typed
 * text is stripped of leading spaces and handed up, and comes back as searchText. The trigger
 * number serves as the React key of the inner input, so a change of it mounts a fresh box with
 * autofocus instead of refocusing the old one.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { SearchBox } from '@/components/Form';
import { BackButton } from '@/components/Header';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

const INPUT_HEIGHT = unit2x(44);
const MAX_LENGTH = 30;

interface FieldProps {
  searchText: string;
  hideKeyboard: boolean;
  onSubmit: (text: string) => void;
  onFocus: () => void;
}

interface SearchInputProps extends FieldProps {
  /** Another number makes the input anew. */
  forceShowKeyboardTrigger: number;
  onChangeInput: (text: string) => void;
  onDelete: () => void;
}

export const SearchInput = ({
  forceShowKeyboardTrigger,
  onChangeInput,
  onDelete,
  ...field
}: SearchInputProps) => (
  <View style={styles.bar}>
    <BackButton source={images.ic_24_back} />
    <SearchTextInput
      key={forceShowKeyboardTrigger}
      {...field}
      onChangeSearchText={onChangeInput}
      onDeleteText={onDelete}
    />
  </View>
);

interface SearchTextInputProps extends FieldProps {
  onChangeSearchText: (text: string) => void;
  onDeleteText: () => void;
}

function SearchTextInput({
  searchText,
  hideKeyboard,
  onChangeSearchText,
  onSubmit,
  onFocus,
  onDeleteText,
}: SearchTextInputProps) {
  const input = useRef<TextInput>(null);
  // Pairs the last typed text with the limit in force then. A linked text of 45 letters differs
  // from the stored '' and sets the limit to 45; deleting one letter stores 44 letters with 45, so
  // the limit holds. Once searchText comes from elsewhere, the limit is worked out again.
  const [typed, setTyped] = useState({ text: '', longest: MAX_LENGTH });
  // A link may bring a longer text than one can type. It stays whole while it is edited: Android cuts what doesn't fit.
  const longest = searchText === typed.text ? typed.longest : Math.max(MAX_LENGTH, searchText.length);
  useEffect(() => {
    if (hideKeyboard) input.current?.blur();
  }, [hideKeyboard]);

  return (
    <SearchBox
      ref={input}
      autoFocus={!hideKeyboard}
      showIcon={false}
      value={searchText}
      maxLength={longest}
      placeholder={t('search/input/placeholder')}
      onChangeText={(text) => {
        // Must store exactly the string that goes up, since the next render compares the two to
        // keep the limit.
        setTyped({ text: text.trimStart(), longest });
        onChangeSearchText(text.trimStart());
      }}
      onSubmitEditing={(text) => onSubmit(text.trimStart())}
      onFocus={onFocus}
      onClear={onDeleteText}
      style={styles.input}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(7),
    height: INPUT_HEIGHT,
    marginVertical: unit2x(5),
    paddingLeft: unit2x(12),
  },
  input: { width: unit2x(302), height: unit2x(38) },
});
