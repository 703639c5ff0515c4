/*
 * Holds the pieces that the feed's lists share: a post's card, a closing link to the main feed,
 * filter pills and the sheet for picking a hash tag. None of them keeps state; what is chosen or
 * switched on comes in through props, and presses go out through callbacks. The hash tag button
 * and its sheet are separate, so the caller has to open the sheet when the button is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { CardGround, FeedCard } from '@/entities/post/FeedCard';
import type { FeedListItem } from '@/entities/post/listItem';
import { FeedHashTagModalList } from '@/entities/post/pickers';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { logClickFeedCard } from '../logs';

interface PostCardProps {
  item: FeedListItem;
  index: number;
  fromTab?: string;
  onClickFollow?: (userId: number, follow: boolean) => void;
}

/**
 * The index goes both to the card and to the click log, so it must be the post's place in the
 * list, counted from 0.
 */
export const PostCard = memo(({ item, ...props }: PostCardProps) => (
  <CardGround style={styles.card}>
    <FeedCard {...props} feed={item} onClick={() => logClickFeedCard(item, props.index)} />
  </CardGround>
));

/**
 * The title is a key for t, not the finished text.
 */
export function FeedMainNavigationCard({ title = 'feed/navigationCard/feedMain/title' }) {
  const navigation = useNavigation();
  return (
    <View style={styles.end}>
      <Text style={styles.endTitle}>{t(title)}</Text>
      <Pressable role="link" hitSlop={unit2x(10)} onPress={() => navigation.navigate('FeedMain')}>
        <Text style={styles.endLink}>{t('feed/navigationCard/feedMain/button')}</Text>
      </Pressable>
    </View>
  );
}

/** Opens a choice; with `isOn` it is a switch. */
export const FilterPill = ({
  label,
  isOn,
  onPress,
}: {
  label: string;
  /**
   * Three cases: left out, the pill is a button with an unfolding arrow; false makes it a switch
   * with grey text; true gives it the pink border and text. Passing false where a plain button is
   * meant would therefore change both its role and its look.
   */
  isOn?: boolean;
  onPress: () => void;
}) => (
  <Pressable
    role={isOn === undefined ? 'button' : 'switch'}
    aria-checked={isOn}
    hitSlop={getHitslop(10, 4, 5, 4)}
    onPress={onPress}
    style={[styles.pill, isOn && styles.pillOn]}
  >
    <Text style={[styles.pillText, isOn === false && styles.textOff, isOn && styles.textOn]}>{label}</Text>
    {isOn === undefined && <Image source={images.ic_8_expand_more} style={styles.unfold} />}
  </Pressable>
);

export const HashTagButton = ({ tag, onPress }: { tag?: string; onPress: () => void }) => (
  <FilterPill label={tag ? `#${tag}` : t('hashTag')} onPress={onPress} />
);

interface HashTagSheetProps {
  ref: Ref<SheetHandle>;
  tag?: string;
  /**
   * Called for a press on the tag that is already chosen too. Whether that clears the filter, and
   * when the sheet closes, is up to the caller.
   */
  onPick: (tag: string) => void;
}

export const HashTagSheet = ({ ref, tag, onPick }: HashTagSheetProps) => (
  <CustomModalize ref={ref} aria-label={t('select/hashTag')}>
    <FeedHashTagModalList
      currentFeedHashTag={tag ? [{ label: tag }] : []}
      onClickHashTag={({ key }) => onPick(key)}
    />
  </CustomModalize>
);

const styles = StyleSheet.create({
  card: { marginBottom: unit2x(15) },
  end: { alignItems: 'center', gap: unit2x(10), paddingVertical: unit2x(60) },
  endTitle: { ...font.baseB36, color: color.gray_800 },
  endLink: { ...font.baseM28, textDecorationLine: 'underline', color: color.gray_800 },
  pill: {
    height: unit2x(36),
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(5),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(18),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  pillOn: { borderColor: color.primary_pink, backgroundColor: color.white },
  pillText: { ...font.baseR28, color: color.gray_800 },
  textOff: { color: color.gray_400 },
  textOn: { color: '#ff3fff' },
  unfold: { width: unit2x(8), height: unit2x(8) },
});
