export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

interface AlertOptions {
  /** Whether the back key and a press outside close the alert; they don't unless asked for. */
  cancelable?: boolean;
  /** Called when the alert was closed without a button. */
  onDismiss?: () => void;
}

/**
 * Shows the system's alert with one to three buttons, in the given order from left to right.
 * Without buttons it has one that only closes it. No alert is lost to a later one: phones show them
 * in turn, browsers one above the other.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

export const closingButton: AlertButton = { text: '확인' };
