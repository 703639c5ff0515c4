import { useState } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { logEmptyThirdLine, PostText, type PostTextProps } from '@/entities/post/PostText';
import { t } from '@/store/texts';
import { isAndroid } from '@/store/utils/platform';
import { color, font, unit2x } from '@/theme';
import { needsReadMore } from './readMore';

interface FeedTextProps extends Pick<PostTextProps, 'text' | 'lineLimit' | 'useParser'> {
  textStyle?: StyleProp<TextStyle>;
}

/** A post's text on its page. Under a line limit it says when there is more. */
export function FeedText({ textStyle, ...text }: FeedTextProps) {
  const [hasMore, setHasMore] = useState(false);
  return (
    <>
      <PostText
        {...text}
        style={textStyle}
        onTextLayout={(event) => {
          logEmptyThirdLine?.(event);
          if (needsReadMore(event.nativeEvent.lines, isAndroid())) setHasMore(true);
        }}
      />
      {hasMore && !!text.lineLimit && <Text style={styles.more}>{t('readMore')}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  more: { ...font.baseR30, marginHorizontal: unit2x(15), color: color.gray_400 },
});
