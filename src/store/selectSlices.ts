/*
 * Builds selectors that pick named slices out of the state. `Selectable` limits the names, and
 * redDot, which lies inside persistContent, is lifted out so that it can be asked for like a
 * slice.
 */
import type { RootState } from './state';

type Selectable = Pick<
  RootState,
  | 'achievements'
  | 'address'
  | 'auth'
  | 'backbutton'
  | 'commonCode'
  | 'dialog'
  | 'home'
  | 'isOpenProductsPopup'
  | 'options'
  | 'profile'
  | 'recentKeywords'
  | 'routing'
  | 'selectedGoods'
  | 'user'
  | 'status'
  | 'deeplink'
  | 'serverData'
> & { redDot: RootState['persistContent']['redDot'] };

/** What a connected class screen gets of the state: one member for each name. */
export const selectSlices =
  <Name extends keyof Selectable>(names: readonly Name[]) =>
  (state: RootState): Pick<Selectable, Name> => {
    const all: Selectable = { ...state, redDot: state.persistContent.redDot };
    // The object is new at each call, even for an unchanged state, so compare its members and not
    // the object itself.
    return Object.fromEntries(names.map((name) => [name, all[name]])) as Pick<Selectable, Name>;
  };
