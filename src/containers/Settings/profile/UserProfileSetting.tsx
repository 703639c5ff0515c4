/*
 * Lays out the nickname, introduction and social id fields of the profile form. It keeps no state:
 * values and setters come from `useProfileEditor`, and each edit goes straight back there. Checks
 * on content happen at save time; here only the lengths are held while typing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CommonError } from '@/components/Loading';
import { UserFieldTitle } from '@/entities/person/fields';
import { INTRO_MAX_LENGTH, NICKNAME_MAX_LENGTH } from '@/entities/person/profile';
import { t } from '@/store/texts';
import { bg, color, font, layout, unit2x } from '@/theme';
import { Counter, Field, form } from '../parts/form';
import { limited } from '../rules';
import { SnsField } from './SnsField';
import type { ProfileFormFields } from './useProfileEditor';
import { USER_SNS_INFO } from './useSNSAccount';

/**
 * The two texts are limited in different ways. The nickname goes through `limited`, which needs
 * the present value to tell growing from shrinking, so a stored name above the limit can still be
 * shortened step by step. The introduction relies on the input's own `maxLength`. A partner sees
 * the nickname read-only on grey. When the stored ids could not be read, a retry replaces all
 * social fields, because empty inputs would look as if no ids were stored. Instagram shows '@'
 * instead of its `defaultUri`; TikTok, for example, shows 'tiktok.com/@'.
 */
export const UserProfileSetting = ({
  nickname,
  setNickname,
  intro,
  setIntro,
  sns,
  isNotPartner,
}: ProfileFormFields & { isNotPartner: boolean }) => (
  <View style={styles.form}>
    <View style={styles.block}>
      <UserFieldTitle title="profileNick" />
      <View style={form.middle}>
        <Field
          aria-label={t('profileNick')}
          placeholder={t('nicknamePlaceHolder')}
          readOnly={!isNotPartner}
          style={!isNotPartner && bg.gray_10}
          value={nickname}
          onChangeText={limited(NICKNAME_MAX_LENGTH, nickname, setNickname)}
        />
        <Counter text={nickname} limit={NICKNAME_MAX_LENGTH} style={form.inside} />
      </View>
      <Text style={form.hint}>{t('nickNotice2')}</Text>
    </View>
    <View style={styles.block}>
      <UserFieldTitle title="editProfile/intro" />
      <Field
        multiline
        aria-label={t('editProfile/intro')}
        placeholder={t('editProfile/intro/placeHolder')}
        maxLength={INTRO_MAX_LENGTH}
        value={intro}
        onChangeText={setIntro}
      />
      <Counter text={intro} limit={INTRO_MAX_LENGTH} style={[form.inside, styles.corner]} />
    </View>
    <View style={styles.block}>
      <UserFieldTitle title="editProfile/snsAccount" />
      {sns.retry ? (
        <CommonError isShort error="badRequest" onRetry={sns.retry} />
      ) : (
        USER_SNS_INFO.map(({ snsName, defaultUri }) => (
          <View key={snsName} style={form.row}>
            <Text style={styles.service}>{t(snsName)}</Text>
            <SnsField
              snsName={snsName}
              prefix={snsName === 'instagram' ? '@' : defaultUri}
              sns={sns}
              style={layout.flex}
            />
          </View>
        ))
      )}
    </View>
  </View>
);

/**
 * `corner` sets only the counter's bottom offset, for the multiline field; the nickname counter is
 * placed by `form.middle` and `form.inside` alone.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: unit2x(12), paddingVertical: unit2x(20), rowGap: unit2x(20) },
  block: { rowGap: unit2x(8) },
  corner: { bottom: unit2x(8) },
  service: { ...font.baseR26, width: unit2x(80), color: color.gray_800 },
});
