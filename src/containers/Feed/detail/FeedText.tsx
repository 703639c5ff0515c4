import { ReadMoreText } from '@/components/ReadMore';
import { logEmptyThirdLine, PostText, type PostTextProps } from '@/entities/post/PostText';

/** A post's text on its page, above its comments. */
export const FeedText = ({ text, style }: Pick<PostTextProps, 'text' | 'style'>) => (
  <ReadMoreText owner="post" style={style} onTextLayout={logEmptyThirdLine}>
    <PostText text={text} />
  </ReadMoreText>
);
