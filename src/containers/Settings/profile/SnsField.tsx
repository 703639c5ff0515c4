/*
 * Draws one social id input behind a fixed prefix, in a box that acts as a single touch target.
 * The value and its changes go through the shared `sns` form, keyed by `snsName`, so the field
 * keeps no text of its own.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type StyleProp, type TextInput, type ViewStyle } from 'react-native';
import { TouchArea } from '@/components/Layout';
import type { SnsService } from '@/entities/profile/card/sns';
import { t } from '@/store/texts';
import { color, font, layout } from '@/theme';
import { Field, form } from '../parts/form';
import type { SnsForm } from './useSNSAccount';

interface SnsFieldProps {
  snsName: SnsService;
  prefix: string;
  sns: SnsForm;
  style?: StyleProp<ViewStyle>;
}

export function SnsField({ snsName, prefix, sns, style }: SnsFieldProps) {
  // Lets a press on the prefix or the box focus the input. The ref is null until the input is
  // mounted, hence the optional call.
  const input = useRef<TextInput>(null);
  return (
    <TouchArea onPress={() => input.current?.focus()} style={[form.box, layout.flexRow, style]}>
      <Text style={styles.prefix}>{prefix}</Text>
      <Field
        ref={input}
        aria-label={t(snsName)}
        placeholder={` ${t('editProfile/snsAccountPlaceHolder')}`}
        value={sns.userSNSId[snsName]}
        onChangeText={(text) => sns.handleChangeUserSNS(snsName, text)}
        style={styles.input}
      />
    </TouchArea>
  );
}

/**
 * The input takes the width the prefix leaves, and has no side padding or border, so the id reads
 * as a continuation of the prefix.
 */
const styles = StyleSheet.create({
  prefix: { ...font.baseR28, color: color.gray_800 },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 0, borderWidth: 0 },
});
