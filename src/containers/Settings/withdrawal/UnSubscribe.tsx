import { useRef, useState } from 'react';
import { Image, KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useKeyboardShow } from '@/components/Layout';
import { LoadingSpinner } from '@/components/Loading';
import { Page } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import { IsIOS } from '@/config/environment';
import { HeaderAction } from '@/entities/person/editors/EditPageHeader';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Field } from '../parts/form';
import { useSaving } from '../parts/saving';
import { isActiveButton, OWN_WORDS, reasons, type Reason } from '../rules';
import { withdraw } from './withdraw';

export default function UnSubscribe() {
  const nickname = useAppSelector(({ auth }) => auth.nickname ?? '');
  const [reason, setReason] = useState<Reason>();
  const [note, setNote] = useState('');
  const [isShowPopUp, setShowPopUp] = useState(false);
  const list = useRef<ScrollView>(null);
  const { isSaving, saving } = useSaving();
  useKeyboardShow(() => list.current?.scrollToEnd(), true);

  const onClosePopUp = () => setShowPopUp(false);
  const onSubmit = saving(async () => {
    onClosePopUp();
    if (reason) await withdraw(note, reason);
  });

  function choose(chosen: Reason) {
    if (chosen !== OWN_WORDS) setNote('');
    setReason(chosen);
  }

  return (
    <Page
      title={t('withdrawal/detail/title')}
      buttons={[
        <HeaderAction
          key="submit"
          label={t('unsubscribe/submit')}
          isActive={isActiveButton(reason, note)}
          onPress={() => setShowPopUp(true)}
        />,
      ]}
    >
      <KeyboardAvoidingView behavior={IsIOS ? 'padding' : 'height'} style={layout.flex}>
        <ScrollView ref={list} showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          <Text role="heading" style={styles.title}>
            {t('unsubscribe/list/title')}
          </Text>
          {reasons.map((type) => (
            <CheckListItem key={type} type={type} isClick={type === reason} onPress={() => choose(type)} />
          ))}
          <Field
            multiline
            placeholder={t('unsubscribe/input/placeholder')}
            readOnly={reason !== OWN_WORDS}
            value={note}
            onChangeText={setNote}
            style={styles.note}
          />
        </ScrollView>
      </KeyboardAvoidingView>
      {isShowPopUp && (
        <CommonCustomPopUp
          mainTitle="unsubscribe/check/title"
          mainTitleStyle={font.baseB36}
          subTitle={t('unsubscribe/check/mainDesc', nickname)}
          isSubTitleKey={false}
          colorButtonText="unsubscribe/check/progressBtn"
          colorButtonStyle={styles.confirm}
          onClickColorButton={onSubmit}
          bottomButtonText="unsubscribe/check/cancelBtn"
          onClickTextButton={onClosePopUp}
          onDismiss={onClosePopUp}
        />
      )}
      {isSaving && <LoadingSpinner customStyle={styles.cover} />}
    </Page>
  );
}

const CheckListItem = ({
  type,
  isClick,
  onPress,
}: {
  type: Reason;
  isClick: boolean;
  onPress: () => void;
}) => (
  <Pressable role="radio" aria-checked={isClick} onPress={onPress} style={styles.row}>
    <Image source={isClick ? images.check_20_chk_20_on : images.icon_checkbox_default} style={styles.mark} />
    <Text style={styles.label}>{t(`unsubscribe/list/${type}`)}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: unit2x(18), paddingTop: unit2x(20), paddingBottom: unit2x(20) + bottomSpace },
  title: { ...font.baseB36, marginBottom: unit2x(10), color: color.black3 },
  row: {
    ...layout.flexRow,
    paddingVertical: unit2x(20),
    columnGap: unit2x(8.5),
    borderBottomWidth: 1,
    borderColor: color.gray_50,
  },
  mark: { width: unit2x(20), height: unit2x(20) },
  label: { ...font.baseR30, color: color.black3 },
  note: { height: unit2x(120), marginTop: unit2x(20) },
  confirm: { width: '100%', height: unit2x(56), borderRadius: unit2x(28) },
  cover: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
