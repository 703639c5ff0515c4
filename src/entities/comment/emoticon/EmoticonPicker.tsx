/*
 * Shows a row of group tabs above the emoticons of the selected group. The selection lives with
 * the caller: a press on a tab or an emoticon is only reported, and the new selectedGroup comes
 * back as a prop. The tabs from the catalogue also decide whether the list shows emoticons to pick
 * or the panel of a locked group. What is kept here is which groups were opened, for the red dot.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useDeviceKeyboardHeight } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures/CachedImage';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { t } from '@/store/texts';
import { color, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { hasMission } from '../../mission/context';
import {
  defaultEmoticonGroup,
  getActiveGroups,
  getEmoticonIcon,
  getEmoticonMeta,
  getEmoticonThumbnail,
  toGroupTabs,
  type EmoticonGroupTab,
} from './catalogue';
import { DeactiveEmoticonGroup } from './DeactiveEmoticonGroup';

interface EmoticonPickerProps {
  /**
   * Undefined means that the picker is closed.
   */
  selectedGroup?: number;
  /**
   * Gets the index alone; the group it belongs to is the selectedGroup that the caller passed in.
   */
  onSelectEmoticon: (index: number) => void;
  onSelectGroup: (group: number) => void;
}

/** Takes the keyboard's place under the composer. */
export function EmoticonPicker({ selectedGroup, onSelectEmoticon, onSelectGroup }: EmoticonPickerProps) {
  const { deviceKeyboardHeight } = useDeviceKeyboardHeight();
  // Must stay below the hook, since React needs the same hooks on every render, whether the picker
  // is open or closed.
  if (selectedGroup === undefined) return null;
  const groups = toGroupTabs(getActiveGroups(), hasMission());
  // A group that has no tab at all counts as locked too, so its emoticons can't be picked.
  const isActive = groups.some((tab) => tab.id === selectedGroup && tab.isActive);
  return (
    <View style={[styles.panel, { height: deviceKeyboardHeight }]}>
      <EmoticonGroup groups={groups} selectedGroup={selectedGroup} onSelectGroup={onSelectGroup} />
      <EmoticonList group={selectedGroup} isActive={isActive} onClick={onSelectEmoticon} />
    </View>
  );
}

type EmoticonGroupProps = Omit<EmoticonPickerProps, 'onSelectEmoticon'> & { groups: EmoticonGroupTab[] };

function EmoticonGroup({ groups, selectedGroup, onSelectGroup }: EmoticonGroupProps) {
  const [opened, setOpened] = useRedDot(redDotNames.emoticonGroup, [defaultEmoticonGroup]);
  return (
    <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} style={styles.tabs}>
      {groups.map(({ id, isActive }) => {
        // A locked tab gets no dot, and pressing it doesn't mark it as opened, so the dot can
        // still appear once the group is unlocked.
        const isNew = isActive && !opened.includes(id);
        return (
          <Pressable
            key={id}
            role="tab"
            aria-label={t('emoticon/group', id)}
            aria-selected={id === selectedGroup}
            style={[styles.tab, id === selectedGroup && styles.selected]}
            onPress={() => {
              // Writing only for new groups keeps the list free of duplicates: [1] becomes [1, 2]
              // on the first press of tab 2 and stays so on the next.
              if (isNew) setOpened([...opened, id]);
              // Locked groups are selected as well; that is how their panel comes into view.
              onSelectGroup(id);
            }}
          >
            <CachedImage source={getEmoticonIcon(id, isActive)} contentFit="contain" style={styles.icon} />
            {isNew && <CachedImage testID="new" source={images.icon_red_dot} style={styles.dot} />}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

type EmoticonListProps = { group: number; isActive: boolean; onClick: (index: number) => void };

function EmoticonList({ group, isActive, onClick }: EmoticonListProps) {
  const count = getEmoticonMeta(group)?.count;
  // Covers a group that the catalogue doesn't know as well as a count of 0. It comes before the
  // lock, so an unknown group shows no panel either.
  if (!count) return null;
  if (!isActive) return <DeactiveEmoticonGroup group={group} />;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
      {Array.from({ length: count }, (_, place) => place + 1).map((index) => (
        <Pressable
          key={`${group}_${index}`}
          role="button"
          aria-label={t('emoticon/name', group, index)}
          onPress={() => onClick(index)}
        >
          <CachedImage source={getEmoticonThumbnail(group, index)} style={styles.thumbnail} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * In the grid, four thumbnails of 66 and three gaps of 22 make 264 + 66 = 330, the same width as
 * the panel of a locked group. A change to one of these sizes needs the others adjusted, or the
 * row breaks after three.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: unit2x(15), gap: unit2x(10), backgroundColor: color.white },
  tabs: { flexGrow: 0, flexShrink: 0 },
  tab: { marginRight: unit2x(10), borderRadius: unit2x(8) },
  selected: { backgroundColor: color.gray_50 },
  icon: { width: unit2x(54), height: unit2x(40) },
  dot: { position: 'absolute', top: unit2x(6), right: unit2x(6), width: unit2x(5), height: unit2x(5) },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    // Four cells and three gaps fill the row exactly, and rounding must not push the fourth one down.
    columnGap: Math.floor(unit2x(22)),
    rowGap: unit2x(6),
    paddingBottom: getBottomSpaceForIPhoneX(unit2x(20)),
  },
  thumbnail: { width: unit2x(66), height: unit2x(66) },
});
