/*
 * Draws the form with which a member applies to run a channel. The values and rules live in
 * useApplication: each editable field shows a value from form and hands its edit back through
 * change as a partial object. The creator from the route supplies the fixed channel name and goes
 * to the hook for the request. The submit bar comes up once the hook finds the form complete, and
 * its press asks for confirmation before anything is sent.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { BasicInput, BasicInputWithLabel, CheckBox } from '@/components/Form';
import { DomainPicker } from '@/components/Form/DomainPicker';
import { HeaderIcon } from '@/components/Header';
import { KeyboardBar } from '@/components/Layout';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { settings } from '@/config/settings';
import { t } from '@/store/texts';
import { emailList, typedPhone } from '@/store/utils/text';
import { color, font, isIPhoneX, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { TYPED_DOMAIN, useApplication } from './useApplication';

export default function CreatorManage({ route: { params: creator } }: ScreenProps<'CreatorManage'>) {
  const navigation = useNavigation();
  // change merges what it gets into the earlier edits, so an input passes just its own field, as
  // in { name }, and leaves the others alone. The phone is the one input whose text is altered on
  // the way: typedPhone gets the new text together with the value shown so far, and its result is
  // what is stored.
  const { form, isSending, change, showSubmitButton, submitAlert } = useApplication(creator);
  // Only the arrow beside the agreement opens the policy. The box and its text are a separate
  // press target that flips isAgreed, so reading the policy neither gives nor withdraws consent.
  const goAgreePage = () =>
    navigation.navigate('WebViewer', {
      url: `${settings.API_URL}/api/v1/bo/policy/C`,
      title: t('partner/policy'),
      isActiveBackBtn: false,
    });

  // With "handled", a tap on the checkbox or the domain picker counts even while the keyboard is
  // open; by default the first tap would only close the keyboard. The submit bar stands outside
  // the ScrollView, so it doesn't scroll away with the fields.
  return (
    <Page showHeaderBottom={false}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <View style={styles.heading}>
          <Image source={images.emo_handshake} style={styles.hands} />
          <Text role="heading" style={styles.title}>
            {t('partner/title')}
          </Text>
          <Text style={styles.subTitle}>{t('partner/subTitle', creator.name)}</Text>
        </View>
        <BasicInputWithLabel
          label={t('partner/channel')}
          value={creator.name}
          isEditalbe={false}
          customStyle={styles.fixed}
        />
        <BasicInputWithLabel
          label={t('partner/name')}
          value={form.name}
          onChange={(name) => change({ name })}
        />
        <BasicInputWithLabel
          label={t('partner/phone')}
          keyboardType="phone-pad"
          value={form.phone}
          onChange={(phone) => change({ phone: typedPhone(phone, form.phone, Infinity) })}
        />
        <EmailField form={form} change={change} />

        <View style={styles.field}>
          <Text style={styles.label}>{t('partner/desc')}</Text>
          <TextInput
            multiline
            aria-label={t('partner/desc')}
            placeholder={t('partner/descPlaceholder')}
            placeholderTextColor={color.placeholderDefaultColor}
            value={form.desc}
            style={[styles.text, styles.description]}
            onChangeText={(desc) => change({ desc })}
          />
        </View>
        <View style={styles.field}>
          <View style={styles.row}>
            <Pressable
              role="checkbox"
              aria-checked={form.isAgreed}
              style={[styles.row, layout.flex]}
              onPress={() => change({ isAgreed: !form.isAgreed })}
            >
              <CheckBox selected={form.isAgreed} />
              <Text style={styles.text}>{t('partner/agree')}</Text>
            </Pressable>
            <HeaderIcon
              source={images.ic_24_forward_gray}
              label={t('partner/policy')}
              onPress={goAgreePage}
            />
          </View>
          <Text style={styles.notice}>{t('partner/agreeNotice')}</Text>
        </View>
      </ScrollView>
      <KeyboardBar alwaysVisible>
        <RenderSubmit showSubmitButton={showSubmitButton} isSending={isSending} submitAlert={submitAlert} />
      </KeyboardBar>
    </Page>
  );
}

/**
 * Derived from the hook's result, so a field that is renamed or retyped there shows up as a type
 * error in the parts below.
 */
