/*
 * Draws the card that opens a review page, with the writer's beauty profile and a link to change
 * it. Both exported cards share one component and differ in their title and in the `logOnFocus`
 * flag, which is passed on to the profile hook. Without a saved profile just the title remains.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useBeautyProfile } from '@/entities/person/beautyProfile/useBeautyProfile';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { shortened } from '@/store/utils/text';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { ReviewBoxContainer } from './cards';

/**
 * `Array.from` counts code points, so an emoji stored as a surrogate pair counts once and not
 * twice. A nickname of 11 stays whole; from 12 on it goes through `shortened` with 8.
 */
const shorten = (nickname: string) => (Array.from(nickname).length >= 12 ? shortened(nickname, 8) : nickname);

/**
 * The `!!` turns an empty string into false, since React Native accepts strings only inside a
 * `Text`. A tile with neither part keeps its height and stays blank.
 */
const IntroductionItem = ({ main, aside }: { main?: string; aside?: string }) => (
  <View style={styles.item}>
    {!!main && <Text style={[styles.itemText, font.baseB28]}>{main}</Text>}
    {!!aside && (
      <Text numberOfLines={1} style={styles.itemText}>
        {aside}
      </Text>
    )}
  </View>
);

/** Shows with which beauty profile the review will stand, if there is one. */
function IntroductionCard({ title, logOnFocus }: { title: string; logOnFocus: boolean }) {
  // Only the value 'Y' shows the profile. Otherwise the card's sole child is false, and the card
  // then draws no line under its title.
  const { userProfile, savedProfile } = useBeautyProfile(logOnFocus);
  // Debounced, so that a quick double press doesn't push the profile screen twice. It is called
  // without arguments below, which keeps the press event out of it.
  const change = useDebouncedPress(() => navigation.push('BeautyProfile', {}));
  return (
    <ReviewBoxContainer title={title}>
      {savedProfile === 'Y' && (
        <>
          <Text style={styles.question}>
            {t('mediaReviewInput/introduction/question/title', shorten(getNickname()))}
          </Text>
          <View style={styles.items}>
            <IntroductionItem main={userProfile.personalColorName} />
            <IntroductionItem main={userProfile.skinType} aside={userProfile.skinConcern} />
          </View>
          <Pressable role="link" hitSlop={layout.hitSlop} onPress={() => change()} style={styles.centred}>
            <Text style={[styles.small, styles.underlined]}>
              {t('mediaReviewInput/introduction/change/userProfile')}
            </Text>
          </Pressable>
        </>
      )}
    </ReviewBoxContainer>
  );
}

/**
 * The title takes the nickname in full, while the question inside the card uses the shortened one.
 */
export const MediaReviewIntroduction = () => (
  <IntroductionCard logOnFocus title={t('mediaReviewInput/introduction/title', getNickname())} />
);

/**
 * Its title takes no nickname, but the question inside the card still does.
 */
export const ReviewIntroduction = () => (
  <IntroductionCard logOnFocus={false} title={t('questionReview/introduction/title')} />
);

/**
 * The tiles have a fixed height of 44 units, and `aside` is held to one line to fit it.
 */
const styles = StyleSheet.create({
  question: { ...font.baseM30, ...line2x(22), color: color.black3, textAlign: 'center' },
  items: { gap: unit2x(10) },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(4),
    height: unit2x(44),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(8),
    backgroundColor: color.gray_10,
  },
  itemText: { ...font.baseR26, color: color.gray_800 },
  centred: { alignSelf: 'center' },
  small: { ...font.baseR26, ...line2x(19), color: color.gray_400 },
  underlined: { textDecorationLine: 'underline' },
});
