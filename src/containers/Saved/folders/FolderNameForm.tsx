/*
 * Draws the name field that creating and renaming a folder share, and leaves the sending to its
 * caller. The header button and the keyboard's submit key both end in `save`, which calls
 * `updateFolderName` and closes the screen once that gives true. A refused name stays in the
 * field, ready to be changed or sent again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { EditPageHeader } from '@/entities/person/editors/EditPageHeader';
import { useBusy } from '@/store/hooks/useBusy';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bd, color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Measured with `length`, which counts UTF-16 units, so an emoji uses up at least two of the ten.
 */
const LONGEST = 10;

interface FolderNameFormProps {
  /** A translation key. */
  title: string;
  /** Only a folder that exists has one. */
  initialName?: string;
  /** Tells whether the server took the name; then the form closes. */
  updateFolderName: (name: string) => Promise<boolean>;
}

export function FolderNameForm({ title, initialName, updateFolderName }: FolderNameFormProps) {
  const navigation = useNavigation();
  const screen = useScreen();
  const [name, setName] = useState(initialName ?? '');
  const [isBusy, whileBusy] = useBusy();
  // For a new folder `initialName` is undefined, so a name that is not empty is enough; for a
  // rename it must also differ from the old one.
  const canSave = name !== '' && name !== initialName;
  useLeaveGuard(canSave, { isSending: isBusy });

  const onResetText = () => setName('');

  // The header button passes nothing and saves the state, while the keyboard passes the text it
  // holds itself.
  function save(text = name) {
    // The same rule as `canSave`, needed again because the submit key does not go through the
    // header button.
    if (text === '' || text === initialName) return;
    whileBusy(async () => {
      // The order matters: `finish` is not asked before the name was taken, and the screen goes
      // back only if both agree.
      if ((await updateFolderName(text)) && (await screen.finish())) screen.goBack();
    });
  }

  // The pink border marks an existing folder whose name was emptied. A new folder starts out
  // empty, so it gets no such mark.
  return (
    <View style={layout.safeArea}>
      <EditPageHeader
        navigation={navigation}
        title={title}
        showButton
        editable={canSave}
        onClick={() => save()}
      />
      <View style={[styles.field, initialName !== undefined && !name && bd.primary_pink]}>
        <TextInput
          aria-label={t('folder/name')}
          placeholder={t('folder/name')}
          placeholderTextColor={color.placeholderDefaultColor}
          autoFocus
          value={name}
          // A paste that is too long is refused, not cut.
          onChangeText={(text) => text.length <= LONGEST && setName(text)}
          // On a busy phone the key can overtake the last change of the name.
          onSubmitEditing={({ nativeEvent: { text } }) => save(text.length <= LONGEST ? text : name)}
          style={styles.input}
        />
        {name !== '' && (
          <Pressable
            role="button"
            aria-label={t('input/clear')}
            hitSlop={getHitslop(15, 20, 15, 20)}
            onPress={onResetText}
          >
            <Image source={images.ic_12_delete} style={styles.clear} />
          </Pressable>
        )}
      </View>
      <Text style={styles.counter}>
        {name.length}/{LONGEST}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    ...layout.flexRow,
    height: unit2x(44),
    marginTop: unit2x(21),
    marginHorizontal: unit2x(12),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  input: {
    ...font.baseR28,
    flex: 1,
    height: '100%',
    padding: 0,
    color: color.gray_800,
  },
  clear: { width: unit2x(8), height: unit2x(8) },
  counter: {
    ...font.numberR24,
    margin: unit2x(12),
    marginTop: unit2x(8),
    textAlign: 'right',
    color: color.gray_400,
  },
});
