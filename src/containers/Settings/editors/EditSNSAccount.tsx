/*
 * Edits the user's social account ids, one field for each entry of USER_SNS_INFO. The values live
 * in useSNSAccount, whose result is handed to every SnsField, while this component runs the save:
 * check, update, log, leave.
 */
import { Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CommonError } from '@/components/Loading';
import { t } from '@/store/texts';
import { alertRetry, alertWithOK } from '@/store/utils/alerts';
import { Editor, form } from '../parts/form';
import { useSaving } from '../parts/saving';
import { SnsField } from '../profile/SnsField';
import { USER_SNS_INFO, useSNSAccount } from '../profile/useSNSAccount';

export default function EditSNSAccount() {
  const sns = useSNSAccount();
  const { isSaving, saving, leave, refuse } = useSaving(sns.isChanged);

  const save = saving(async () => {
    // An id that fails the check ends in an alert, and no update is sent.
    if (!sns.onValidationsSNSIds()) {
      alertWithOK(t('alert/sns/userId'));
      return;
    }
    if (!(await sns.updateUserSNS())) {
      refuse(alertRetry);
      return;
    }
    logEvent('Myqiv_edit_profile', { type: 'sns' });
    leave();
  });

  // When hasSNSInfo is true, saving is allowed with all fields empty, so ids can also be removed.
  // A pending retry takes the place of the fields.
  return (
    <Editor
      title="editProfile/snsAccount"
      editable={sns.hasSNSInfo || Object.values(sns.userSNSId).some(Boolean)}
      onSave={save}
      isSaving={isSaving}
    >
      {sns.retry ? (
        <CommonError isShort error="badRequest" onRetry={sns.retry} />
      ) : (
        USER_SNS_INFO.map(({ snsName, defaultUri }) => (
          <View key={snsName}>
            <Text style={form.label}>{t(snsName)}</Text>
            <SnsField snsName={snsName} prefix={defaultUri} sns={sns} />
          </View>
        ))
      )}
    </Editor>
  );
}
