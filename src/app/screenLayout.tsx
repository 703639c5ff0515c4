import type { ReactElement } from 'react';
import { ScreenBoundary } from '@/components/screens';

type Layout = { route: { name: string }; children: ReactElement };

/** Lies around every screen of both navigators. */
export const screenLayout = ({ route, children }: Layout) => (
  <ScreenBoundary name={route.name}>{children}</ScreenBoundary>
);
