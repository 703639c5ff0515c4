import { PlainScreen, type Screens } from '@/components/screens';

export type HomeTab = { Home: object | undefined };

export const tab: Screens<HomeTab> = { Home: PlainScreen };
