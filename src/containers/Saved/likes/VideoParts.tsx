/*
 * Draws the inside of a saved video, its thumbnail beside or above the title, channel line and
 * views, and leaves press and layout to the parent. That is why it returns a fragment: the
 * parent's flex direction and gap apply straight to the two parts.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SavedVideoRow } from '@/api/endpoints/likes';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { getYoutubeThumbnailUrl } from '@/store/urls/youtube';
import { unitNumber } from '@/store/utils/text';
import { color, font, layout, line2x, unit2x } from '@/theme';

/** A row sets these two side by side, a card one above the other. */
export const VideoParts = ({ item }: { item: SavedVideoRow }) => (
  <>
    <CachedImage source={{ uri: getYoutubeThumbnailUrl(item.C06) }} style={styles.thumbnail} />
    <View style={styles.words}>
      <Text numberOfLines={2} style={styles.title}>
        {item.C03}
      </Text>
      <Text numberOfLines={1} style={styles.line}>
        {item.C07}
      </Text>
      <Text style={styles.line}>
        {t('viewCount')} {unitNumber(item.C08)}
      </Text>
    </View>
  </>
);

/**
 * The thumbnail keeps a fixed size, and the words may shrink, so a long title wraps within a row.
 */
const styles = StyleSheet.create({
  thumbnail: { ...layout.thumbBorder, width: unit2x(156), height: unit2x(86), borderRadius: unit2x(10) },
  words: { flexShrink: 1 },
  title: { ...font.baseR28, ...line2x(18), marginBottom: unit2x(3), color: color.gray_800 },
  line: { ...font.baseR26, ...line2x(17.5), color: color.gray_400 },
});
