/*
 * Draws a single notification in one of two looks that share `Row`. `Row` builds the sentence,
 * cuts it in two around the emoticons and hands both pieces to the `draw` function it was given;
 * the caller also chooses what stands at the left. Ordinary rows get the sender's face and a bold
 * nickname. Benefit rows get an icon tile, plain text and the row's own picture.
 */
import type { ReactNode } from 'react';
import { Image, Platform, StyleSheet, Text, View } from 'react-native';
import type { NotificationRecord } from '@/api/endpoints/notices';
import { CachedImage, WebCacheImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { parseContents } from '@/entities/comment/contents';
import { SmallCommentContents } from '@/entities/comment/contents/CommentContents';
import { timeAgo } from '@/store/dates/relative';
import { t } from '@/store/texts';
import { getProfileImgUri } from '@/store/urls/content';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { bg, color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { findNickname, isFromMany, makeDescriptionText, messageType, paramOf, split } from './messages';

type ItemProps = { item: NotificationRecord };

/**
 * A category without a type falls back to the notice icon. 'ICP' has the type 'event', so it gives
 * `ic_noti_event`.
 */
const getMessageIcon = (categ: string) => images[`ic_noti_${messageType[categ] ?? 'notice'}`];
const emoticonSize = { width: unit2x(24), height: unit2x(24) };

/**
 * Sets the nickname in bold and drops its brackets: "[[Mina]] likes it" becomes a bold "Mina" and
 * " likes it". It is called for the head and the tail separately, and a piece without the marked
 * name takes the early return.
 */
function notificationHeadTextFormat(text: string, item: NotificationRecord) {
  const run = findNickname(text, paramOf(item, 'fromNick'));
  // Only the house's own words may carry markup.
  if (!run) return item.fromId ? text : <RichText text={text} />;
  return (
    <>
      {run.before}
      <Text style={font.baseB26}>{run.nickname}</Text>
      {run.after}
    </>
  );
}

/**
 * `draw` turns a piece of the sentence into nodes and runs twice for each row. A missing or empty
 * `image` leaves out the thumbnail.
 */
interface RowProps extends ItemProps {
  left: ReactNode;
  draw: (text: string) => ReactNode;
  image?: string;
}

function Row({ item, left, draw, image }: RowProps) {
  // "Mina: hi" splits into "Mina:" and " hi", with any emoticons in between. Without a colon the
  // head is empty and the whole sentence is the tail, so the emoticons come first.
  const { head, tail } = split(makeDescriptionText(item));
  const contents = parseContents(item.bbsImage);
  const photoMark = contents.some(([kind]) => kind === 'P') ? ` [${t('photo')}]` : '';
  // `paramOf` gives an empty string for a missing value, and then no " : " is added to the tail
  // either.
  const post = item.reason === 'feeds' ? paramOf(item, 'message') : '';
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        {left}
        {item.mark === 'N' && (
          <Image
            role="img"
            source={images.icon_red_dot}
            aria-label={t('notification/unread')}
            style={styles.dot}
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.message}>
          {draw(head)}
          {contents.some(([kind]) => kind === 'E') && (
            <View style={styles.emoticon}>
              <SmallCommentContents contents={contents} size={emoticonSize} />
            </View>
          )}
          {draw(tail + photoMark + (post && ` : ${post}`))}
        </Text>
        <Text style={styles.time}>{timeAgo(item.updDatm)}</Text>
      </View>
      {!!image && <CachedImage source={{ uri: image }} style={styles.thumbnail} />}
      {item.reason === 'review' && (
        <CachedImage
          source={{
            uri: makeGoodsDefaultRepImage(Number(paramOf(item, 'shopId')), Number(paramOf(item, 'goodsNo'))),
          }}
          contentFit="contain"
          style={styles.thumbnail}
        />
      )}
    </View>
  );
}

const IconTile = ({ item: { categ } }: ItemProps) => (
  <View style={[styles.tile, categ === 'R' ? bg.primary_pink : bg.gray_10]}>
    <Image source={getMessageIcon(categ)} style={styles.icon} />
  </View>
);

/**
 * The placeholder lies under the profile picture at the same size, so it shows wherever the
 * picture doesn't cover it. For several senders a second blank face stands behind, and the front
 * one shrinks to make room.
 */
function Sender({ item }: ItemProps) {
  const isMany = isFromMany(item);
  return (
    <>
      {isMany && <Image source={images.no_profile} style={styles.behind} />}
      <View style={isMany ? styles.inFront : styles.alone}>
        <Image source={images.no_profile} style={styles.face} />
        {!!item.fromId && (
          <WebCacheImage source={{ uri: getProfileImgUri(item.fromId) }} style={styles.face} />
        )}
      </View>
    </>
  );
}

/**
 * 'ICP' isn't counted as a benefit by `isBenefit`, so it arrives here, yet it is drawn with an
 * icon in place of a face.
 */
export const NotificationItem = ({ item }: ItemProps) => (
  <Row
    item={item}
    left={item.categ === 'ICP' ? <IconTile item={item} /> : <Sender item={item} />}
    draw={(text) => notificationHeadTextFormat(text, item)}
  />
);

export const BenefitNotificationItem = ({ item }: ItemProps) => (
  <Row item={item} left={<IconTile item={item} />} draw={(text) => text} image={item.image} />
);

const square = (side: number) => ({ width: unit2x(side), height: unit2x(side) });
/**
 * The radius is half the side: `circle(40)` gets `unit2x(20)`. `as const` keeps `overflow` typed
 * as the literal 'hidden', which a style needs, where it would otherwise widen to `string`.
 */
const circle = (side: number) =>
  ({ ...square(side), borderRadius: unit2x(side / 2), overflow: 'hidden' }) as const;

/**
 * The dot sits 5 units outside the right edge of `left`, which is why that box is a plain square:
 * the clipping of `circle` would cut it off. In the same 40-unit box the faces of 26 and 27.5
 * overlap by 13.5 units.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.flexRow,
    width: unit2x(336),
    height: unit2x(75),
    marginLeft: unit2x(12),
    columnGap: unit2x(12),
    borderBottomWidth: unit2x(1),
    borderBottomColor: color.gray_50,
  },
  left: square(40),
  dot: { ...square(5), position: 'absolute', top: 0, right: unit2x(-5) },
  tile: { ...circle(40), ...layout.center },
  icon: square(20),
  alone: { ...circle(40), borderWidth: unit2x(0.5), borderColor: color.alpha_5 },
  behind: circle(26),
  inFront: {
    ...circle(27.5),
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderWidth: unit2x(1.5),
    borderColor: color.white,
  },
  face: { position: 'absolute', width: '100%', height: '100%' },
  texts: { flex: 1, rowGap: unit2x(3) },
  message: { ...font.baseR28, ...line2x(18), color: color.black1 },
  emoticon: {
    ...square(16),
    ...layout.center,
    marginHorizontal: unit2x(5),
    transform: [{ translateY: unit2x(Platform.OS === 'android' ? 4.5 : 1.5) }],
  },
  time: { ...font.baseR22, color: color.gray1 },
  thumbnail: { ...square(50), borderRadius: unit2x(8) },
});
