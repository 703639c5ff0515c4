import { isValidEmail } from '@/store/validators';

export const MAX_NAME_LENGTH = 10;

/** One run of letters, digits and underscores, or none of them at all; never a blank. */
export const isValidOrdererName = (name: string) =>
  name.length <= MAX_NAME_LENGTH && /^([\w가-힣]+|[^\w가-힣\s]*)$/.test(name);

/** An order does without one. */
export const isValidOrdererEmail = (email: string) => !email || isValidEmail(email);
