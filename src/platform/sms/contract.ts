interface TextMessage {
  recipients: string[];
  body: string;
}

/**
 * Shows a message in the phone's composer, for the person to send. Answers true only when it is known to
 * be sent, which Android never tells. Rejects on a device that can't send any.
 */
export type ComposeSms = (message: TextMessage) => Promise<boolean>;
