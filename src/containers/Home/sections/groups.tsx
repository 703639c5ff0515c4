/*
 * Draws groups of posts by users, one group a page: a main entry as a large square picture and the
 * others as small cards below. The shared component passes the pressed entry to onOpen, and the
 * two exported sections decide what that does. One logs the press and opens a feed, the other
 * opens a review directly.
 */
import { StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Gradient } from '@/components/Drawing/Gradient';
import { SnapSection } from '@/components/Parallax';
import { memo } from '@/platform/memo';
import navigation from '@/store/navigation';
import { unit2x } from '@/theme';
import { Thumbnail } from '@/video-player/Thumbnail';
import type { ContentOf } from '../contents/assemble';
import type { GroupEntry, HomeContentGroup } from '../contents/editorial';
import { contentWidth, sectionStyles, Tip } from './parts';
import { Card, NamePlate } from './UserNamePlate';

/**
 * Fixed for every page, whatever the number of cards, although the cards wrap. Two rows of cards
 * at 168 with a gap of 12 and a top margin of 20 take 348 of these 738 design units, and a third
 * row would need 180 more.
 */
export const GROUPS_HEIGHT = unit2x(738);

/**
 * The handler gets the whole entry, and is not told whether it was the main one or a card.
 */
interface GroupsProps<Entry> {
  groups: readonly HomeContentGroup<Entry>[];
  onOpen: (entry: Entry) => void;
}

/** People's own photos are often bright where the caption stands. */
const shade = (
  <Gradient colors={['#00000000', '#00000080']} locations={[0.35, 1]} style={StyleSheet.absoluteFill} />
);

/**
 * The main picture uses the plain name plate, so a press on the name there opens the entry like
 * the rest of the picture. On the small cards the name is a link to the person's profile, and just
 * the rest of the card reaches onOpen.
 */
const Groups = <Entry extends GroupEntry>({ groups, onOpen }: GroupsProps<Entry>) => (
  <SnapSection
    data={groups}
    width={contentWidth}
    height={GROUPS_HEIGHT}
    renderItem={({ item: { main, thumbnails }, normalizedScroll }) => (
      <>
        <View style={sectionStyles.square}>
          <Thumbnail
            backgroundSource={main.thumbnail}
            normalizedScroll={normalizedScroll}
            foregroundComponent={shade}
            label={`${main.title} ${main.user.name}`}
            onClick={() => onOpen(main)}
            coverComponent={
              <>
                <Tip text={main.tip} />
                <Text numberOfLines={2} style={[sectionStyles.caption, styles.title]}>
                  {main.title}
                </Text>
                <NamePlate user={main.user} size="small" />
              </>
            }
          />
        </View>
        <View style={[sectionStyles.pair, styles.cards]}>
          {thumbnails.map((entry) => (
            <Card
              key={entry.id}
              thumbnail={entry.thumbnail}
              user={entry.user}
              onClick={() => onOpen(entry)}
            />
          ))}
        </View>
      </>
    )}
  />
);

export const FeedUsers = memo(function FeedUsers({ feedUsers }: { feedUsers: ContentOf<'FeedUsers'> }) {
  return (
    <Groups
      groups={feedUsers}
      onOpen={({ id, title, user, feedType }) => {
        // The writer is that of the pressed entry, so a small card reports its own user and not
        // the one on the main picture.
        logEvent('Home_click_usercontents', {
          type: 'feed',
          feed_id: id,
          writer_id: user.id,
          feed_name: title,
          writer_name: user.name,
        });
        // Only 'photo' has a screen of its own here. Any other feedType, undefined included, goes
        // to FeedDetail with the same parameter.
        navigation.push(feedType === 'photo' ? 'NewFeedDetail' : 'FeedDetail', { feedId: id });
      }}
    />
  );
});

/**
 * Sends no event from here, and hands the screen shopId and goodsNo along with the id of the
 * review.
 */
export const Reviews = memo(function Reviews({ data }: { data: ContentOf<'Reviews'> }) {
  return (
    <Groups
      groups={data}
      onOpen={({ id, shopId, goodsNo }) => navigation.push('RozozaReviewDetail', { id, shopId, goodsNo })}
    />
  );
});

const styles = StyleSheet.create({
  title: { marginBottom: unit2x(10) },
  cards: { flexWrap: 'wrap', rowGap: unit2x(12), marginTop: unit2x(20) },
});
