/*
 * Draws the bar at the bottom of a trend, with the like button, the comment button and, where
 * applying is a matter, the button for it. The bar slides in and out by isShow and stays mounted
 * meanwhile. It keeps no likes or application state; the parent supplies them and handles the
 * taps.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useAppearance } from '@/components/Animation';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { TouchArea } from '@/components/Layout';
import { t } from '@/store/texts';
import { bd, bg, bottomSpace, c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ApplyButtonState } from './buttonState';
import { RecruitingButton } from './RecruitingButton';

/**
 * Both the height of the bar and the distance it slides, so that it leaves the screen completely.
 * Exported for layouts that must keep this space free.
 */
export const commentBarHeight = unit2x(58) + bottomSpace;

/**
 * The key picks the icons, the label of the like button and the title of the comment button
 * together.
 */
const likeTypes = {
  expect: {
    on: images.icon_expect_on,
    off: images.icon_expect_off,
    name: 'trend/expect',
    comment: 'trend/writeExpectation',
  },
  like: {
    on: images.icon_reaction_on,
    off: images.icon_reaction_off,
    name: 'trend/like',
    comment: 'trend/writeComment',
  },
};

/** People like a magazine, and look forward to everything else. */
export type LikeType = keyof typeof likeTypes;

interface LikeProps {
  likeType: LikeType;
  likeMe: boolean;
  /** With the comments; undefined until those are counted. */
  likeCount?: number;
}

/**
 * Shows the state it is given; a tap only reports, and the parent must pass the new likeMe and
 * likeCount.
 */
function LikeButton({ likeType, likeMe, likeCount, onClick }: LikeProps & { onClick: () => void }) {
  const { on, off, name } = likeTypes[likeType];
  return (
    <ToggleMark
      label={t(name)}
      count={likeCount}
      isOn={likeMe}
      on={on}
      off={off}
      size={24}
      onPress={onClick}
      style={styles.like}
    >
      <Text style={[font.numberM24, likeMe ? c.primary_pink : c.gray_400]}>{likeCount}</Text>
    </ToggleMark>
  );
}

type CommentButtonProps = { title: string; onClick: () => void };

const LargeCommentButton = ({ title, onClick }: CommentButtonProps) => (
  <Pressable role="button" onPress={onClick} style={[styles.button, styles.large]}>
    <Text style={[font.baseB28, c.white]}>{title}</Text>
  </Pressable>
);

const SmallCommentButton = ({ title, onClick }: CommentButtonProps) => (
  <Pressable role="button" onPress={onClick} style={[styles.button, styles.small]}>
    <Text style={[font.baseM28, c.gray_800]}>{title}</Text>
  </Pressable>
);

/**
 * What the bar hands on to RecruitingButton. Leaving out buttonState counts as "none".
 */
export interface ApplyProps {
  buttonState?: ApplyButtonState;
  blockMessage?: string;
  onClickRecruiting?: () => void;
}

interface CommentBarProps extends LikeProps, ApplyProps {
  isShow: boolean;
  trendType: string;
  onClickLike: () => void;
  onClickComment: () => void;
}

/**
 * The like props are gathered in the rest, so a new field of LikeProps reaches LikeButton without
 * a change here.
 */
export function CommentBar({
  isShow,
  trendType,
  onClickLike,
  onClickComment,
  buttonState = 'none',
  blockMessage,
  onClickRecruiting,
  ...like
}: CommentBarProps) {
  const { progress } = useAppearance({ isVisible: isShow, duration: 150 });
  // Progress 0 shifts the bar down by its whole height, 0.5 by half of it, and 1 leaves it in
  // place.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - progress.get()) * commentBarHeight }],
  }));
  const title = t(likeTypes[like.likeType].comment);
  // The touch area comes first and so lies beneath the buttons: a tap beside them opens the
  // comment, while the buttons keep their own taps.
  return (
    <Animated.View style={[styles.bar, slide]}>
      <TouchArea onPress={onClickComment} style={StyleSheet.absoluteFill} />
      <LikeButton {...like} onClick={onClickLike} />
      {buttonState === 'none' ? (
        <LargeCommentButton title={title} onClick={onClickComment} />
      ) : (
        <>
          <SmallCommentButton title={title} onClick={onClickComment} />
          <RecruitingButton
            trendType={trendType}
            buttonState={buttonState}
            blockMessage={blockMessage}
            isShow={isShow}
            onClick={onClickRecruiting}
          />
        </>
      )}
    </Animated.View>
  );
}

/**
 * Both arrangements fill the same width: the large button's 286 equals two buttons of 138 with the
 * gap of 10 between them. A change to one of these, including the width in RecruitingButton, needs
 * the others adjusted.
 */
const styles = StyleSheet.create({
  bar: {
    ...bg.white,
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: commentBarHeight,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: unit2x(10),
    paddingTop: unit2x(9),
    paddingLeft: unit2x(8),
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  like: { width: unit2x(44), alignItems: 'center', gap: unit2x(2) },
  button: { ...layout.center, height: unit2x(40), borderRadius: unit2x(5) },
  large: { ...bg.primary_pink, width: unit2x(286) },
  small: { ...bd.gray_100, width: unit2x(138), borderWidth: 1 },
});
