/*
 * Works out which gate the person stands before, and what a press on the link does there. While
 * the number is unverified the status is 'nothing', whatever the system's permission says; after
 * that it follows the permission hook. The caller has to attach `sheet`, since both the timed
 * opening and the press reach it through that ref. Disconnecting goes from the action sheet
 * through a confirmation to the server.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { showActionSheet } from '@/components/ActionSheet';
import type { SheetHandle } from '@/components/Sheet';
import { usePhoneAuth } from '@/entities/person/phone/usePhoneAuth';
import { tellRefusal } from '@/shared/toasts';
import { useAfter } from '@/store/hooks/timing';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import stack from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertRetry, alertWithOK, selectionAlert } from '@/store/utils/alerts';
import { showBlockedAlert, useContactPermission } from './useContactPermission';

const EXPLAIN_AFTER = 700;

/** Two gates stand before the contacts: a verified number, then the system's permission. */
export function useContactLink() {
  const screen = useScreen();
  const sheet = useRef<SheetHandle>(null);
  const [isVerified, updateAuthYn] = usePhoneAuth();
  const { permissionStatus, requestPermission, updatePermission } = useContactPermission();
  const permissionSts = isVerified ? permissionStatus : 'nothing';

  // An effect event reads the current `isVerified` without making it a dependency, so the view is
  // logged on mount and not again when the number gets verified.
  const logShown = useEffectEvent(() =>
    logEvent('Invite_show_friendlist', { status: isVerified ? 'Y' : 'N' }),
  );
  useEffect(() => {
    logShown();
  }, []);

  // The permission hook checks nothing by itself, so without this call the status would stay
  // 'checking' after the verification.
  useEffect(() => {
    if (isVerified) void updatePermission();
  }, [isVerified, updatePermission]);

  // The verification that made the question due may still lie over this screen.
  useAfter(EXPLAIN_AFTER, () => screen.whenBack(() => sheet.current?.open()), permissionSts === 'denied');

  const link = useDebouncedPress(() => {
    if (permissionSts === 'nothing') stack.push('VerifyPhone');
    else if (permissionSts === 'denied') sheet.current?.open();
    else showBlockedAlert();
  });

  const [isLoading, unAuthPhoneHandler] = useBusyCallback(async () => {
    // A truthy answer resets the flag and tells the person. Both other outcomes show a refusal,
    // but only `undefined`, a missing answer, is logged as an error.
    const answer = await graphqlApi.unAuthPhone();
    if (answer) updateAuthYn('N');
    if (answer === undefined) logError('LinkButton / unAuthPhoneHandler()', 'no answer');
    if (answer)
      screen.whenBack(() =>
        alertWithOK(t('permission/disconnectContacts/title'), t('permission/disconnectContacts/note')),
      );
    else tellRefusal(screen, t('alert/exceptionTitle'), alertRetry);
  });

  const unAuthPhoneAlert = () =>
    selectionAlert(
      t('permission/disconnectConfirm/title'),
      t('permission/disconnectConfirm/note'),
      t('cancel'),
      t('contactLink/unLinkBtn'),
      () => void unAuthPhoneHandler(),
    );

  async function openActionSheet() {
    const chosen = await showActionSheet({ options: [t('cancel'), t('contactLink/actionsheet/disconnect')] });
    // The result is the place in `options`: 0 is cancel and 1 is disconnect, so a new option must
    // not shift them.
    if (chosen === 1) unAuthPhoneAlert();
  }

  return { permissionSts, isLoading, sheet, link, requestPermission, openActionSheet };
}
