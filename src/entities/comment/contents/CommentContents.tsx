/*
 * Turns the attachments of a comment into views. CommentContents stacks every kind in a column,
 * each entry passing through draw and link previews further through drawPreview, which picks the
 * card by the preview's type; SmallCommentContents picks out the emoticons and skips the rest. An
 * entry or type without a drawing yields null, so one odd attachment doesn't keep the others from
 * showing.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { CachedImage, type RemoteImage } from '@/components/Pictures/CachedImage';
import { previewTypes, type PreviewCard, type PushLink } from '@/shared/links';
import { t } from '@/store/texts';
import { makeCommentImageUrl } from '@/store/urls/media';
import { color, unit2x } from '@/theme';
import type { CosmeticOption } from '../../cosmetic/CosmeticOptionIcon';
import type { CommentContent } from '../contents';
import { Emoticon } from '../emoticon/Emoticon';
import { CosmeticsPreview, EventDetailPreview, TrendPreview, VideoPreview } from './previews';

type ContentsProps = { contents: readonly CommentContent[] | null | undefined };

/** The attachments under a comment's text. */
export function CommentContents({ contents }: ContentsProps) {
  if (!contents?.length) return null;
  return (
    <View style={styles.column}>
      {contents.map((entry, place) => (
        <View key={place}>{draw(entry)}</View>
      ))}
    </View>
  );
}

/** The emoticons alone, for places that show a comment in one line. */
export const SmallCommentContents = ({
  contents,
  size,
}: ContentsProps & { size?: { width: number; height: number } }) =>
  contents?.map(
    (entry, place) =>
      entry[0] === 'E' && <Emoticon key={place} group={entry[1]} index={entry[2]} {...size} />,
  );

function draw(entry: CommentContent) {
  switch (entry[0]) {
    case 'E':
      return <Emoticon group={entry[1]} index={entry[2]} />;
    case 'P':
      return (
        <Photo imageSource={{ uri: makeCommentImageUrl(entry[1]) }} width={entry[2]} height={entry[3]} />
      );
    case 'I':
      // The card is made from the description, so a link without one draws nothing. A description
      // without a link still gets its card.
      return entry[2] && drawPreview(entry[1], entry[2]);
    default:
      return null;
  }
}

function drawPreview(link: PushLink | null | undefined, desc: PreviewCard) {
  const { type, imageUri, title, subTitle, option, trendType } = desc;
  // What the four cards share. Without an imageUri the source itself is undefined, not an object
  // with an undefined uri.
  const card = { link, title, subTitle, imageSource: imageUri ? { uri: imageUri } : undefined };
  switch (type) {
    case previewTypes.Cosmetics:
      // Cosmetics are shared with their whole option.
      return <CosmeticsPreview {...card} option={option as CosmeticOption | undefined} />;
    case previewTypes.Video:
      return <VideoPreview {...card} />;
    case previewTypes.eventDetail:
      return <EventDetailPreview {...card} />;
    case previewTypes.Trend:
      return <TrendPreview {...card} trendType={trendType} />;
    // Reached by a preview type that has no card. The four cases match the list behind hasCard in
    // contents.ts, so a new card has to be added in both places.
    default:
      return null;
  }
}

type PhotoProps = { imageSource: RemoteImage; width?: number; height?: number };

/**
 * The width is fixed and the height follows the stored ratio: 400 by 600 gives unit2x(120) times
 * 1.5. A photo without both sizes is drawn as a square. For entries from parseContents the ratio
 * is at most 3, which limits how much of the board a photo can take.
 */
function Photo({ imageSource, width, height }: PhotoProps) {
  const navigation = useNavigation();
  return (
    <Pressable
      role="button"
      aria-label={t('comments/photo')}
      onPress={() => navigation.navigate('PhotoPage', { imageSources: [imageSource] })}
    >
      <CachedImage
        source={imageSource}
        style={[styles.photo, { height: unit2x(120) * (width && height ? height / width : 1) }]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', paddingVertical: unit2x(4), gap: unit2x(10) },
  photo: { width: unit2x(120), borderRadius: unit2x(5), backgroundColor: color.gray_50 },
});
