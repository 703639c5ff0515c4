/*
 * Draws the sheet in which a user types a partner ID, accepts three agreements and sends the form.
 * The ticks live here and vanish with the sheet, while the ID and the sending state live in the
 * coupon passed in. Both sides meet in one flag that enables the button and picks its colour.
 * Sending itself is left to coupon.submit.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/components/Form/CheckBox';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bg, c, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { PartnerProps } from '../PartnerPage';
import { box, PartnerIdField, sheetStyles } from '../parts';
import type { FashionSettings } from './settings';

const hitSlop = getHitslop(10, 10, 10, 10);

/**
 * Hands over the agreement's title and text as they came with the settings.
 */
const goDetailContent = (content: { mainTitle: string; content: string }) =>
  navigation.push('DetailAgreementInformation', { content });

export function RecordUserIdModal({
  settings: { musinsaModal: words },
  coupon,
}: PartnerProps<FashionSettings>) {
  // One flag per agreement, matched by index with the agreements list below. A fourth agreement
  // needs a fourth flag here, or it would never count towards completion.
  const [agreed, setAgreed] = useState([false, false, false]);
  // Worked out from the flags rather than stored, so the select-all box follows the single ones.
  // With [true, false, true] it is off, and pressing it turns all three on; pressing it again
  // turns all three off.
  const hasAgreedToAll = agreed.every(Boolean);
  // An ID made only of spaces counts as empty. While a request is under way the button stays off,
  // so a second press doesn't send the form again.
  const isComplete = hasAgreedToAll && coupon.partnerId.trim() !== '' && !coupon.isSending;
  const agreements = [
    [words.requiredSelectText1, words.firstAgreementContents],
    [words.requiredSelectText2, words.secondAgreementContents],
    [words.requiredSelectText3, words.thirdAgreementContents],
  ] as const;
  // Flips the flag at the given place and keeps the others, since comparing with false changes
  // nothing. Place 1 on [true, false, false] gives [true, true, false].
  const onPressCheckBox = (place: number) =>
    setAgreed(agreed.map((isOn, index) => isOn !== (index === place)));
  return (
    <View style={sheetStyles.sheet}>
      <Text style={sheetStyles.title}>{words.title}</Text>
      <Text style={[sheetStyles.text, sheetStyles.centred]}>{words.titleDesc}</Text>
      <PartnerIdField coupon={coupon} placeholder={words.inputPlaceHolder} />
      <Text style={[sheetStyles.title, font.baseB28]}>{words.subTitle}</Text>
      <Pressable
        role="checkbox"
        aria-checked={hasAgreedToAll}
        hitSlop={hitSlop}
        onPress={() => setAgreed(agreed.map(() => !hasAgreedToAll))}
        style={styles.line}
      >
        <CheckBox selected={hasAgreedToAll} />
        <Text style={[font.baseB28, c.gray_800]}>{words.selectAllText}</Text>
      </Pressable>
      {agreements.map(([label, content], place) => (
        <View key={place} style={styles.line}>
          <Pressable
            role="checkbox"
            aria-checked={agreed[place]}
            hitSlop={hitSlop}
            onPress={() => onPressCheckBox(place)}
            style={[styles.line, layout.flex]}
          >
            <Image
              source={agreed[place] ? images.ic_12_checkmark : images.ic_12_checkmark_gray}
              style={styles.mark}
            />
            <Text style={[font.baseR26, c.gray_700]}>{label}</Text>
          </Pressable>
          <Pressable
            role="button"
            aria-label={t('trendApply/readPolicy', content.mainTitle)}
            hitSlop={hitSlop}
            onPress={() => goDetailContent(content)}
          >
            <Image source={images.ic_12_next} style={styles.mark} />
          </Pressable>
        </View>
      ))}
      <Pressable
        role="button"
        disabled={!isComplete}
        aria-busy={coupon.isSending}
        onPress={coupon.submit}
        style={[sheetStyles.button, isComplete ? bg.black3 : bg.gray_150]}
      >
        <Text style={[font.baseB30, c.white]}>{words.completeButtonText}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...layout.flexRow, gap: unit2x(8) },
  mark: { ...box(12, 12), margin: unit2x(4) },
});
