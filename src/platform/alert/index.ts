import { Alert } from 'react-native';
import { closingButton, type ShowAlert } from './contract';

export type { AlertButton } from './contract';

// Android shows one alert at a time: a second would dismiss the first without a word to its buttons.
const line: (() => void)[] = [];

export const showAlert: ShowAlert = (title, message, buttons = [], { cancelable, onDismiss } = {}) => {
  const answer = (then?: () => void) => () => {
    if (line[0] !== show) return;
    line.shift();
    line[0]?.();
    then?.();
  };
  const show = () =>
    Alert.alert(
      title,
      message,
      (buttons.length ? buttons : [closingButton]).map((button) => ({
        ...button,
        onPress: answer(button.onPress),
      })),
      { cancelable, onDismiss: answer(onDismiss) },
    );
  if (line.push(show) === 1) show();
};