type Application = ReturnType<typeof useApplication>;

/**
 * The address is kept in pieces, and useApplication joins them around the "@". The second input
 * appears only for the choice TYPED_DOMAIN. Picking a listed domain afterwards hides that input
 * but leaves typedDomain in the form: the hook ignores it then, and it is back when people return
 * to typing their own.
 */
const EmailField = ({ form, change }: Pick<Application, 'form' | 'change'>) => (
  <View style={styles.field}>
    <Text style={styles.label}>{t('partner/email')}</Text>
    <View style={styles.row}>
      <View style={layout.flex}>
        <BasicInput
          aria-label={t('emailInput/id')}
          placeholder={t('emailInput/id')}
          keyboardType="email-address"
          value={form.emailId}
          customStyle={styles.emailId}
          onChange={(emailId) => change({ emailId })}
        />
      </View>
      <Text style={styles.text}>@</Text>
      <DomainPicker items={emailList()} value={form.domain} onPick={(domain) => change({ domain })} />
    </View>
    {form.domain === TYPED_DOMAIN && (
      <BasicInput
        aria-label={t('emailInput/address')}
        placeholder={t('emailInput/address')}
        keyboardType="email-address"
        value={form.typedDomain}
        onChange={(typedDomain) => change({ typedDomain })}
      />
    )}
    <Text style={styles.notice}>{t('partner/emailNotice')}</Text>
  </View>
);

/**
 * While the form is incomplete this yields false, for which React draws nothing. During sending
 * the button stays in place, dimmed and disabled, so a second confirmation can't be opened on top
 * of a running request.
 */
const RenderSubmit = ({
  showSubmitButton,
  isSending,
  submitAlert,
}: Pick<Application, 'showSubmitButton' | 'isSending' | 'submitAlert'>) =>
  showSubmitButton && (
    <View style={styles.bar}>
      <Pressable
        role="button"
        disabled={isSending}
        style={[styles.submit, isSending && styles.busy]}
        onPress={submitAlert}
      >
        <Text style={styles.submitText}>{t('partner/submitBtn')}</Text>
      </Pressable>
    </View>
  );

/**
 * The bar is 80 units high where isIPhoneX() holds and 60 elsewhere. After 10 units of padding and
 * the 40 of the button, 30 or 10 remain below it, the larger rest keeping it clear of the bottom
 * edge. The negative offset throws the shadow upwards, onto the form. textAlignVertical matters on
 * Android, where the text of a tall multiline input would otherwise start in the middle.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: unit2x(18), paddingBottom: unit2x(40), gap: unit2x(20) },
  heading: {
    alignItems: 'center',
    paddingBottom: unit2x(22),
    gap: unit2x(8),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_90,
  },
  hands: { width: unit2x(60), height: unit2x(60) },
  title: { ...font.baseB40, color: color.black3 },
  subTitle: { ...font.baseR28, ...line2x(21), color: color.gray_700, textAlign: 'center' },
  fixed: { color: color.gray_700, backgroundColor: color.gray_10 },
  field: { gap: unit2x(8) },
  label: { ...font.baseB28, ...line2x(20), color: color.gray_800 },
  row: { ...layout.flexRow, gap: unit2x(6) },
  emailId: { height: unit2x(44) },
  text: { ...font.baseR28, color: color.black3 },
  notice: { ...font.baseR24, color: color.gray_400 },
  description: {
    height: unit2x(200),
    padding: unit2x(12),
    borderWidth: 1,
    borderColor: color.gray_150,
    borderRadius: unit2x(5),
    textAlignVertical: 'top',
  },
  bar: {
    alignItems: 'flex-end',
    height: unit2x(isIPhoneX() ? 80 : 60),
    paddingTop: unit2x(10),
    paddingHorizontal: unit2x(18),
    backgroundColor: color.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  submit: {
    ...layout.center,
    width: unit2x(100),
    height: unit2x(40),
    borderRadius: unit2x(20),
    backgroundColor: color.primary_pink,
  },
  busy: { opacity: 0.5 },
  submitText: { ...font.baseB28, color: color.white },
});
