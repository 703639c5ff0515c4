/*
 * Lets a user report or block the owner of a profile. The hook owns the sheet's ref and the
 * handlers, and ReportUser only draws the rows, so the caller has to attach the ref to a sheet and
 * connect the two. Reporting leads to another screen, while blocking goes through a confirmation,
 * then the request, then a message about the outcome.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { SheetHandle } from '@/components/Sheet';
import { blockUser } from '@/entities/person/follow';
import { showAlert } from '@/platform/alert';
import { tellDone, tellRefusal } from '@/shared/toasts';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK, oneButtonAlert } from '@/store/utils/alerts';
import { bottomSpace, color, font, line2x, unit2x } from '@/theme';

/** Drives the sheet in which a profile's owner is reported or blocked. */
export function useUserReport(userId: number) {
  const navigation = useNavigation();
  const screen = useScreen();
  // Null until the sheet is mounted; the optional calls below then do nothing.
  const reportedUserModalRef = useRef<SheetHandle>(null);

  // The screen is asked for its state after the request has been answered, so the message fits
  // where the user is by then. After a success, the OK button of the alert leaves the blocked
  // person's page; after a refusal, the user stays on it.
  const block = useSingleRunCallback(async () => {
    const isBlocked = await blockUser(userId);
    if (isBlocked)
      void tellDone(screen.isBack(), t('lock/user'), () =>
        oneButtonAlert(t('lock/user'), t('lock/user/desc'), t('ok'), () => screen.goBack()),
      );
    else
      tellRefusal(screen, t('lock/user/failed'), () =>
        alertWithOK(t('lock/user/failed'), t('lock/user/failed/desc')),
      );
  });

  return {
    reportedUserModalRef,
    handleClickOptionButton: () => reportedUserModalRef.current?.open(),
    handleClickReportUser: () => {
      // The user id is sent twice, once readable and once as a value: for user 42 the title is
      // 'Reported User: 42' and id1 is 42.
      const item = { type: 'U', title: `Reported User: ${userId}`, id1: userId };
      navigation.navigate('CommonReport', { item, isUserReport: true });
      reportedUserModalRef.current?.close();
    },
    // The sheet is closed before the alert appears, so the question doesn't compete with it.
    // Cancel has no handler, so the request is sent only from the destructive button.
    handleClickBlockUser: () => {
      reportedUserModalRef.current?.close();
      showAlert(t('alert/lock/user'), t('alert/lock/user/desc'), [
        { text: t('cancel'), style: 'cancel' },
        { text: t('block/short'), style: 'destructive', onPress: () => void block() },
      ]);
    },
  };
}

/**
 * Takes a text key and translates it here.
 */
const Row = ({ textKey, onPress }: { textKey: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.row}>
    <Text style={styles.label}>{t(textKey)}</Text>
  </Pressable>
);

interface ReportUserProps {
  onClickUserReport: () => void;
  /** Not for whoever is blocked already. */
  onClickLockUser?: () => void;
}

/**
 * Leaving out onClickLockUser removes the block row, while the report row stays.
 */
export const ReportUser = (props: ReportUserProps) => (
  <View style={styles.sheet}>
    <Row textKey="reported/user" onPress={props.onClickUserReport} />
    {props.onClickLockUser && <Row textKey="lock/user/title" onPress={props.onClickLockUser} />}
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingTop: unit2x(25), paddingBottom: bottomSpace + unit2x(20) },
  row: { paddingHorizontal: unit2x(20), paddingVertical: unit2x(15) },
  label: { ...font.baseR30, ...line2x(20), color: color.gray_800 },
});
