/*
 * Lets users enter or change their gender, birth year and beauty tags, and saves them. Loaded tags
 * and edits are kept apart: `saved` is what was read, `changed` is the edited copy, and
 * `userTagInfo` is the one to display. Submitting looks for an empty column first, then saves,
 * logs the profile and leaves the page. The columns come from the common codes in the store, and
 * both the pickers and the log use them.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { LoadingWindow } from '@/components/Loading';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { readUserTags, saveUserTags, type UserTags } from '@/entities/person/userTags';
import { tellRefusal } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { changedFields } from '@/store/utils/changes';
import { yieldFor } from '@/store/utils/wait';
import { layout, unit2x } from '@/theme';
import { useReviewGuard } from '../input/alerts';
import { CloseHeader } from '../parts/CloseHeader';
import { SubmitButton } from '../parts/SubmitButton';
import { createUserProfileForLog, genderList, tagListColumn, userTagTypeInfo, type TagColumn } from './tags';
import { TagPickerItem, UserTagList } from './UserTagList';

const reviewSubmitAlert = ({ titleKey }: TagColumn) => alertWithOK(t('userTagInput/missing', t(titleKey)));

export default function UserTagInputPage({ route }: ScreenProps<'UserTagInput'>) {
  const screen = useScreen();
  const { data: saved, hasFailed, retry } = useLoad(readUserTags);
  const codes = useAppSelector(({ commonCode }) => commonCode);
  // Keeps the same item lists between renders. `UserTagList` has `items` among its effect
  // dependencies, so fresh lists on every render would make each row scroll again.
  const columns = useMemo(() => userTagTypeInfo(codes), [codes]);
  // Undefined until the first press, which is how the guard below tells an untouched page from an
  // edited one.
  const [changed, setChanged] = useState<UserTags>();
  // Edits win over the loaded tags. A missing gender is shown as the first in `genderList`,
  // without marking the page as changed. The result is undefined while nothing is loaded, and the
  // waiting view is shown then.
  const userTagInfo = changed ?? (saved && { ...saved, gender: saved.gender || genderList[0] });

  const [isSaving, save] = useBusyCallback(async (tags: UserTags) => {
    // With loaded tags at hand, what is sent is the outcome of comparing against them; without
    // them, the full set goes out.
    const isSaved = await saveUserTags(saved ? changedFields(tags, saved) : tags);
    if (isSaved) {
      // Logged only after a successful save, so the analytics profile does not get values that
      // were refused.
      const profile = createUserProfileForLog(tags, columns);
      logEvent('Review_enter_user_info', profile);
      amplitudeLogger.setUserProfile(profile);
      await yieldFor(500);
    }
    // A refused save keeps the page and its edits for another try. After a save, `goBack` and then
    // `onFinish` run only if `screen.finish()` resolves to a truthy value.
    if (!isSaved) tellRefusal(screen, t('userTagInput/failed'));
    else if (await screen.finish()) {
      screen.goBack();
      route.params?.onFinish?.();
    }
  });

  // The guard is told about a running save and about unsaved edits separately.
  useReviewGuard(isSaving, changed !== undefined, true);

  function onSubmitUserTagInfo(tags: UserTags) {
    // Finds the first empty column in display order: with a birth year but neither personal colour
    // nor skin type, the alert names personal colour. Gender needs no check, as `userTagInfo`
    // fills it in.
    const missing = tagListColumn.find((pickerType) => !tags[pickerType]);
    if (missing) reviewSubmitAlert(columns[missing]);
    else void save(tags);
  }

  return (
    <View style={layout.safeArea}>
      <CloseHeader title={t('userTagInput/title')} hasLine={false} />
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
          <SubmitButton title={t('completed')} onClick={() => onSubmitUserTagInfo(userTagInfo)} />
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
