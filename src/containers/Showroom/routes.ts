import { lazy, type Screens } from '@/components/screens';

type ShowroomRoutes = {
  /** Opens at a section by its file's name. */
  Showroom: { section?: string } | undefined;
};

export const routes: Screens<ShowroomRoutes> = {
  Showroom: lazy(() => import('./ShowroomScreen')),
};
