import type { ComponentType } from 'react';
import { lazy, type FromLink } from './lazy';

export { lazy };
export { ScreenBoundary } from './ScreenBoundary';

// React Navigation hands each screen its own props, which no common type describes.
// oxlint-disable-next-line typescript/no-explicit-any
type Screen<Params> = ComponentType<any> & {
  /** Fetches the code of a lazy one ahead. */
  preload?: () => Promise<unknown>;
  /** Without it no link can open the screen. */
  link?: FromLink<Params>;
  /** Known to the compiler only. */
  types?: { params: Params };
};

/** The screens of one family: a route name, its parameters, and the component, usually lazy. */
export type Screens<Routes> = { [Name in keyof Routes]: Screen<Routes[Name]> };

/** The other way round: the parameters of each screen by its route name. */
export type RoutesOf<All> = {
  [Name in keyof All]: All[Name] extends Screen<infer Params> | undefined ? Params : never;
};

/** What a screen receives. The parameters of every route are known through the app's route list. */
export type ScreenProps<Name extends keyof ReactNavigation.RootParamList> = {
  route: { key: string; name: Name; params: ReactNavigation.RootParamList[Name] };
};
