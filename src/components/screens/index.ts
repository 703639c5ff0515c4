import type { ComponentType } from 'react';
import { lazy } from './lazy';

export { lazy };
export { ScreenBoundary } from './ScreenBoundary';

/** The screens of one family: a route name, its parameters, and the component, usually lazy. */
// React Navigation hands each screen its own props, which no common type describes.
// oxlint-disable-next-line typescript/no-explicit-any
export type Screens<Routes> = { [Name in keyof Routes]: ComponentType<any> };

/** What a screen receives. The parameters of every route are known through the app's route list. */
export type ScreenProps<Name extends keyof ReactNavigation.RootParamList> = {
  route: { key: string; name: Name; params: ReactNavigation.RootParamList[Name] };
};

export const PlainScreen = lazy(() => import('./PlainScreen'));
