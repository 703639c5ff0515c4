/*
 * Closes a result page with a band that leads to another matching, two action buttons and the
 * explanatory texts. Starting another matching is handled here through the app's navigation, while
 * both actions are left to the parent's callbacks. The texts come from numbered keys, and their
 * grouping is fixed in the markup.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bottomSpace, c, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Button, Icon, look } from '../parts';

interface NoticeProps {
  /**
   * Called by the button on the right, whose title is the 'opinion' text.
   */
  onClickResultShare: () => void;
  onClickRequestCosmeticMatching: () => void;
}

/**
 * paragraph(2) reads 'cosmetic/matching/notice/desc/2'. Paragraph 1 stands alone, 2 to 4 are
 * bullets under their own heading, and 5 to 7 follow as plain text; a new number has to be added
 * to one of these lists to appear.
 */
const paragraph = (n: number) => t(`cosmetic/matching/notice/desc/${n}`);

/** What can be done next, and how a result is to be read. */
export function CosmeticMatchingNotice({ onClickResultShare, onClickRequestCosmeticMatching }: NoticeProps) {
  // Debounced, so that quick repeated taps don't navigate several times.
  const matchAnother = useDebouncedPress(() => navigation.navigate('CosmeticMatching'));
  return (
    <>
      <View style={styles.band}>
        <Text style={[look.title, c.white]}>{t('cosmetic/matching/result/otherMatching/title')}</Text>
        <Pressable role="button" onPress={matchAnother} style={[look.row, styles.pill]}>
          <Icon source={images.cosmeticMatching_icon} size={30} />
          <Text style={[font.baseB28, c.black3]}>{t('cosmetic/matching/result/otherMatching/button')}</Text>
        </Pressable>
      </View>
      <View style={styles.notice}>
        <View style={look.ends}>
          <Button
            title={t('cosmetic/matching/result/share')}
            onPress={onClickResultShare}
            style={styles.action}
          />
          <Button
            title={t('cosmetic/matching/result/opinion')}
            onPress={onClickRequestCosmeticMatching}
            style={styles.action}
          />
        </View>
        <Text role="heading" style={styles.title}>
          {t('cosmetic/matching/notice/title')}
        </Text>
        <Text style={look.note}>{paragraph(1)}</Text>
        <View style={styles.points}>
          <Text style={[look.note, font.baseB24]}>{t('cosmetic/matching/notice/desc/title')}</Text>
          {[2, 3, 4].map((n) => (
            <Text key={n} style={look.note}>{`• ${paragraph(n)}`}</Text>
          ))}
        </View>
        {[5, 6, 7].map((n) => (
          <Text key={n} style={look.note}>
            {paragraph(n)}
          </Text>
        ))}
      </View>
    </>
  );
}

/**
 * The pill's radius of 22 is half its height of 44, which makes its ends fully round; the two have
 * to change together. The gap between the action buttons isn't set anywhere: it is what two widths
 * of 158 leave in the row. The bottom space is added after scaling, as it isn't in design points.
 * The bullets stand closer together, at 8, than the other paragraphs, at 14.
 */
const styles = StyleSheet.create({
  band: {
    height: unit2x(130),
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: unit2x(14),
    backgroundColor: color.matching_blue,
  },
  pill: {
    width: unit2x(206),
    height: unit2x(44),
    borderRadius: unit2x(22),
    justifyContent: 'center',
    columnGap: unit2x(6),
    backgroundColor: color.white,
  },
  notice: {
    rowGap: unit2x(14),
    paddingHorizontal: unit2x(15),
    paddingTop: unit2x(30),
    paddingBottom: unit2x(44) + bottomSpace,
  },
  action: { width: unit2x(158) },
  title: { ...font.baseB28, marginTop: unit2x(26), marginBottom: unit2x(6), color: color.black3 },
  points: { rowGap: unit2x(8) },
});
