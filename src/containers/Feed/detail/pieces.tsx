/*
 * Holds the small parts from which a post's page is put together: swipeable photos, a page
 * counter, a row of hashtags and a hook that opens a cosmetic. None of them keeps state of its
 * own. The pager reports its position through a callback and the counter takes a position as a
 * prop, so whoever uses both has to hold the index between them.
 */
import { useNavigation } from '@react-navigation/native';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { toCosmeticId, type IdColumns } from '@/entities/cosmetic/identity';
import { hashTagsLimit } from '@/entities/post/record';
import { gotoCosmeticsDetail } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, getHitslop, unit2x } from '@/theme';

/**
 * The width and height size the carousel and each photo in it alike, so that one photo fills one
 * page.
 */
interface PhotoPagerProps {
  imageSources: readonly { uri: string }[];
  width: number;
  height: number;
  contentFit: 'cover' | 'contain';
  onIndexChange: (index: number) => void;
}

/** A post's photos on its page; a tap shows them on the whole screen. */
export function PhotoPager({ imageSources, contentFit, onIndexChange, ...size }: PhotoPagerProps) {
  const navigation = useNavigation();
  // A tap hands over the whole list along with the place of the photo: the third one opens with
  // initialIndex 2, while its label says 3, as people count from one.
  return (
    <Carousel
      {...size}
      data={imageSources}
      renderWindowSize={3}
      onIndexChange={onIndexChange}
      renderItem={({ item, index }) => (
        <Pressable
          role="link"
          aria-label={t('feed/photoNumber', index + 1)}
          onPress={() => navigation.navigate('FeedPhotoPages', { imageSources, initialIndex: index })}
        >
          <CachedImage source={item} contentFit={contentFit} style={[size, styles.photo]} />
        </Pressable>
      )}
    />
  );
}

/**
 * Takes an index that starts at zero and draws nothing for a single photo. The index is capped, so
 * an index of 4 left over from a longer list shows 3/3 when only 3 photos remain.
 */
export const PageCounter = ({
  index,
  count,
  style,
}: {
  index: number;
  count: number;
  style: StyleProp<TextStyle>;
}) => count > 1 && <Text style={style}>{`${Math.min(index + 1, count)}/${count}`}</Text>;

interface HashTagsProps {
  hashTags: string[];
  onClick: (tag: string) => void;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/**
 * Draws nothing when the list is empty or holds only empty strings, and cuts it at hashTagsLimit.
 * Keys are positions, so a tag that occurs twice causes no clash. The # is added for display only;
 * onClick gets the tag without it.
 */
export const HashTags = ({ hashTags, onClick, style, textStyle }: HashTagsProps) =>
  hashTags.some(Boolean) && (
    <View style={[styles.tags, style]}>
      {hashTags.slice(0, hashTagsLimit).map((tag, index) => (
        <Pressable key={index} role="link" hitSlop={getHitslop(5, 0, 10, 0)} onPress={() => onClick(tag)}>
          <Text numberOfLines={1} style={textStyle}>
            #{tag}
          </Text>
        </Pressable>
      ))}
    </View>
  );

/**
 * Gives a press handler that turns a row's id columns into a cosmetic id and opens its page. It is
 * debounced, so quick repeated taps don't open the page several times.
 */
export function useOpenCosmetic() {
  const navigation = useNavigation();
  return useDebouncedPress(
    (row: IdColumns) => gotoCosmeticsDetail(toCosmeticId(row), navigation),
    debounceDefaultTime(),
  );
}

const styles = StyleSheet.create({
  photo: { backgroundColor: color.gray_50 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: unit2x(6) },
});
