/*
 * Draws the pieces of the review form between its header and the attachments, plus the text of the
 * point guide. None of them keeps state: values arrive as props, and a press is reported through a
 * callback to the owner, which passes new values down. `Section` gives the votes, tags and comment
 * a common titled frame. Scores and tags depend on agreements with the owner, namely the position
 * in a list for scores and the text itself for tags.
 */
import { Fragment, type ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { t } from '@/store/texts';
import { bd, bottomSpace, c, color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ReviewGoods, ReviewSubject } from '../input/goods';
import { Rating } from '../parts/Rating';
import { ReviewInputCosmetic } from '../parts/ReviewInputCosmetic';

/**
 * Used for the size `Rating` is told and for the star images, which must agree for the drawn stars
 * to fit the space reserved for them.
 */
const STAR = unit2x(42);

/**
 * The title serves as the visible heading and as the accessible name of the group, so the choices
 * inside are announced with their question.
 */
const Section = ({
  title,
  subtitle,
  children,
}: {
  title: string;
  /**
   * Left undefined, no second line is drawn.
   */
  subtitle?: string;
  children: ReactNode;
}) => (
  <View role="group" aria-label={title} style={styles.section}>
    <View>
      <Text style={styles.title}>{title}</Text>
      {subtitle && <Text style={styles.small}>{subtitle}</Text>}
    </View>
    {children}
  </View>
);

interface HeadProps {
  goods: ReviewGoods;
  /**
   * Undefined as long as no option is chosen, which also switches the button text in `Head` from
   * the "after" wording to the first one.
   */
  option?: ReviewSubject['optionList'][number];
  isClickableOption: boolean;
  onClickSelectOption: () => void;
}

export const Head = ({ goods, option, isClickableOption, onClickSelectOption }: HeadProps) => (
  <ReviewInputCosmetic
    goods={goods}
    currentCosmeticOption={option}
    showOptionSelect={isClickableOption}
    changeText={t(
      option
        ? 'rozozaReview/inputPageOptionSelectorAfterButton'
        : 'rozozaReview/inputPageOptionSelectorButton',
    )}
    onClickChangeOption={onClickSelectOption}
  />
);

/**
 * The current score is not passed in; `Rating` only reports a new one, in steps of 1 with 5 as the
 * highest.
 */
export const TotalVote = ({ onClickVote }: { onClickVote: (score: number) => void }) => (
  <Section title={t('rozozaReview/inputPageTotalVote')}>
    <Rating
      maxPoint={5}
      step={1}
      width={STAR}
      height={STAR}
      renderForeground={() => <Image source={images.icon_rozoza_review_yellow_star} style={styles.star} />}
      renderBackground={() => <Image source={images.icon_rozoza_review_star_white} style={styles.star} />}
      onSubmitValue={onClickVote}
    />
  </Section>
);

/**
 * The order is the scale: the position plus one is the point reported, so `notReally` gives 1,
 * `normal` 2 and `satisfaction` 3. Reordering the rows would change the meaning of submitted
 * scores. Each row holds the text key, the plain image and the chosen image.
 */
const faces = [
  ['rozozaReview/notReally', images.icon_rozoza_review_bad_unselect, images.icon_rozoza_review_bad_select],
  ['rozozaReview/normal', images.icon_rozoza_review_normal_unselect, images.icon_rozoza_review_normal_select],
  ['rozozaReview/satisfaction', images.icon_graphic_feel_good_line, images.icon_graphic_feel_good],
] as const;

/**
 * One question with its row of faces. A joining line precedes every face but the first, so three
 * faces get two lines.
 */
const Vote = ({
  title,
  point,
  onClick,
}: {
  title: string;
  /**
   * A value of 0, which `useSampleReview` starts with, equals none of 1 to 3 and therefore leaves
   * all faces plain.
   */
  point?: number;
  onClick: (point: number) => void;
}) => (
  <Section title={title}>
    <View style={styles.faces}>
      {faces.map(([text, plain, chosen], index) => (
        <Fragment key={text}>
          {index > 0 && <Image source={images.icon_rozoza_review_vote_line} style={styles.line} />}
          <Pressable
            role="radio"
            aria-checked={point === index + 1}
            onPress={() => onClick(index + 1)}
            style={styles.choice}
          >
            <Image source={point === index + 1 ? chosen : plain} style={styles.face} />
            <Text style={styles.small}>{t(text)}</Text>
          </Pressable>
        </Fragment>
      ))}
    </View>
  </Section>
);

interface DetailVotesProps {
  scoreNames: readonly string[];
  /**
   * Runs parallel to `scoreNames`: the entry at an index is the point for the name at that index.
   */
  scores: readonly number[];
  onSetScore: (index: number, point: number) => void;
}

/**
 * The index is part of the key so that two equal names still get distinct keys. It is also what
 * `onSetScore` receives, since a name alone could not tell such rows apart.
 */
export const DetailVotes = ({ scoreNames, scores, onSetScore }: DetailVotesProps) =>
  scoreNames.map((name, index) => (
    <Vote
      key={`${name}_${index}`}
      title={name}
      point={scores[index]}
      onClick={(point) => onSetScore(index, point)}
    />
  ));

interface ReviewTagsProps {
  tags: readonly string[];
  /**
   * The chosen subset of `tags`, compared by exact text.
   */
  selectTags: readonly string[];
  onClickTag: (tag: string) => void;
}

/**
 * Several tags can be chosen at once, hence the checkbox role, in contrast to the radio role of
 * the faces. A press reports the tag whether it was chosen or not; adding or removing is decided
 * by the owner.
 */
export const ReviewTags = ({ tags, selectTags, onClickTag }: ReviewTagsProps) => (
  <Section title={t('rozozaReview/hashTags/title')} subtitle={t('rozozaReview/hashTags/subtitle')}>
    <View style={styles.tags}>
      {tags.map((tag) => {
        const isChosen = selectTags.includes(tag);
        return (
          <Pressable
            key={tag}
            role="checkbox"
            aria-checked={isChosen}
            onPress={() => onClickTag(tag)}
            style={[styles.tag, isChosen && bd.primary_pink]}
          >
            <Text style={[font.baseR26, isChosen ? c.primary_pink : c.gray_800]}>{tag}</Text>
          </Pressable>
        );
      })}
    </View>
  </Section>
);

interface CommentProps {
  /**
   * Governs the subtitle and the box of point text. The link that opens the guide is drawn in both
   * cases.
   */
  isShowPointGuide: boolean;
  onClickPointGuide: () => void;
  /** The text box. */
  children: ReactNode;
}

/**
 * The text box comes in as `children`, so this section knows nothing of the draft or the scrolling
 * on focus.
 */
export const Comment = ({ isShowPointGuide, onClickPointGuide, children }: CommentProps) => (
  <Section
    title={t('rozozaReview/comment/title')}
    subtitle={isShowPointGuide ? t('review/input/point/guide/desc') : undefined}
  >
    <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClickPointGuide} style={styles.link}>
      <Text style={[styles.small, styles.underlined]}>{t('review/input/point/guide/button/text')}</Text>
    </Pressable>
    {isShowPointGuide && (
      <RichText text={t('review/input/point/desc')} style={[styles.small, styles.points]} />
    )}
    {children}
  </Section>
);

