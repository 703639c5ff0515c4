/*
 * Supplies the rules by which `ParsedText` finds addresses and mentions. An address goes to
 * `opener`; a mention is looked up by nickname, and a screen for the user found is pushed. The
 * address rule stands first, so an @ inside an address isn't taken for a mention.
 */
import { StackActions, type NavigationAction } from '@react-navigation/native';
import { findUserByNicknames } from '@/api/graphql/users';
import { opener } from '@/platform/opener';
import { markScreen } from '@/store/navigation/screen';
import { c } from '@/theme';
import type { ParseRule } from './ParsedText';

type Navigation = { dispatch: (action: NavigationAction) => void };

const LOOKUP_DELAY = 300;
let lookup: ReturnType<typeof setTimeout> | undefined;

async function openProfile(nickname: string, navigation: Navigation) {
  // Marked before the wait, so a late answer pushes nothing once the person has left this screen.
  const screen = markScreen();
  const user = await findUserByNicknames(nickname);
  if (user?.userId && screen.isShown())
    navigation.dispatch(StackActions.push('YourQiv', { yourId: user.userId }));
}

const openAddress = (address: string) =>
  void opener.open(/^https?:\/\//i.test(address) ? address : `https://${address}`);

/** Addresses and mentions in texts that people write, for `ParsedText`. */
export const getPropsForParsedText = (navigation?: Navigation): ParseRule[] => [
  { type: 'url', style: c.blue1, onPress: openAddress },
  {
    pattern: /@\S+/,
    style: c.blue1,
    onPress(mention) {
      const nickname = mention.slice(1);
      if (!nickname || !navigation) return;
      // Of several quick taps, on whatever texts, the last one counts.
      clearTimeout(lookup);
      lookup = setTimeout(() => void openProfile(nickname, navigation), LOOKUP_DELAY);
    },
  },
];
