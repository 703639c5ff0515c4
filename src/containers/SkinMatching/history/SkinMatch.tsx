/*
 * Draws a skin type as a row of picture and text, and supplies the empty state and the way to a
 * new test that go with it. Lines without content are left out, so the same row serves a dated
 * test, a choice and the person's kept type.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EmptyHistory } from '@/components/History';
import { CachedImage } from '@/components/Pictures';
import { calculateTypeNo } from '@/entities/skinType/skinType';
import { useSkinType } from '@/entities/skinType/useSkinType';
import { getFullDotFormattedDate } from '@/store/dates';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getSkinMatchingHistoryThumbnail } from '@/store/urls/media';
import { color, font, layout, unit2x } from '@/theme';

/**
 * With skipInformation the introduction begins at its progress page instead of its entrance.
 */
export const rematch = () => navigation.push('SkinMatchingIntroduction', { skipInformation: true });

export const Empty = () => (
  <EmptyHistory
    text={t('skinMatching/history/empty')}
    label={t('skinMatching/history/empty/button')}
    onPress={rematch}
  />
);

interface SkinMatchProps {
  /**
   * Used as it is to look up the name, but passed through calculateTypeNo for the thumbnail.
   */
  skinTypeNo: number;
  /**
   * Text that is ready to show, not scores. An empty one drops its line.
   */
  skinConcern: string;
  /**
   * The unformatted creation time of the test. Choices and the kept type come without it.
   */
  matchDate?: string;
  isMyType?: boolean;
}

export function SkinMatch({ skinTypeNo, skinConcern, matchDate, isMyType }: SkinMatchProps) {
  // Without a name the whole line is dropped, so its suffix never stands alone.
  const name = useSkinType(skinTypeNo)?.name;
  return (
    <View style={styles.row}>
      <CachedImage
        source={{ uri: getSkinMatchingHistoryThumbnail(calculateTypeNo(skinTypeNo)) }}
        style={styles.picture}
      />
      <View style={styles.lines}>
        {isMyType && <Text style={styles.mine}>내 타입</Text>}
        {!!name && (
          <Text numberOfLines={1} style={styles.name}>{`${name} ${t('skinMatching/history/type')}`}</Text>
        )}
        {!!skinConcern && (
          <Text numberOfLines={1} style={styles.concern}>
            {t('skinMatching/result/concernType', skinConcern)}
          </Text>
        )}
        {!!matchDate && <Text style={styles.date}>{getFullDotFormattedDate(matchDate)}</Text>}
      </View>
    </View>
  );
}

/**
 * flex: 1 on the lines limits them to the width beside the picture, so a long name is cut to one
 * line instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { ...layout.flexRow, flex: 1, gap: unit2x(14) },
  picture: { width: unit2x(72), height: unit2x(72), borderRadius: unit2x(20) },
  lines: { flex: 1, gap: unit2x(2) },
  mine: {
    ...font.baseB20,
    alignSelf: 'flex-start',
    paddingHorizontal: unit2x(8),
    paddingVertical: unit2x(2),
    borderRadius: unit2x(10),
    color: color.white,
    backgroundColor: color.primary_pink,
  },
  name: { ...font.baseB32, color: color.gray_900 },
  concern: { ...font.baseR26, color: color.gray_800 },
  date: { ...font.baseR24, color: color.gray_400 },
});
