/*
 * Draws a grey card that gives the reason a post is hidden in place of its text and photo. The
 * menu button hands the whole record back to the caller, which decides what to offer.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { FEED_CARD_WIDTH } from './FeedCard';
import type { FeedRecord } from './record';

interface ReportedFeedProps {
  item: FeedRecord;
  /** The letter of the report; "X" when the operators hid the post. */
  type: string;
  onClickMenu: (item: FeedRecord) => void;
}

/** Stands in the own list for a post that was hidden. */
export function ReportedFeed({ item, type, onClickMenu }: ReportedFeedProps) {
  // A letter without a text of its own gets that of "O". For "X" the reason stands alone as the
  // only line under the heading; for other letters it is set into the `report/desc` sentence,
  // after a line of introduction.
  const reason = t(`report/type/${type}`, { defaultValue: t('report/type/O') });
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={t('header/more')}
        hitSlop={unit2x(10)}
        onPress={() => onClickMenu(item)}
        style={styles.menu}
      >
        <Image source={images.ic_24_etc_white} style={styles.icon} />
      </Pressable>
      <Text style={styles.title}>{t('feed/report/header/title')}</Text>
      {type !== 'X' && <Text style={styles.line}>{t('feed/report/title')}</Text>}
      <Text style={styles.line}>{type === 'X' ? reason : t('report/desc', reason)}</Text>
    </View>
  );
}

/**
 * No height is set, so the card grows with the length of the reason.
 */
const styles = StyleSheet.create({
  card: {
    width: FEED_CARD_WIDTH,
    padding: unit2x(10),
    paddingBottom: unit2x(36),
    borderRadius: unit2x(10),
    backgroundColor: color.gray_400,
  },
  menu: { alignSelf: 'flex-end' },
  icon: { width: unit2x(20), height: unit2x(20) },
  title: { ...font.baseB28, marginVertical: unit2x(8), textAlign: 'center', color: color.white },
  line: { ...font.baseR24, ...line2x(16), textAlign: 'center', color: color.white },
});
