/*
 * Wraps a screen in a ScreenBoundary that carries its route name, with Shown outermost, around
 * whatever the boundary renders.
 */
import type { ReactElement } from 'react';
import { ScreenBoundary } from '@/components/screens';
import { Shown } from '@/components/screens/shown';

type Layout = { route: { name: string }; children: ReactElement };

/** Lies around every screen of both navigators. */
export const screenLayout = ({ route, children }: Layout) => (
  <Shown>
    <ScreenBoundary name={route.name}>{children}</ScreenBoundary>
  </Shown>
);
