/*
 * A form for the user's own tags: a gender and one value for each picker column. Saved tags are
 * loaded first, and edits are kept apart from them, so the page knows whether there is anything to
 * lose on leaving. Submitting checks the columns, saves, logs the profile, then goes back and
 * tells the opener. While saving runs, a loading window shows and closing is ignored.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { useGuardedBack } from '@/components/Animation';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import { layout, unit2x } from '@/theme';
import { LoadingWindow } from '@/components/Loading';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { saveUserTags, type UserTags } from '@/entities/person/userTags';
import { reviewCancelAlert } from '../input/alerts';
import { CloseHeader } from '../parts/CloseHeader';
import { SubmitButton } from '../parts/SubmitButton';
import {
  createUserProfileForLog,
  fetchUserTag,
  genderList,
  tagListColumn,
  userTagTypeInfo,
  type TagColumn,
} from './tags';
import { TagPickerItem, UserTagList } from './UserTagList';

/**
 * The column's title is translated first and then placed into the message, so the alert names the
 * column that is missing.
 */
const reviewSubmitAlert = ({ titleKey }: TagColumn) => alertWithOK(t('userTagInput/missing', t(titleKey)));

export default function UserTagInputPage({ route }: ScreenProps<'UserTagInput'>) {
  const screen = useScreen();
  const { data: saved, hasFailed, retry } = useLoad(fetchUserTag);
  const codes = useAppSelector(({ commonCode }) => commonCode);
  const columns = useMemo(() => userTagTypeInfo(codes), [codes]);
  // Stays undefined until the first edit. Each edit copies all the tags shown and replaces one, so
  // this is a complete set that can be saved as it is, not a list of differences.
  const [changed, setChanged] = useState<UserTags>();
  const [isSaving, setSaving] = useState(false);
  const userTagInfo = changed ?? saved;

  // Serves both the header's button and the guarded back, so leaving follows the same rules either
  // way: ignored during a save, confirmed after an edit, immediate otherwise. Any edit counts,
  // even one that picks the former value again.
  function close() {
    if (isSaving) return;
    if (changed) reviewCancelAlert(() => screen.goBack(), true);
    else screen.goBack();
  }
  useGuardedBack(close);

  const onSubmitUserTagInfo = useSingleRunCallback(async (tags: UserTags) => {
    // Finds the first column, in display order, whose value is empty, and stops before anything is
    // sent. With several missing, the user hears of one at a time.
    const missing = tagListColumn.find((pickerType) => !tags[pickerType]);
    if (missing) {
      reviewSubmitAlert(columns[missing]);
      return;
    }
    setSaving(true);
    const isSaved = await saveUserTags(tags);
    if (isSaved) {
      // Built and logged only after a successful save, so the analytics profile does not run ahead
      // of the stored tags.
      const profile = createUserProfileForLog(tags, columns);
      logEvent('Review_enter_user_info', profile);
      amplitudeLogger.setUserProfile(profile);
      // isSaving is still true here, so the loading window stays for another half second after a
      // success. A failure skips this wait.
      await yieldFor(500);
    }
    // Asked after the waiting, since the screen's state may have changed meanwhile. On a false
    // answer the page neither goes back nor shows the failure alert, and onFinish is not called.
    const isBack = await screen.isBack();
    setSaving(false);
    if (!isBack) return;
    if (isSaved) {
      // The page goes back before onFinish runs, so whatever the opener does there comes after
      // this page has asked to leave.
      screen.goBack();
      route.params?.onFinish?.();
    } else {
      alertWithOK(t('userTagInput/failed'));
    }
  });

  return (
    <View style={layout.safeArea}>
      <CloseHeader title={t('userTagInput/title')} hasLine={false} onClickClose={close} />
      {userTagInfo ? (
        <>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <View role="radiogroup" style={styles.genders}>
              {genderList.map((gender) => (
                <TagPickerItem
                  key={gender}
                  isWide
                  label={t(`rozozaReview/tagGender${gender}`)}
                  isSelected={userTagInfo.gender === gender}
                  onPress={() => setChanged({ ...userTagInfo, gender })}
                />
              ))}
            </View>
            {tagListColumn.map((pickerType) => (
              <UserTagList
                key={pickerType}
                column={columns[pickerType]}
                value={userTagInfo[pickerType]}
                onClickSelectTag={(value) => setChanged({ ...userTagInfo, [pickerType]: value })}
              />
            ))}
          </ScrollView>
          <SubmitButton title={t('completed')} onClick={() => void onSubmitUserTagInfo(userTagInfo)} />
        </>
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
      {isSaving && <LoadingWindow />}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: unit2x(30), gap: unit2x(40) },
  genders: { flexDirection: 'row', justifyContent: 'center', gap: unit2x(10) },
});
