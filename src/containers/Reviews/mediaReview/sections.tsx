/*
 * Draws the cards of the media review form, from the stars to the hints above the keyboard. The
 * parts here keep no state: values come in as props, and presses go out through callbacks. The
 * upload card sets the tips, the pick button and the chosen files above whatever children the page
 * gives it, which is how the status row and the text fields get inside.
 */
import { type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { KeyboardBar } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { getReviewGuideImage } from '@/store/urls/media';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { isLongEnough } from '../input/rules';
import { ReviewBoxContainer } from '../parts/cards';
import { ChosenFiles } from '../parts/ChosenFiles';
import { Rating } from '../parts/Rating';
import { RotatingText } from '../parts/RotatingText';
import type { ReviewUploadFile } from '../upload/files';

/**
 * Given to Rating as its width and height and used for the star images too, so that the two sizes
 * can't drift apart.
 */
const STAR = unit2x(40);

/** The stars, under the cosmetic that they are for. */
export const MediaReviewEvaluation = ({
  children,
  onChangeRating,
}: {
  children: ReactNode;
  onChangeRating: (score: number) => void;
}) => (
  <ReviewBoxContainer>
    {children}
    <Text style={styles.ratingTitle}>{t('mediaReviewInput/rating/title')}</Text>
    <Rating
      maxPoint={5}
      step={1}
      width={STAR}
      height={STAR}
      smallScale={1}
      renderForeground={() => <Image source={images.review_ic_yellow_star} style={styles.star} />}
      renderBackground={() => <Image source={images.review_ic_gray_star} style={styles.star} />}
      onSubmitValue={onChangeRating}
    />
  </ReviewBoxContainer>
);

/** What most categories have. Their room is kept, so that the form below them stays in its place. */
const COMING_TIPS = [1, 2, 3];

interface NoticeProps {
  /** Nothing while they load. */
  tipImages?: readonly string[];
  /**
   * Handed to t together with the key of the tip line, not shown by itself.
   */
  tipDescription: string;
  onClickNoticeButton: () => void;
}

/**
 * tipImages has three cases: undefined draws blank tiles, an empty list drops the row, and names
 * draw a picture each. The length is compared with !== 0 because for undefined it is undefined,
 * which must still keep the row; a test for > 0 would lose the blank tiles. The names serve as
 * React keys, so a list must not hold the same one twice.
 */
const MediaReviewNotice = ({ tipImages, tipDescription, onClickNoticeButton }: NoticeProps) => (
  <View style={styles.box}>
    {tipImages?.length !== 0 && (
      <View style={styles.tips}>
        {tipImages
          ? tipImages.map((name) => (
              <CachedImage key={name} source={{ uri: getReviewGuideImage(name) }} style={styles.tip} />
            ))
          : COMING_TIPS.map((place) => <View key={place} style={styles.tip} />)}
      </View>
    )}
    <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClickNoticeButton} style={styles.line}>
      <Text style={styles.small}>{t('mediaReviewInput/tip/description', tipDescription)}</Text>
      <Image source={images.ic_8_next_right} style={styles.arrow} />
    </Pressable>
  </View>
);

interface UploadAndInputProps extends NoticeProps {
  selectFiles: readonly ReviewUploadFile[];
  onClickUploadFile: () => void;
  /**
   * Gets the whole file, since the hook finds the asset to remove by its originUri.
   */
  onClickDeleteFile: (file: ReviewUploadFile) => void;
  children: ReactNode;
}

/**
 * The props not picked out here go on to MediaReviewNotice as they are, so a prop added to
 * NoticeProps gets there without a change to this component.
 */
export const MediaReviewUploadAndInput = ({
  selectFiles,
  onClickUploadFile,
  onClickDeleteFile,
  children,
  ...notice
}: UploadAndInputProps) => (
  <ReviewBoxContainer title={t('mediaReviewInput/uploadFile/title')} style={styles.inputCard}>
    <MediaReviewNotice {...notice} />
    <Pressable role="button" onPress={onClickUploadFile} style={[styles.line, styles.upload]}>
      <Image source={images.ic_24_photo_pink} style={styles.icon} />
      <Text style={[font.baseB28, c.primary_pink]}>{t('mediaReviewInput/uploadFile/button')}</Text>
    </Pressable>
    <ChosenFiles files={selectFiles} onRemove={onClickDeleteFile} />
    {children}
  </ReviewBoxContainer>
);

