import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { isDone } from '@/api/rest/isDone';
import { addUserCollect } from '@/api/rest/profile';
import { useGuardedBack } from '@/components/Animation';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import { layout, unit2x } from '@/theme';
import { LoadingWindow } from '@/components/Loading';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { stickerAction } from '@/entities/mission/stickers';
import { askBeforeLeaving } from '../input/alerts';
import { CloseHeader } from '../parts/CloseHeader';
import { SubmitButton } from '../parts/SubmitButton';
import {
  createUserProfileForLog,
  fetchUserTag,
  genderList,
  tagListColumn,
  userTagTypeInfo,
  type UserTagInfo,
} from './tags';
import { TagPickerItem, UserTagList } from './UserTagList';

export default function UserTagInputPage({ route }: ScreenProps<'UserTagInput'>) {
  const navigation = useNavigation();
  const { data: saved, hasFailed, retry } = useLoad(fetchUserTag);
  const codes = useAppSelector(({ commonCode }) => commonCode);
  const columns = useMemo(() => userTagTypeInfo(codes), [codes]);
  const [changed, setChanged] = useState<UserTagInfo>();
  const [isSaving, setSaving] = useState(false);
  const userTagInfo = changed ?? saved;

  function close() {
    if (isSaving) return;
    if (changed) askBeforeLeaving(() => navigation.goBack(), true);
    else navigation.goBack();
  }
  useGuardedBack(close);

  const onSubmitUserTagInfo = useSingleRunCallback(async (tags: UserTagInfo) => {
    const missing = tagListColumn.find((type) => !tags[type]);
    if (missing) {
      alertWithOK(t('userTagInput/missing', t(columns[missing].titleKey)));
      return;
    }
    setSaving(true);
    const isSaved = await addUserCollect(
      tags.gender,
      Number(tags.birth),
      tags.skinType,
      tags.personalColor,
      tags.eyeShape,
    ).then(isDone, () => false);
    if (isSaved) {
      const profile = createUserProfileForLog(tags, columns);
      logEvent('Review_enter_user_info', profile);
      amplitudeLogger.setUserProfile(profile);
      void stickerAction('input_tag');
      await yieldFor(500);
    }
    setSaving(false);
    if (!navigation.isFocused()) return;
    if (isSaved) {
      navigation.goBack();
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
            {tagListColumn.map((type) => (
              <UserTagList
                key={type}
                column={columns[type]}
                value={userTagInfo[type]}
                onClickSelectTag={(value) => setChanged({ ...userTagInfo, [type]: value })}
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
