interface TextMessage {
  recipients: string[];
  body: string;
}

/**
 * Shows a message in the phone's composer, for the person to send. Answers false when they are known not to
 * have: Android never tells, so there it is true once they are back. Rejects on a device that can't send any.
 */
export type ComposeSms = (message: TextMessage) => Promise<boolean>;
