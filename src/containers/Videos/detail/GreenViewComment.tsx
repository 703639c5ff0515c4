/*
 * Shows one comment as a single pressable row: the writer's name, a small emoticon and the text,
 * with an animated picture on the upper edge. The whole row calls `showComments`. The animation
 * belongs to the mounted component, not to the comment, so a new comment does not restart it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, Text } from 'react-native';
import { getPropsForParsedText, ParsedText } from '@/components/RichText';
import type { Comment } from '@/entities/comment/comment';
import { getAdditionalComment, parseContents } from '@/entities/comment/contents';
import { SmallCommentContents } from '@/entities/comment/contents/CommentContents';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { showRecommEmoticon } from './aids';

/**
 * Shared by the emoticon in the comment and the animated picture, so both have the same size.
 */
const emoticonSize = { width: unit2x(28), height: unit2x(28) };

/** The newest comment in one line, as an invitation to the others. */
export function GreenViewComment({ comment, showComments }: { comment?: Comment; showComments: () => void }) {
  const navigation = useNavigation();
  // Starts at 0, which keeps the picture invisible until the animation scales it. The lazy
  // initialiser creates the value once instead of on each render.
  const [scaleAnim] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The helper returns a function that starts the animation, hence the second pair of brackets.
    showRecommEmoticon(scaleAnim)();
    return () => scaleAnim.stopAnimation();
  }, [scaleAnim]);

  // Stands below the hooks because they must run on each render. A missing comment, an empty
  // nickname or a `useYn` other than 'Y' shows no row at all.
  if (!comment?.nick || comment.useYn !== 'Y') return null;
  return (
    <Pressable role="button" hitSlop={layout.largeHitSlop} style={styles.row} onPress={showComments}>
      <Text numberOfLines={1} style={styles.nick}>
        {comment.nick}
      </Text>
      <SmallCommentContents contents={parseContents(comment.image)} size={emoticonSize} />
      <ParsedText numberOfLines={1} parse={getPropsForParsedText(navigation)} style={styles.text}>
        {(comment.comm ?? '') + getAdditionalComment(comment)}
      </ParsedText>
      <Animated.Image
        source={images.recommed_emoticon}
        style={[styles.emoticon, { transform: [{ scale: scaleAnim }] }]}
      />
    </Pressable>
  );
}

/**
 * The picture is 28 high and begins 14 above the row, so half of it sticks out.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.flexRow,
    height: unit2x(44),
    marginTop: unit2x(16),
    paddingHorizontal: unit2x(12),
    gap: unit2x(8),
    borderRadius: unit2x(10),
    backgroundColor: color.black5,
  },
  nick: { ...font.baseB26, maxWidth: unit2x(110), color: color.white },
  text: { ...font.baseR26, flex: 1, color: color.gray_c },
  emoticon: { ...emoticonSize, position: 'absolute', top: unit2x(-14), right: unit2x(8) },
});
