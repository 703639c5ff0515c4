import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { gotoUserProfile, usePushThrottle } from '@/shared/links';
import { loadCommentBanner } from '@/store/actions';
import { timeAgo } from '@/store/dates/relative';
import { dispatchStore } from '@/store/rootStore';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { UserProfileImage } from '../../person/UserProfileImage';
import { isWhiteListUser } from '../../person/whiteList';
import type { OnClickLike, ToggleLike } from '../board/types';
import {
  getCommentNick,
  getCommentProfileUri,
  getDeleteMessege,
  isBeautyCreatorComment,
  type Comment,
} from '../comment';
import { parseContents } from '../contents';
import { CommentContents } from '../contents/CommentContents';
import { CommentText } from './CommentText';
import { useCommentLike } from './useCommentLike';

export interface RowProps {
  item: Comment;
  category: number;
  onClickLike?: OnClickLike;
  onChangeLike?: ToggleLike;
}

interface CommentRowProps extends RowProps {
  onReply: () => void;
  /** Below everything, also when the comment was removed. */
  children?: ReactNode;
}

/** What the rows of boards and of threads have in common. */
export function CommentRow({ item, category, onReply, children, ...likes }: CommentRowProps) {
  const navigation = useNavigation();
  const pushWithThrottle = usePushThrottle();
  const like = useCommentLike(item, likes.onClickLike, likes.onChangeLike);
  const { idx, userId, memId, indent } = item;
  const name = getCommentNick(item);
  const isCreator = isBeautyCreatorComment(item);
  const removal = getDeleteMessege(item.useYn);

  const writer = isCreator && memId ? { isCreator, id: memId } : { id: userId };
  const openWriter = () => pushWithThrottle(() => gotoUserProfile(writer, navigation));
  const openMenu = () => dispatchStore(loadCommentBanner(true, category, idx, isMe(userId), userId));

  return (
    <View role="article" style={[styles.row, indent > 0 && styles.reply]}>
      <Pressable role="button" aria-label={t('comments/writer', name)} onPress={openWriter}>
        <UserProfileImage
          user={{ image: { uri: getCommentProfileUri(item), cache: 'web' } }}
          style={[styles.face, indent > 0 && styles.smallFace]}
        />
      </Pressable>
      <View style={styles.body}>
        <View style={styles.head}>
          <Text role="link" numberOfLines={1} style={styles.name} onPress={openWriter}>
            {name}
          </Text>
          {(isCreator || isWhiteListUser(userId)) && (
            <Image source={images.icon_partner} style={styles.badge} />
          )}
          <Text style={[styles.note, styles.time]}>{timeAgo(item.ymdt)}</Text>
          {!removal && (
            <Pressable
              role="button"
              aria-label={t('comments/menu')}
              hitSlop={layout.hitSlop}
              onPress={openMenu}
            >
              <Image source={images.ic_24_etc} style={styles.menu} />
            </Pressable>
          )}
        </View>
        {removal ? (
          <Text style={styles.removal}>{removal}</Text>
        ) : (
          <>
            {!!item.comm && <CommentText item={item} />}
            <CommentContents contents={parseContents(item.image)} />
            <View style={styles.actions}>
              <ToggleMark
                label={t('comments/like')}
                count={like.count}
                isOn={like.isOn}
                on={images.icon_like_thumb_on}
                off={images.icon_like_thumb_off}
                size={18}
                owner={idx}
                hitSlop={layout.hitSlop}
                style={styles.like}
                onPress={like.toggle}
              >
                {like.count > 0 && <Text style={styles.note}>{like.count}</Text>}
              </ToggleMark>
              <Pressable role="button" hitSlop={layout.hitSlop} onPress={onReply}>
                <Text style={styles.note}>{t('comments/reply')}</Text>
              </Pressable>
            </View>
          </>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingHorizontal: unit2x(15), gap: unit2x(10) },
  reply: { paddingLeft: unit2x(65) },
  face: { width: unit2x(40), height: unit2x(40), borderRadius: unit2x(20), backgroundColor: color.gray_50 },
  smallFace: { width: unit2x(30), height: unit2x(30) },
  body: { flex: 1, gap: unit2x(3) },
  head: { ...layout.flexRow, minHeight: unit2x(20) },
  name: { ...font.baseB26, flexShrink: 1, color: color.black3 },
  badge: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(2) },
  note: { ...font.baseR24, color: color.gray_400 },
  time: { flexGrow: 1, flexShrink: 0, marginHorizontal: unit2x(6) },
  menu: { width: unit2x(20), height: unit2x(20), opacity: 0.5 },
  removal: { ...font.baseR28, ...line2x(20), color: color.gray_400 },
  actions: { ...layout.flexRow, marginTop: unit2x(2), gap: unit2x(14) },
  like: { ...layout.flexRow, gap: unit2x(3) },
});
