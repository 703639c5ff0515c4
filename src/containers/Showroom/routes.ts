import { lazy, type Screens } from '@/components/screens';

type ShowroomRoutes = {
  /** Opens at a section by its file's name. */
  Showroom: { section?: string } | undefined;
  /** Questions that no other screen leads to yet. */
  TasteSteps: undefined;
};

export const routes: Screens<ShowroomRoutes> = {
  Showroom: lazy(() => import('./ShowroomScreen')),
  TasteSteps: lazy(() => import('./TasteStepsScreen')),
};
