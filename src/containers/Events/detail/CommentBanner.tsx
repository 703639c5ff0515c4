/*
 * Shows a bar with the number of comments on an event and opens the comments screen when pressed.
 * It also opens that screen by itself when the event was reached from a push that points at a
 * comment. To do so just once, it clears the push values from the route before navigating.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { CATEGORY_CLASS_COMMENTS } from '@/api/graphql/boards';
import type { OnAddComment } from '@/entities/comment/board/types';
import { useCommentCount } from '@/entities/comment/board/useCommentCount';
import { getEventCommentLikePushParamsFactory } from '@/entities/comment/likePush';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bg, bottomSpace, c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { EventDetailParams } from '../routes';

export function CommentBanner({
  bbsId,
  onAddComment,
  params,
}: {
  bbsId: number;
  onAddComment: OnAddComment;
  params: EventDetailParams;
}) {
  // The defaults describe an ordinary visit: no push and no comment to jump to.
  const { idx = 0, stsCd = '', fromPush = false, pivotCommentIndex = 0, isPivotCommentReply = true } = params;
  const screen = useNavigation();
  const count = useCommentCount(CATEGORY_CLASS_COMMENTS, String(bbsId));
  const open = () =>
    navigation.navigate('Comments', {
      fromPush,
      bbsId,
      pivotCommentIndex,
      onAddComment,
      isPivotCommentReply,
      likePushParamsFactory: getEventCommentLikePushParamsFactory(idx, stsCd),
    });

  // An effect event sees the latest props without being a dependency, so a new onAddComment on a
  // later render does not run the effect again.
  const followPush = useEffectEvent(() => {
    // Coming back must not open them again.
    screen.setParams({ fromPush: false, pivotCommentIndex: 0 });
    // Clearing the route does not change the values this render has already read, so the comments
    // screen still receives fromPush as true and the original index.
    open();
  });
  useEffect(() => {
    // The conversion also handles an index given as text: '0' and 0 both mean none, and text that
    // is not a number gives NaN and opens nothing.
    if (fromPush && Number(pivotCommentIndex)) followPush();
  }, [fromPush, pivotCommentIndex]);

  // While the count is unknown only the word is shown; a count of 0 is a real result and is
  // displayed.
  return (
    <Pressable role="button" onPress={open} style={styles.banner}>
      <Text style={[font.baseB30, c.white, layout.flex]}>
        {count === undefined ? t('comments') : `${t('comments')} ${count}`}
      </Text>
      <Image source={images.icon_event_comment_banner_next} style={styles.arrow} />
    </Pressable>
  );
}

/**
 * The bottom space is added to the height and again as padding, which leaves the content its full
 * 48 above the screen's lower edge.
 */
const styles = StyleSheet.create({
  banner: {
    ...layout.flexRow,
    ...bg.gray_850,
    height: unit2x(48) + bottomSpace,
    paddingHorizontal: unit2x(15),
    paddingBottom: bottomSpace,
  },
  arrow: { width: unit2x(16), height: unit2x(16) },
});
