/*
 * Shows sample comment attachments together on one page: four kinds of cards in a single comment,
 * and below them the view for an emoticon group that is not active.
 */
import { View } from 'react-native';
import { previewFactories } from '@/shared/links';
import { getProductImgUri, getYoutubeThumbnailUrl } from '@/store/urls/content';
import { unit2x } from '@/theme';
import { createCommentContents } from './contents';
import { CommentContents } from './contents/CommentContents';
import { DeactiveEmoticonGroup } from './emoticon/DeactiveEmoticonGroup';

export const title = '댓글 첨부';

const picture = getProductImgUri(10, 10_001);
const shade = { id: 1, name: '01 피치 베이지', color: 'f0b49a' };

/**
 * Built with the same builder that the composer uses for a draft, so the sample has the form of a
 * sent comment.
 */
const contents = createCommentContents()
  .preview(previewFactories.cosmetics(10, 10_001, picture, '맑은 결 토너', '하루결', shade))
  .preview(
    previewFactories.video(10_001, 501, getYoutubeThumbnailUrl('sample-501'), '한 달 써 봤어요', '솔솔언니'),
  )
  .preview(previewFactories.eventDetail(1, picture, '봄맞이 댓글 이벤트'))
  .preview(previewFactories.trend(picture, '올봄에 가장 갖고 싶은 색은?', 1, 'S'))
  .build();

export const Content = () => (
  <View style={{ padding: unit2x(15), gap: unit2x(20) }}>
    <CommentContents contents={contents} />
    <DeactiveEmoticonGroup group={2} />
  </View>
);
