/*
 * Draws the row of four matching shortcuts on Home and, as a separate component, the tooltip that
 * points at them. A press logs the shortcut and navigates. The two components share no props: they
 * meet in one red dot, which the row clears and the tooltip reads, so they may be mounted apart.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { isJudge } from '@/config/environment';
import { memo } from '@/platform/memo';
import { bannerCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import navigation from '@/store/navigation';
import { isNewUserIn24Hour } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { getToolTipUrl } from './buttons';
import { HomeTooltipUI } from './priority';
import { usePublishedPosition } from './usePublishedPosition';

/**
 * Exported and also used as the row's own height, so that a layout reckoned from it agrees with
 * what is drawn.
 */
export const CONTENT_HEIGHT = unit2x(84);

/**
 * Each entry holds the text key, the icon, the type that is logged and the route. The route
 * doubles as the React key, so no two entries may share one.
 */
const shortcuts = [
  ['personal_color_matching_short', images.personal_color_matching_icon, 'PersonalColor', 'PersonalColor'],
  ['skinMatching', images.skin_matching_icon_2, 'SkinMatch', 'SkinMatchingIntroduction'],
  ['cosmeticsMatching', images.cosmetic_matching_icon, 'CosmeticsMatch', 'CosmeticMatching'],
  ['quickMenu1', images.face_matching_icon, 'FaceMatch', 'SelfieCamera'],
] as const;

/**
 * One hook for both sides keeps the red dot's name and its default the same; with nothing stored,
 * the tooltip is owed.
 */
const useTooltipIsOwed = () => useRedDot(redDotNames.matchingDiscountTooltip, true);

export const Matchings = memo(function Matchings() {
  const [, setTooltipIsOwed] = useTooltipIsOwed();
  return (
    <View {...usePublishedPosition('home_matching')} style={styles.row}>
      {shortcuts.map(([title, icon, type, route]) => (
        <Pressable
          key={route}
          role="link"
          style={styles.cell}
          onPress={() => {
            logEvent('Home_click_shortcut', { type });
            navigation.navigate(route);
            if (route === 'CosmeticMatching') setTooltipIsOwed(false);
          }}
        >
          <Image source={icon} style={styles.icon} />
          <Text style={styles.title}>{t(title)}</Text>
        </Pressable>
      ))}
    </View>
  );
});

/** Tells of the matching discount, until cosmetic matching was opened from here. */
export function MatchingTooltip() {
  // Rows with `ord` 0 carry the tooltip's pictures, while the row with `ord` 1 under the same code
  // names the quick menu's shortcut. A row without `ord` is dropped here.
  const rows = useCodeRows(bannerCode.matchingDiscountBanner).filter(({ ord }) => ord === 0);
  const { isAvailable, imagePath, isCosmeticMatchingTooltip } = getToolTipUrl(rows);
  const [isOwed] = useTooltipIsOwed();
  if (!isAvailable || !isOwed || isJudge() || isNewUserIn24Hour()) return null;
  return (
    <HomeTooltipUI
      uri={imagePath}
      tooltipKey="CosmeticMatching"
      containerStyle={[styles.tooltip, { left: unit2x(isCosmeticMatchingTooltip ? 175 : 100) }]}
    />
  );
}

/**
 * A title is twice as wide as its cell, 140 units against 70, so long words spill over both edges.
 * It takes no touches itself, or it would catch presses meant for the neighbouring cell.
 */
const styles = StyleSheet.create({
  row: {
    height: CONTENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(10),
  },
  cell: { width: unit2x(70), alignItems: 'center' },
  icon: { width: unit2x(36), height: unit2x(36), marginBottom: unit2x(4) },
  title: {
    ...font.baseM24,
    width: '200%',
    textAlign: 'center',
    color: color.gray_800,
    pointerEvents: 'none',
  },
  tooltip: { top: unit2x(92), width: unit2x(89.2), height: unit2x(27.3) },
});
