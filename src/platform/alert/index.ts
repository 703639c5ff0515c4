import { Alert } from 'react-native';
import { appState } from '../appState';
import { closingButton, type ShowAlert } from './contract';

export type { AlertButton } from './contract';

// Android shows one alert at a time: a second would dismiss the first without a word to its buttons.
const line: ((isLatest: () => boolean) => void)[] = [];
let asked = 0;

/** Asks for the first in line. Only the latest asking is answered: it takes the one before off the screen. */
function askForFirst() {
  if (!line.length || appState.current() !== 'active') return;
  const asking = (asked += 1);
  line[0]?.(() => asking === asked);
}

// Android forgets an alert that comes while the app is covered, and one that a closed window took along has lost
// its buttons. Nobody is told, so each return asks again.
appState.onChange(askForFirst);

export const showAlert: ShowAlert = (title, message, buttons = [], { cancelable, onDismiss } = {}) => {
  const show = (isLatest: () => boolean) => {
    const answer = (then?: () => void) => () => {
      if (line[0] !== show || !isLatest()) return;
      line.shift();
      askForFirst();
      then?.();
    };
    Alert.alert(
      title,
      message,
      (buttons.length ? buttons : [closingButton]).map((button) => ({
        ...button,
        onPress: answer(button.onPress),
      })),
      { cancelable, onDismiss: answer(onDismiss) },
    );
  };
  if (line.push(show) === 1) askForFirst();
};
