export const INVITE_CODE_LENGTH = 7;

/** A person's code is the end of their id. */
export const generateInviteCode = (text: string) =>
  text.slice(-INVITE_CODE_LENGTH).padStart(INVITE_CODE_LENGTH, '0');
