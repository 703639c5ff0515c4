/*
 * Draws the follow button and wires it to `useFollow`, which holds the current state, handles the
 * press and supplies a popup. The profile and tags passed in serve that hook for its record, names
 * and log. The button's look follows from the hook's state together with the card's theme.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { displayNameOf, userAgePeriod, type UserProfileInfo } from './profile';
import { useFollow } from './useFollow';

interface FollowButtonProps {
  yourId: number;
  isFollowing: boolean;
  userInfo: UserProfileInfo;
  /** The colour of the card's letters. */
  theme: 'light' | 'dark';
  personalColor?: string | null;
}

/** On the card of another person's profile. */
export function FollowButton({
  yourId,
  userInfo: { profile, userTags },
  theme,
  personalColor,
  ...record
}: FollowButtonProps) {
  // A missing year of birth becomes NaN here, not 0.
  const age = userAgePeriod(Number(userTags?.birthYy));
  // `record.isFollowing` is only what the caller knew. The value that comes back under the same
  // name is the one to draw; keeping the prop inside `record` avoids a clash between the two.
  const { isFollowing, press, popup } = useFollow({
    userId: yourId,
    isFollowing: record.isFollowing,
    record: profile ?? undefined,
    nickname: profile?.nick,
    name: displayNameOf(profile),
    place: 'yourQiv',
    followLog: { personalColor, ageGroup: age && `${age}대` },
  });
  return (
    <>
      <Pressable role="button" onPress={press} style={[styles.button, isFollowing && styles[theme]]}>
        <Text style={[styles.label, isFollowing && theme === 'dark' && c.defaultFontColor]}>
          {t(isFollowing ? 'following' : 'follow')}
        </Text>
      </Pressable>
      {popup}
    </>
  );
}

/**
 * `dark` and `light` must be named like the values of `theme`, as `styles[theme]` looks them up.
 * They clear the filled ground once the person is followed.
 */
const styles = StyleSheet.create({
  button: {
    height: unit2x(32),
    minWidth: unit2x(70),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.gray_900,
  },
  dark: { backgroundColor: 'transparent', borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.30)' },
  light: { backgroundColor: 'transparent', borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.30)' },
  label: { ...font.baseB26, color: color.white },
});
