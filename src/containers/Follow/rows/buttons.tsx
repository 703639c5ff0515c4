/*
 * Provides the small rounded button used across the follow lists and the versions of it that
 * follow, unblock or delete a person. The shared pill knows nothing of people; the versions above
 * it choose label and look and bring the action. Following is left to the `useFollow` hook, while
 * unblocking is done here, with a question first unless the caller turns it off.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { unblockUser } from '@/entities/person/blocked';
import { useFollow } from '@/entities/person/useFollow';
import { showAlert } from '@/platform/alert';
import { toastRefusal } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { c, color, font, getHitslop, layout, unit2x } from '@/theme';

/**
 * Leaving out `onPress` disables the pill without changing its look.
 */
interface PillProps {
  label: string;
  look?: 'outlined' | 'dark' | 'pink';
  onPress?: () => void;
}

/** The button at the end of a person's row. */
export const Pill = ({ label, look = 'outlined', onPress }: PillProps) => (
  <Pressable
    role="button"
    disabled={!onPress}
    hitSlop={getHitslop(16, 10, 20, 10)}
    onPress={onPress}
    style={[styles.pill, styles[look]]}
  >
    <Text style={[font.baseM26, look === 'outlined' ? c.defaultFontColor : c.white]}>{label}</Text>
  </Pressable>
);

/**
 * The popup from `useFollow` has to be rendered along with the pill, or whatever the hook wants to
 * show would never appear. The look turns with the state: dark invites to follow, outlined marks
 * somebody already followed.
 */
export function FollowingButton(person: Parameters<typeof useFollow>[0]) {
  const { isFollowing, press, popup } = useFollow(person);
  return (
    <>
      <Pill
        label={t(isFollowing ? 'following' : 'follow')}
        look={isFollowing ? 'outlined' : 'dark'}
        onPress={press}
      />
      {popup}
    </>
  );
}

interface UnblockUserButtonProps {
  userId: number;
  nickname: string;
  /**
   * True by default; with false a press unblocks at once.
   */
  shouldShowAlert?: boolean;
  onClickButton?: () => void;
}

export function UnblockUserButton({
  userId,
  nickname,
  shouldShowAlert = true,
  onClickButton,
}: UnblockUserButtonProps) {
  // The caller hears of it after the server has agreed, so a row can be removed in `onClickButton`
  // without having to be put back. A refusal shows a toast and leaves the list as it is.
  const unblock = useSingleRunCallback(async () => {
    if (await unblockUser(userId)) onClickButton?.();
    else toastRefusal();
  });
  // Only the second button starts the request; cancelling leaves the person blocked.
  const ask = () =>
    showAlert(t('alert/unblock/title', nickname), t('alert/unblock/content'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('unblock'), onPress: () => void unblock() },
    ]);
  // The debounce hook is called within the JSX, but on every render, so the order of hooks holds.
  // Do not move it behind a condition.
  return (
    <Pill label={t('unblock')} onPress={useDebouncedPress(shouldShowAlert ? ask : () => void unblock())} />
  );
}

export const FollowDeleteButton = () => <Pill label={t('delete')} />;

/**
 * `Pill` looks its style up by the value of `look`, so 'outlined', 'dark' and 'pink' must keep the
 * same names here and in `PillProps`.
 */
const styles = StyleSheet.create({
  pill: { ...layout.center, width: unit2x(70), height: unit2x(30), borderRadius: unit2x(15) },
  outlined: { borderWidth: 1, borderColor: color.gray_150 },
  dark: { backgroundColor: color.gray_800 },
  pink: { backgroundColor: color.primary_pink },
});