/**
 * name is the end of the text key: 'photo' looks up mediaReviewInput/input/status/photo. A further
 * status therefore needs a text under that path.
 */
const Status = ({ name, isDone }: { name: string; isDone: boolean }) => (
  <Text style={[font.baseM24, isDone ? c.primary_pink : c.gray_400]}>
    {t(`mediaReviewInput/input/status/${name}`)}
  </Text>
);

/**
 * The text mark uses the same isLongEnough as the article rule, with white space left out: 19
 * letters and three spaces stay grey, 20 letters turn pink. The marks are for show and block
 * nothing; a review without a photo or video can still be sent.
 */
export const MediaReviewInputStatus = ({
  reviewText,
  hasPhoto,
  hasVideo,
}: {
  reviewText: string;
  hasPhoto: boolean;
  hasVideo: boolean;
}) => (
  <View style={styles.status}>
    <Status name="text" isDone={isLongEnough(reviewText)} />
    <View style={styles.rule} />
    <Status name="photo" isDone={hasPhoto} />
    <View style={styles.rule} />
    <Status name="video" isDone={hasVideo} />
  </View>
);

/**
 * A purchase changes the title alone; the line below it is shared. The page leaves the whole box
 * out for reviews with a trialId.
 */
export const MediaReviewPointText = ({ isShoppingReview }: { isShoppingReview: boolean }) => (
  <View style={[styles.box, styles.points]}>
    <RichText
      text={t(
        isShoppingReview ? 'mediaReviewInput/input/guide/title/shop' : 'mediaReviewInput/input/guide/title',
      )}
      style={[styles.small, font.baseM26]}
    />
    <Text style={[styles.small, font.baseR22, c.gray_400]}>{t('mediaReviewInput/input/guide/desc')}</Text>
  </View>
);

/** Hints on top of the keyboard. The screen is drawn again with every letter; this is not. */
export const MediaReviewKeyboardAnimation = memo(function MediaReviewKeyboardAnimation({
  noticeContents,
}: {
  /**
   * A list built anew for every render would defeat the memo. The page passes the one held in the
   * loaded resource, or the shared empty one.
   */
  noticeContents: readonly string[];
}) {
  // With no hints there is no bar at all, which is also the case while the tips load.
  return noticeContents.length > 0 ? (
    <KeyboardBar style={styles.hints}>
      <RotatingText texts={noticeContents} interval={2000} style={[font.baseB26, c.primary_pink]} />
    </KeyboardBar>
  ) : null;
});

/**
 * A tip has its width and ratio set here, so a blank tile takes the same room as a picture, and
 * flexShrink lets a row of them fit a narrow card. The hints take no touches, so the bar doesn't
 * catch presses meant for what lies beneath it.
 */
const styles = StyleSheet.create({
  ratingTitle: { ...font.baseB32, marginTop: unit2x(10), color: color.black3, textAlign: 'center' },
  star: { width: STAR, height: STAR },
  inputCard: { gap: unit2x(12) },
  box: { padding: unit2x(12), gap: unit2x(10), borderRadius: unit2x(8), backgroundColor: color.gray_10 },
  points: { gap: unit2x(2) },
  tips: { flexDirection: 'row', justifyContent: 'center', gap: unit2x(10) },
  tip: { width: unit2x(100), aspectRatio: 1, flexShrink: 1, borderRadius: unit2x(5) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: unit2x(4) },
  small: { ...font.baseR24, ...line2x(18), color: color.gray_800, textAlign: 'center', flexShrink: 1 },
  arrow: { width: unit2x(8), height: unit2x(8) },
  upload: { height: unit2x(40), borderRadius: unit2x(5), backgroundColor: color.pink2 },
  icon: { width: unit2x(24), height: unit2x(24) },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: unit2x(8),
    marginTop: unit2x(8),
  },
  rule: { width: 1, height: unit2x(12), backgroundColor: color.gray_150 },
  hints: {
    height: unit2x(30),
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: color.pink2,
  },
});
