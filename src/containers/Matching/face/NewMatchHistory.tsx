/*
 * Lists the person's past face matchings and lets them open, delete or repeat one. The rows are
 * loaded and turned into history items here, while the shared History component handles the list,
 * its edit mode and its empty and failed states. Opening an item passes on its id and the member
 * ids in their order, from which the result page works out the ranks.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { loadMatchHistory } from '@/api/rest/matching';
import { EDIT_BUTTON_CONTAINER_HEIGHT, EditLink, EmptyHistory, History } from '@/components/History';
import type { ScreenProps } from '@/components/screens';
import { resultsKey } from '@/entities/matching/changes';
import { removeResults } from '@/entities/matching/removeResults';
import { useOnMount } from '@/store/hooks/timing';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import navigation from '@/store/navigation';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CreatorPicture } from './CreatorPicture';
import { invalidateLatestFaceMatchingForMatchingsTab } from './latest';
import { toHistoryItem, type FaceMatchHistoryItem } from './model';

const rematch = () => navigation.push('SelfieCamera');

/**
 * Undefined stands for a failed answer and an empty array for a history without entries. The
 * difference matters below: the screen counts as loading while data is undefined, but an empty
 * array ends that.
 */
async function load() {
  // The default covers a successful answer that carries no list.
  const { result, response = [] } = await loadMatchHistory(1, 10, getUserId());
  return result ? response.map(toHistoryItem) : undefined;
}

/**
 * Shows the second and third best, given the list without the best. From B, C, D it takes B and C
 * and reverses them to C, B; the row-reverse style then puts C at the right and B to its left. B
 * is drawn last, so the better match overlaps the other. toReversed works on a copy, so the item's
 * own order is kept.
 */
const ProfileImages = ({ members }: Pick<FaceMatchHistoryItem, 'members'>) => (
  <View style={styles.others}>
    {members
      .slice(0, 2)
      .toReversed()
      .map(({ id, image }) => (
        <CreatorPicture key={id} uri={image} size={unit2x(30)} style={styles.other} />
      ))}
  </View>
);

/**
 * The first member is taken as the best match, so the order of the list must be kept up to here.
 */
function HistoryItem({
  registeredAt,
  members: [best, ...others],
  editMode,
}: FaceMatchHistoryItem & { editMode: boolean }) {
  // An item without members has nothing to head it and draws nothing.
  if (!best) return null;
  return (
    <>
      <Text style={styles.bold}>{registeredAt}</Text>
      <View style={styles.box}>
        <CreatorPicture uri={best.image} size={unit2x(52)} />
        <View style={layout.flex}>
          <Text numberOfLines={1} style={styles.bold}>
            {best.name}
          </Text>
          <Text numberOfLines={1} style={styles.ratio}>{`1위 매칭율 ${best.matchingRatio}%`}</Text>
        </View>
        <ProfileImages members={others} />
        {!editMode && <Image source={images.ic_24_forward_active} style={styles.arrow} />}
      </View>
    </>
  );
}

export default function NewMatchHistory({ route }: ScreenProps<'FaceMatchHistory'>) {
  // load stands outside the component, so it is the same function on each render.
  const { data, hasFailed, reload } = useFreshRead(load, true, resultsKey('face'));
  useOnMount(() => logEvent('facematch_show_history', { from: route.params?.from }));

  async function remove(numbers: number[]) {
    // Awaited first: if the removal rejects, the line below is not reached and the latest matching
    // is left as it was.
    await removeResults('face', numbers);
    invalidateLatestFaceMatchingForMatchingsTab();
  }

  return (
    <History
      title="matchHistoryTitle"
      items={data}
      isLoading={!data}
      hasFailed={hasFailed}
      onRetry={reload}
      head={
        data?.length
          ? { height: EDIT_BUTTON_CONTAINER_HEIGHT, render: (edit) => <EditLink onPress={edit} /> }
          : undefined
      }
      hasArrows={false}
      renderItem={(item, editMode) => <HistoryItem {...item} editMode={editMode} />}
      footer={t('skinMatching/history/notice')}
      empty={
        <EmptyHistory
          text={t('matchResult/emptyTitle')}
          label={t('faceMatching/empty/match')}
          onPress={rematch}
        />
      }
      onOpen={({ id, members }) =>
        navigation.push('MatchResult', { chasu: id, memberIds: members.map((member) => member.id) })
      }
      onDelete={remove}
      onRematch={rematch}
    />
  );
}

/**
 * The negative left margin of 10 makes the small pictures overlap, and the white border keeps
 * their edges apart.
 */
const styles = StyleSheet.create({
  bold: { ...font.baseB28, color: color.gray_900 },
  box: {
    ...layout.flexRow,
    gap: unit2x(10),
    marginTop: unit2x(8),
    padding: unit2x(12),
    borderRadius: unit2x(14),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  ratio: { ...font.baseR26, color: color.gray_400 },
  others: { flexDirection: 'row-reverse' },
  other: { marginLeft: unit2x(-10), borderWidth: 2, borderColor: color.white },
  arrow: { width: unit2x(24), height: unit2x(24) },
});
