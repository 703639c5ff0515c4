/*
 * Shows the reason part of a claim: a field for the kind of reason, and a free text box with a
 * length counter below. It holds no state; both values come from the parent, and typed text goes
 * out through onChangeReasonDetailText and must return as reasonDetailText to stay in the box.
 * Pressing the reason field only calls the parent's handler.
 */
import { Image, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { DisabledTextInput } from '@/components/Form';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Block } from '../blocks';

interface ClaimReasonInputProps {
  titleKey: string;
  /**
   * While undefined, a prompt to choose a reason stands in its place, in grey.
   */
  reasonTypeText?: string;
  /** Who answers for this reason. */
  reasonType?: string | null;
  reasonDetailText: string;
  /**
   * Limits the typing and is the right-hand number of the counter: 12 characters with a limit of
   * 200 read 12/200.
   */
  maxLength: number;
  /**
   * False hides both the icon of the reason field and the notice. When true, the notice still
   * needs a reasonType that is neither empty nor 'SELLER'.
   */
  showClaimReasonDesc?: boolean;
  onChangeReasonDetailText: (text: string) => void;
  /**
   * Left out, the reason field can't be pressed.
   */
  onClickReasonActionSheet?: () => void;
  onFocus: () => void;
}

export const ClaimReasonInput = ({
  titleKey,
  reasonTypeText,
  reasonType,
  reasonDetailText,
  maxLength,
  showClaimReasonDesc = true,
  onChangeReasonDetailText,
  onClickReasonActionSheet,
  onFocus,
}: ClaimReasonInputProps) => (
  <Block titleKey={titleKey}>
    <View style={styles.close}>
      <Pressable role="button" disabled={!onClickReasonActionSheet} onPress={onClickReasonActionSheet}>
        <DisabledTextInput
          label={reasonTypeText ?? t('select/reason/cancel')}
          labelStyle={[font.baseM28, !reasonTypeText && c.gray_400]}
          showIcon={showClaimReasonDesc}
        />
      </Pressable>
      {showClaimReasonDesc && !!reasonType && reasonType !== 'SELLER' && (
        <View style={styles.notice}>
          <Image source={images.ic_24_info_black} style={styles.icon} />
          <Text style={[styles.small, layout.flex]}>{t('claimType/seller/notice')}</Text>
        </View>
      )}
    </View>
    <View style={styles.close}>
      <TextInput
        multiline
        aria-label={t('detailNote')}
        placeholder={t('placeHolder/reason')}
        placeholderTextColor={color.gray_400}
        maxLength={maxLength}
        value={reasonDetailText}
        onChangeText={onChangeReasonDetailText}
        onFocus={onFocus}
        style={styles.input}
      />
      <Text style={[styles.small, styles.counter]}>{`${reasonDetailText.length}/${maxLength}`}</Text>
    </View>
  </Block>
);

const styles = StyleSheet.create({
  close: { rowGap: unit2x(5) },
  notice: { ...layout.flexRow, columnGap: unit2x(4) },
  icon: { width: unit2x(22), height: unit2x(22) },
  small: { ...font.baseR24, color: color.gray_400 },
  counter: { textAlign: 'right' },
  input: {
    ...font.baseR28,
    minHeight: unit2x(104),
    padding: unit2x(12),
    borderWidth: 1,
    borderRadius: unit2x(5),
    borderColor: color.gray_150,
    textAlignVertical: 'top',
    color: color.gray_800,
  },
});
