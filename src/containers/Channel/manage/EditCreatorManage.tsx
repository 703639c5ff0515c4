/*
 * Lets a creator pick the tags of a channel and save them. The saved tags are loaded as choices,
 * the catalogue comes from the store in groups, and a press on a chip puts a new list into
 * changed. Until the first press the loaded list is what counts; from then on changed replaces it.
 * Saving sends the whole list, not the difference, and leaves the screen when the server has taken
 * it.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Id } from '@/api/endpoints/shapes';
import { getBCtags, isDone, updateBCtags } from '@/api/rest';
import { HeaderBar } from '@/components/Header';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { showShortToast, toastRefusal } from '@/shared/toasts';
import { bannerCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLoad } from '@/store/hooks/useLoad';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { randomColor } from '@/store/utils/text';
import { c, color, font, getBottomSpaceForIPhoneX, headerTitleStyle, layout, unit2x } from '@/theme';
import { chipStyles } from '../Filter';
import { groupTags, toggleTag, type Choice } from './tags';

async function loadChoices(memId: Id): Promise<Choice[]> {
  const answer = await getBCtags(memId);
  // Throwing keeps a refused answer from passing for "no tags". An empty list would open the form,
  // and completing it would send that emptiness as the creator's choice.
  if (!isDone(answer)) throw new Error('The tags did not come');
  // A good answer without a list does mean no tags. Ids become strings because toggleTag and the
  // chips compare them with ===, where 7 and "7" would differ.
  return (answer.list ?? []).map(({ CATEGORY_ID }) => ({ id: String(CATEGORY_ID), tint: randomColor() }));
}

/** A creator chooses the tags of their channel. Nothing can be saved before the present ones are known. */
export default function EditCreatorManage({ route }: ScreenProps<'BCEditManage'>) {
  const { memId, profile, fromBackYoutuberHome = false } = route.params;
  const screen = useScreen();
  const catalogue = useAppSelector((state) => state.commonCode[bannerCode.EditCreatorTags]);
  const current = useLoad(() => loadChoices(memId));
  const [changed, setChanged] = useState<readonly Choice[]>();
  // Undefined means untouched. A list from which every tag was removed is still a list, so ??
  // keeps it and doesn't bring the loaded tags back.
  const choices = changed ?? current.data;

  const [isSaving, onSubmitCreatorTag] = useBusyCallback(async (chosen: readonly Choice[]) => {
    // Tags 3 and 7 go out as "3,7", and no tags as an empty string. After a refusal the screen and
    // the choices stay, so the creator can try again.
    if (!(await updateBCtags(memId, profile, chosen.map(({ id }) => id).join(',')))) {
      toastRefusal(t('BC/editFailed'));
      return;
    }
    // changed is still set at this point, so the guard below still counts edits. finish() is
    // awaited before either way of leaving.
    await screen.finish();
    showShortToast(t('BC/editUpdateTagInfo'));
    if (fromBackYoutuberHome) screen.replace('Channel', { bcId: memId });
    else screen.goBack();
  });
  // Any press on a chip counts as a change, even if a second press restores the loaded set,
  // because nothing is compared with that set.
  useLeaveGuard(changed !== undefined, { isSending: isSaving });

  // An empty list of choices is truthy, so a creator without tags gets the form and not the
  // waiting view. The index can serve as key, as groupTags returns its five groups in a fixed
  // order, empty ones included.
  return (
    <View style={styles.page}>
      <EditCreatorHeader onSubmitCreatorTag={choices && (() => void onSubmitCreatorTag(choices))} />
      {choices ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Text style={styles.title}>{t('BC/editCreatorTags')}</Text>
          {groupTags(catalogue ?? []).map((tags, group) => (
            <CreatorTags
              key={group}
              selectTags={tags}
              choices={choices}
              onSelectIdx={(id) => setChanged(toggleTag(choices, { id, tint: randomColor() }))}
            />
          ))}
        </ScrollView>
      ) : (
        <Waiting error={current.hasFailed} onRetry={current.retry} />
      )}
    </View>
  );
}

/**
 * The optional callback carries the state as well: without it the button is disabled and grey, so
 * the two can't disagree.
 */
function EditCreatorHeader({ onSubmitCreatorTag }: { onSubmitCreatorTag?: () => void }) {
  const screen = useScreen();
  return (
    <HeaderBar
      containerStyle={styles.header}
      leftComponent={
        <Pressable role="button" hitSlop={layout.hitSlop} onPress={() => screen.goBack()}>
          <Text style={styles.action}>{t('cancel')}</Text>
        </Pressable>
      }
      centerComponent={
        <Text role="heading" style={headerTitleStyle}>
          {t('BC/editManageTitle')}
        </Text>
      }
      rightComponent={
        <Pressable
          role="button"
          disabled={!onSubmitCreatorTag}
          hitSlop={layout.hitSlop}
          onPress={onSubmitCreatorTag}
        >
          <Text style={[styles.action, onSubmitCreatorTag ? c.primary_skyblue : c.gray_c]}>
            {t('completed')}
          </Text>
        </Pressable>
      }
    />
  );
}

interface CreatorTagsProps {
  selectTags: readonly { cdId: Id; cdNm: string }[];
  choices: readonly Choice[];
  onSelectIdx: (id: string) => void;
}

const CreatorTags = ({ selectTags, choices, onSelectIdx }: CreatorTagsProps) => (
  <View style={styles.group}>
    {selectTags.map(({ cdId, cdNm }) => {
      // The tint doubles as the mark of a chosen tag: no match gives undefined, and the chip is
      // drawn plain and unchecked.
      const tint = choices.find(({ id }) => id === String(cdId))?.tint;
      return (
        <Pressable
          key={cdId}
          role="checkbox"
          aria-checked={!!tint}
          style={[chipStyles.chip, !!tint && { backgroundColor: tint, borderColor: tint }]}
          onPress={() => onSelectIdx(String(cdId))}
        >
          <Text style={chipStyles.text}>{cdNm}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  header: { paddingHorizontal: unit2x(15), borderBottomWidth: 1, borderBottomColor: color.gray_90 },
  action: { ...font.baseM30, color: color.gray_800 },
  content: { padding: unit2x(18), paddingBottom: getBottomSpaceForIPhoneX(unit2x(20)), gap: unit2x(20) },
  title: { ...font.baseB34, marginTop: unit2x(6), color: color.black3 },
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(6) },
});
