/*
 * Draws the buttons of a profile, with yourId choosing between two layouts: a follow button for
 * another person, or a row of links on the own page. The links to the personal colour go through a
 * shared hook that first makes sure the client holds a result, then opens the screen.
 * PersonalColorButton offers the same way as a separate bar.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { redDotNames } from '@/components/RedDot';
import { TooltipTweenCountView } from '@/components/Tooltip';
import { getResponse, hasResult, requestGetLastResponse } from '@/entities/personalColor/client';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import stack from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bg, c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** The report shows the result that the test's client holds, so that one is fetched first. */
function useWithLatestColor(open: () => void) {
  const screen = useScreen();
  return useSingleRunCallback(async () => {
    // The request is skipped only when both checks pass, so a known result without a stored
    // response is still fetched. The await has to come before opening, because the report reads
    // from the client.
    if (!hasResult() || !getResponse()) await requestGetLastResponse();
    // The user may have left during the request; without this check a screen would be pushed over
    // whatever is open by then.
    if (screen.isShown()) open();
  });
}

/**
 * Debounces the press itself, so callers hand in plain functions.
 */
const Pill = ({ textKey, onPress }: { textKey: string; onPress: () => void }) => (
  <Pressable role="link" onPress={useDebouncedPress(onPress)} style={[styles.pill, styles.own]}>
    <Text style={styles.label}>{t(textKey)}</Text>
  </Pressable>
);

interface ProfileQivButtonsProps {
  /**
   * Its memId becomes the bcId of the channel screen; when null or left out, there is no channel
   * link.
   */
  partner?: { memId: number | string } | null;
  /** 0 on the own page. */
  yourId?: number;
  /**
   * Picks the target of the colour link: the result when true, otherwise the PersonalColor screen.
   */
  hasPersonalColor?: boolean;
  /**
   * While undefined it counts as not following, so the hint and the dark button appear.
   */
  isFollowing?: boolean;
  onClickFollowButton?: () => void;
}

export function ProfileQivButtons({
  partner,
  yourId = 0,
  hasPersonalColor = false,
  isFollowing,
  onClickFollowButton,
}: ProfileQivButtonsProps) {
  const navigation = useNavigation();
  // Has to stay above the branch on yourId, because hooks must run in the same order for both
  // layouts. The latest response is looked up even when hasPersonalColor is false.
  const openColor = useWithLatestColor(() => {
    stack.push(hasPersonalColor ? 'PersonalColorResult' : 'PersonalColor');
    logEvent('Myqiv_click_colormatch');
  });

  // In this layout the partner and the personal colour play no part. The follow press goes
  // straight to the caller, without debouncing here.
  if (yourId !== 0) {
    return (
      <View style={styles.right}>
        {!isFollowing && (
          <TooltipTweenCountView
            name={redDotNames.yourQivFollowTooltip}
            limitShowCount={3}
            style={styles.hint}
          >
            <Image
              role="img"
              aria-label={t('profile/followHint')}
              source={images.tooltip_follow_v2}
              resizeMode="contain"
              style={styles.bubble}
            />
          </TooltipTweenCountView>
        )}
        <Pressable
          role="button"
          onPress={onClickFollowButton}
          style={[styles.pill, styles.follow, !isFollowing && bg.gray_800]}
        >
          {isFollowing && <Image source={images.ic_12_checkmark} style={styles.check} />}
          <Text style={[styles.label, !isFollowing && c.white]}>
            {t(isFollowing ? 'following' : 'follow')}
          </Text>
        </Pressable>
      </View>
    );
  }

  // Kept below the early return, as it uses no hooks and serves only the own page.
  function openWishes() {
    navigation.navigate('ZZimCosmetics');
    logEvent('Myqiv_click_mywish');
  }

  return (
    <View style={styles.row}>
      {partner && (
        <Pill textKey="youtuber/home" onPress={() => stack.push('Channel', { bcId: partner.memId })} />
      )}
      <Pill textKey="user/like/button/text" onPress={openWishes} />
      <Pill textKey="myQiv/personalColor" onPress={openColor} />
    </View>
  );
}

/**
 * Goes to the result screen in every case, while the link in the row above chooses by
 * hasPersonalColor.
 */
export function PersonalColorButton() {
  const open = useDebouncedPress(useWithLatestColor(() => stack.push('PersonalColorResult')));
  return (
    <Pressable role="link" onPress={open} style={styles.bar}>
      <Text style={styles.label}>{t('goToPersonalColorResult')}</Text>
    </Pressable>
  );
}

/**
 * The hint is positioned from the bottom of the follow button's wrapper: at 38 units it floats 2
 * above the 36 unit pill. A new pill height needs a new offset, and a new radius too, as 18 is
 * half of 36.
 */
const styles = StyleSheet.create({
  row: { ...layout.flexRow, gap: unit2x(10) },
  right: { alignItems: 'flex-end' },
  pill: {
    ...layout.flexRow,
    justifyContent: 'center',
    gap: unit2x(4),
    height: unit2x(36),
    borderRadius: unit2x(18),
    borderWidth: 1,
    borderColor: color.alpha_15,
  },
  own: { flex: 1, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  follow: { width: unit2x(90) },
  label: { ...font.baseM26, color: color.gray_800 },
  check: { width: unit2x(12), height: unit2x(12) },
  hint: { position: 'absolute', right: 0, bottom: unit2x(38) },
  bubble: { width: unit2x(160), height: unit2x(42) },
  bar: { ...layout.center, height: unit2x(38), marginBottom: unit2x(12), backgroundColor: color.gray_50 },
});
