/*
 * Shows one video review in full on a dark scrolling page: the writer, the date and the text. All
 * of it comes from the item in the route's params, so the page has no loading or error state of
 * its own.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { useCloseWithWriter } from '@/entities/person/useCloseWithWriter';
import { ReviewText, ReviewWriter } from '@/entities/review/parts';
import { reviewDate } from '@/entities/review/record';
import { t } from '@/store/texts';
import { c, font, unit2x } from '@/theme';
import { DarkPage } from '../parts/DarkPage';

/** The whole text of a video review, which its viewer cuts short. */
export default function RozozaDetail({ route }: ScreenProps<'RozozaDetail'>) {
  // The item brings only an ID and a nickname for the writer, so the member fields of
  // ReviewWriter's review are filled with null, and the ID is turned into a string for it.
  const { USER_ID, NICK, YMD, ANS_NOTE } = route.params.item;
  useCloseWithWriter(USER_ID);
  return (
    <DarkPage title={t('rozozaReview/detailTitle')}>
      <ScrollView contentContainerStyle={styles.content}>
        <ReviewWriter
          isDark
          review={{ userId: String(USER_ID), nickname: NICK, memId: null, memImg: null, memNm: null }}
        >
          <Text style={[font.numberR24, c.gray1]}>{reviewDate(YMD)}</Text>
        </ReviewWriter>
        <ReviewText isDark text={ANS_NOTE} />
      </ScrollView>
    </DarkPage>
  );
}

const styles = StyleSheet.create({ content: { padding: unit2x(15), gap: unit2x(10) } });
