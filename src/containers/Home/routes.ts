import { lazy, type Screens } from '@/components/screens';

type HomeTab = { Home: object | undefined };

export const tab: Screens<HomeTab> = { Home: lazy(() => import('./HomeScreen')) };
