/*
 * Lays out the three filter pills of the question board in a row that scrolls sideways. It keeps
 * no state: values come in as props and each press goes back to the caller.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { FilterPill, HashTagButton } from '../lists/widgets';

type Press = { onPress: () => void };

/**
 * `label` is a text key and is translated here, so a caller must not pass text that is already
 * translated.
 */
const SortButton = ({ label, onPress }: Press & { label: string }) => (
  <FilterPill label={t(label)} onPress={onPress} />
);

const CommentSortButton = ({ isOn, onPress }: Press & { isOn: boolean }) => (
  <FilterPill label={t('feed/commentEmptyFeed')} isOn={isOn} onPress={onPress} />
);

interface SortingBarProps {
  /** The key of the order's text. */
  sortLabel: string;
  tag: string | undefined;
  /**
   * Runs opposite to the pill: true means that posts are listed whatever their comments, and the
   * pill is lit when this is false.
   */
  dontCareComment: boolean;
  onClickSort: () => void;
  onClickHashTag: () => void;
  onClickCommentSort: () => void;
}

export const SortingBar = ({
  sortLabel,
  tag,
  dontCareComment,
  onClickSort,
  onClickHashTag,
  onClickCommentSort,
}: SortingBarProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.bar}
    contentContainerStyle={styles.pills}
  >
    <SortButton label={sortLabel} onPress={onClickSort} />
    <HashTagButton tag={tag} onPress={onClickHashTag} />
    <CommentSortButton isOn={!dontCareComment} onPress={onClickCommentSort} />
  </ScrollView>
);

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  pills: { gap: unit2x(8), padding: unit2x(15), paddingTop: unit2x(10) },
});