/**
 * Scrolls by itself because its style caps the height, so long text stays reachable inside the
 * sheet.
 */
export const PointGuide = () => (
  <ScrollView style={styles.guide} contentContainerStyle={styles.guideContent}>
    <Text role="heading" style={[font.baseB36, c.black3]}>
      {t('review/input/guide/modal/title')}
    </Text>
    {[
      'review/input/guide/modal/desc',
      'review/input/guide/modal/desc/2',
      'review/input/guide/modal/desc/3',
    ].map((key) => (
      <RichText key={key} text={t(key)} style={styles.paragraph} />
    ))}
  </ScrollView>
);

/**
 * Some numbers depend on each other. `line` has a top margin of 20, half the face height of 40,
 * which puts it level with the middle of the faces. The margin of -8 on `link` takes back part of
 * the section gap of 12 and leaves 4. The tag radius of 17 is half its height of 34, giving round
 * ends.
 */
const styles = StyleSheet.create({
  section: { gap: unit2x(12), marginTop: unit2x(30) },
  title: { ...font.baseB32, ...line2x(24), color: color.black3, textAlign: 'center' },
  small: { ...font.baseR24, ...line2x(18), color: color.gray_400, textAlign: 'center' },
  star: { width: STAR, height: STAR },
  faces: { flexDirection: 'row', justifyContent: 'center' },
  choice: { width: unit2x(64), alignItems: 'center', gap: unit2x(4) },
  face: { width: unit2x(40), height: unit2x(40) },
  line: { width: unit2x(50), height: unit2x(1), marginTop: unit2x(20) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: unit2x(8) },
  tag: {
    height: unit2x(34),
    paddingHorizontal: unit2x(14),
    justifyContent: 'center',
    borderRadius: unit2x(17),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  link: { alignSelf: 'center', marginTop: unit2x(-8) },
  underlined: { textDecorationLine: 'underline' },
  points: { padding: unit2x(10), borderRadius: unit2x(5), backgroundColor: color.gray_10 },
  guide: { maxHeight: unit2x(500), marginTop: unit2x(40) },
  guideContent: { paddingHorizontal: unit2x(20), paddingBottom: unit2x(30) + bottomSpace, gap: unit2x(14) },
  paragraph: { ...font.baseR28, ...line2x(21), color: color.gray_800 },
});
