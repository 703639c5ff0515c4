/*
 * Draws the board of the matching mission: a background, a point gauge and one row for each
 * matching type. Fixed pictures and titles are joined with the shared matching info by type, and
 * that same type picks the done flag out of the progress. An open row leads to the page of its
 * matching, and a done one can't be pressed.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { matchTypes, POPUP_INFO } from '@/entities/mission/onboarding/matchings';
import { PointGauge } from '@/entities/mission/onboarding/PointGauge';
import { useOnboardingProgress } from '@/entities/mission/onboarding/useOnboarding';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * The keys have to match the entries of matchTypes, as getMissions looks each one up here. The
 * title keys don't always follow the type: goodsMatch uses the cosmeticMatch text.
 */
const missions = {
  skinMatch: { image: images.skin_matching_icon_2, title: 'matching/onboarding/mission/title/skinMatch' },
  goodsMatch: {
    image: images.cosmetic_matching_icon,
    title: 'matching/onboarding/mission/title/cosmeticMatch',
  },
  personalColorMatch: {
    image: images.personal_color_matching_icon,
    title: 'matching/onboarding/mission/title/personalMatch',
  },
  faceMatch: { image: images.face_matching_icon, title: 'matching/onboarding/mission/title/faceMatch' },
};

/**
 * Later spreads win, so a picture or title given above replaces one of the same name in
 * POPUP_INFO, while routePage and matchTitle come from there. The rows follow the order of
 * matchTypes.
 */
const getMissions = () => matchTypes.map((type) => ({ ...POPUP_INFO[type], ...missions[type], type }));

/**
 * Derived from the joined result, so a field added to either source reaches the row without a
 * second declaration.
 */
type Mission = ReturnType<typeof getMissions>[number];

function MissionStatusItem({ image, title, routePage, matchTitle, isDone }: Mission & { isDone: boolean }) {
  // The flag picks the last part of the text key: a done row reads
  // 'matching/onboarding/mission/button/completed'. The same text ends the accessible label after
  // the matching's title, which tells the otherwise equal buttons apart.
  const text = t(`matching/onboarding/mission/button/${isDone ? 'completed' : 'default'}`);
  return (
    <View style={styles.row}>
      <Image source={image} style={styles.picture} />
      <RichText text={t(title)} style={styles.title} />
      <Pressable
        role="button"
        aria-label={`${t(matchTitle)} ${text}`}
        disabled={isDone}
        onPress={() => navigation.navigate(routePage)}
        style={[styles.button, isDone && styles.done]}
      >
        <Text style={styles.buttonText}>{text}</Text>
      </Pressable>
    </View>
  );
}

/**
 * The background is the first child and absolutely placed, so it lies under the rest and takes no
 * room in the column.
 */
export function MatchOnboardingBoard() {
  const progress = useOnboardingProgress();
  return (
    <View style={styles.board}>
      <Image source={images.img_match_board_bg} style={styles.ground} />
      <Text role="heading" style={styles.heading}>
        {t('matching/onboarding/gauge')}
      </Text>
      <View style={styles.status}>
        <PointGauge look="board" totalPoint={progress.totalPoint} pointRate={progress.pointRate} />
      </View>
      {getMissions().map((mission) => (
        <MissionStatusItem key={mission.type} {...mission} isDone={progress[mission.type]} />
      ))}
    </View>
  );
}

/**
 * The fixed height has to hold everything: with four rows it is 100 of padding, 88 for the gauge,
 * 4 × 90 for rows and 4 × 10 for gaps, which makes 588 of 632. The heading is placed absolutely
 * inside the top padding and adds nothing.
 */
const styles = StyleSheet.create({
  board: { height: unit2x(632), rowGap: unit2x(10), paddingTop: unit2x(100), paddingHorizontal: unit2x(15) },
  ground: { position: 'absolute', top: 0, left: 0, width: unit2x(360), height: unit2x(632) },
  heading: {
    ...font.baseB44,
    position: 'absolute',
    top: unit2x(44),
    alignSelf: 'center',
    color: color.black3,
  },
  status: {
    height: unit2x(88),
    paddingTop: unit2x(44),
    paddingHorizontal: unit2x(22),
    borderRadius: unit2x(10),
    backgroundColor: color.gray_10,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(10),
    height: unit2x(90),
    paddingHorizontal: unit2x(14),
    borderWidth: 1,
    borderColor: color.gray_90,
    borderRadius: unit2x(10),
    backgroundColor: color.white,
  },
  picture: { width: unit2x(66), height: unit2x(66) },
  title: { ...font.baseB30, flex: 1, lineHeight: unit2x(21), color: color.black3 },
  button: {
    width: unit2x(88),
    height: unit2x(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(15),
    backgroundColor: color.primary_pink,
  },
  done: { backgroundColor: color.gray6 },
  buttonText: { ...font.baseB26, color: color.white },
});
