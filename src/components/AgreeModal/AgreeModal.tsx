/*
 * Shows the consent panel in a modal, saves the choice and closes after the person has read a
 * notice about it. The choice and the error live in this component rather than in the panel, so
 * they survive while `isShown` is false and a page of terms lies above. Confirming goes through
 * validNSave, which either asks for the missing consents or runs onSave.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { saveAgree } from '@/api/rest';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import navigation from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { unit2x } from '@/theme';
import { PressGuard } from '../Layout';
import { LoadingWindow } from '../Loading';
import { Modal } from '../Modal';
import { AgreePanel } from './AgreePanel';
import { hasRequired, pushNotice, toFlags, type Term } from './consents';
import { showAgeNotice, termPage } from './termPages';
import { useConsents } from './useConsents';

interface AgreeModalProps {
  userId: number;
  /** False while a page lies above, such as the terms: the modal is back, as it was, when the person is. */
  isShown: boolean;
  /** After the consents were saved and the person has read what follows from them. */
  onClose: () => void;
  /**
   * False leaves the title undefined, and the panel then draws no heading.
   */
  showTitle?: boolean;
}

/** An alert that waits until it has been read. */
const tell = (title: string, message = '') =>
  new Promise<void>((read) => oneButtonAlert(title, message, t('ok'), read));

/** Asks for the consents that the service needs. There is no way past it. */
export function AgreeModal({ userId, isShown, onClose, showTitle = true }: AgreeModalProps) {
  // Counts over all terms, so that each opening gets an agreeParam of its own: a name with 0 after
  // it, then a name with 1. A ref is enough, as nothing drawn depends on it.
  const pagesOpened = useRef(0);
  const choice = useConsents();
  const { consents } = choice;
  const [error, setError] = useState('');
  const { bottom } = useSafeAreaInsets();
  const [isSaving, save] = useBusyCallback(() => saveAgree(userId, toFlags(consents)));

  const open = ({ name, page }: Term) => {
    // A term without a page is explained by a notice, and the modal stays in front.
    if (!page) {
      showAgeNotice();
      return;
    }
    navigation.navigate('WebViewer', { url: termPage(page), agreeParam: `${name}${pagesOpened.current}` });
    pagesOpened.current += 1;
  };

  // A falsy answer from the save counts as a failure: the error shows, the modal stays and the
  // ticks are kept for another try. The store is told only after a successful save, and onClose
  // waits for the notice to be read.
  async function onSave() {
    setError('');
    if (!(await save())) {
      setError(t('agreement/notSaved'));
      return;
    }
    dispatchStore({ type: 'FETCH_POST_NEW_USER' });
    await tell(t('agreement/result/title'), pushNotice(consents.reqPush));
    onClose();
  }

  // Both branches return a promise that stays open while an alert waits for its button, so a run
  // isn't over before that. With a required consent missing, nothing is saved.
  const validNSave = useSingleRunCallback(() =>
    hasRequired(consents) ? onSave() : tell(t('agreement/required')),
  );

  return (
    <Modal
      aria-label={t('agreement/allAgreeTitle')}
      transparent
      visible={isShown}
      animationType="fade"
      statusBarTranslucent
      onRequestClose={stay}
    >
      <View style={[styles.backdrop, { paddingBottom: bottom }]}>
        <View style={styles.sheet}>
          <AgreePanel
            {...choice}
            title={showTitle ? t('agreemodal/title') : undefined}
            error={error}
            onOpen={open}
            onConfirm={validNSave}
          />
          {isSaving && <LoadingWindow />}
        </View>
      </View>
      <PressGuard rise={300} />
    </Modal>
  );
}

/**
 * React Native calls onRequestClose for Android's back button; doing nothing there keeps the modal
 * open.
 */
const stay = () => {};

/**
 * The sheet sits at the lower edge and may shrink, so on a low window the panel scrolls inside it
 * instead of running over the top.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingTop: unit2x(48),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  sheet: { flexShrink: 1 },
});
