/** The signed-in person and what this run of the app knows about them. Never written to the device. */
export interface SessionContext {
  /** 0 while nobody is signed in. */
  userId: number;
  accessToken: string;
  nickname: string;
  userType?: string | number;
  /** "YYYYMMDD", today when the server names no registration time. */
  regDate: string;
  /** "YYYY-MM-DD". */
  regFullDate?: string;
  /** The registration time as the server gives it, "YYYY-MM-DD HH:mm:ss". */
  regTimestamp?: string;
  postDays: number;
  /** The account was made by this very sign-in. */
  createdUser: boolean;
  isOpenTutorial?: unknown;
  signType: string;
  skinMatch?: string | number | null;
  personalColor?: string | number | null;
  codeCategories?: Record<string, unknown>;
  userStatus?: unknown;
  postLoginFinished: boolean;
}

const nobody: SessionContext = {
  userId: 0,
  accessToken: '',
  nickname: '',
  regDate: '',
  postDays: 0,
  createdUser: false,
  signType: '',
  postLoginFinished: false,
};

let context = nobody;

export const session = (): Readonly<SessionContext> => context;

export function updateSession(change: Partial<SessionContext>): void {
  context = { ...context, ...change };
}

export function forgetSession(): void {
  context = nobody;
}
