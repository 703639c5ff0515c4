import type { AuthState } from '@/store/slices/user';

/** Where something leads: a name of the link table, and whatever that destination reads. */
export interface PushLink {
  link?: string;
  [field: string]: unknown;
}

export type LinkAuth = AuthState | null | undefined;
