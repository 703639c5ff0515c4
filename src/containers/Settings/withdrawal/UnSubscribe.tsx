/*
 * Lets a person pick a reason for leaving, add a note and confirm the withdrawal. The header
 * button only opens the popup; the request starts from the popup's coloured button. Reason and
 * note are held by the screen and edited in the list, and `isActiveButton` decides from both
 * whether the popup can be opened.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import { Page } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import { HeaderAction } from '@/entities/person/editors/EditPageHeader';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { font, unit2x } from '@/theme';
import { useSaving } from '../parts/saving';
import { isActiveButton, type Reason } from '../rules';
import { UnSubscribeList } from './UnSubscribeList';
import { withdraw } from './withdraw';

/**
 * The subtitle is already translated because it contains the nickname, so `isSubTitleKey` is
 * false; the other texts are passed as keys. Cancelling and dismissing do the same thing: they
 * close the popup and keep reason and note.
 */
function PopUp({ onClosePopUp, onSubmit }: { onClosePopUp: () => void; onSubmit: () => void }) {
  const nickname = useAppSelector(({ auth }) => auth.nickname ?? '');
  return (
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
  );
}

export default function UnSubscribe() {
  const [isClickType, setIsClickType] = useState<Reason>();
  const [note, setNote] = useState('');
  const [isShowPopUp, setShowPopUp] = useState(false);
  // Only a written note counts as unsaved input; a picked reason alone does not.
  const { isSaving, saving } = useSaving(note !== '');

  const onClosePopUp = () => setShowPopUp(false);
  // The popup closes before the request starts, which leaves the spinner in view while it runs.
  // The check on the reason also narrows its type: without one, nothing is sent.
  const onSubmit = saving(async () => {
    onClosePopUp();
    if (isClickType) await withdraw(note, isClickType);
  });

  return (
    <Page
      title={t('withdrawal/detail/title')}
      buttons={[
        <HeaderAction
          key="submit"
          label={t('unsubscribe/submit')}
          isActive={isActiveButton(isClickType, note)}
          onPress={() => setShowPopUp(true)}
        />,
      ]}
    >
      <UnSubscribeList
        isClickType={isClickType}
        setIsClickType={setIsClickType}
        note={note}
        setNote={setNote}
      />
      {isShowPopUp && <PopUp onClosePopUp={onClosePopUp} onSubmit={onSubmit} />}
      {isSaving && <LoadingSpinner customStyle={styles.cover} />}
    </Page>
  );
}

/**
 * `cover` stretches the spinner over the whole parent with a half-transparent black. The button's
 * radius of 28 is half its height, giving round ends.
 */
const styles = StyleSheet.create({
  confirm: { width: '100%', height: unit2x(56), borderRadius: unit2x(28) },
  cover: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
