import { Alert } from 'react-native';
import { closingButton, type ShowAlert } from './contract';

export type { AlertButton, AlertOptions, ShowAlert } from './contract';

export const showAlert: ShowAlert = (title, message, buttons = [], options = {}) => {
  Alert.alert(title, message, buttons.length ? buttons : [closingButton], options);
};
