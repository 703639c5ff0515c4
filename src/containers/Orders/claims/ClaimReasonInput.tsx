import { Image, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { DisabledTextInput } from '@/components/Form';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Block } from '../blocks';
import { MAX_REASON_LENGTH } from './request';
import type { ClaimForm } from './useClaimForm';

interface ClaimReasonInputProps {
  form: ClaimForm;
  /** Without it the reason is given, not chosen. */
  onClickReasonActionSheet?: () => void;
  onFocus: () => void;
}

const titles = { cancel: 'reason/claimType/cancel', refund: 'reason/claimType/refund' };

export function ClaimReasonInput({ form, onClickReasonActionSheet, onFocus }: ClaimReasonInputProps) {
  const { reason, detail } = form.draft;
  const isChosen = onClickReasonActionSheet !== undefined;
  const responsible = reason?.responsibleObjectType;
  return (
    <Block titleKey={titles[form.claimType]}>
      <View style={styles.close}>
        <Pressable role="button" disabled={!isChosen} onPress={onClickReasonActionSheet}>
          <DisabledTextInput
            label={reason?.label ?? t('select/reason/cancel')}
            labelStyle={[font.baseM28, !reason && c.gray_400]}
            showIcon={isChosen}
          />
        </Pressable>
        {isChosen && !!responsible && responsible !== 'SELLER' && (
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
          maxLength={MAX_REASON_LENGTH}
          value={detail}
          onChangeText={form.handleChangeDetailReason}
          onFocus={onFocus}
          style={styles.input}
        />
        <Text style={[styles.small, styles.counter]}>{`${detail.length}/${MAX_REASON_LENGTH}`}</Text>
      </View>
    </Block>
  );
}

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
