import type { NavigationState } from '@react-navigation/native';
import { firebaseAnalytics } from '@/platform/analytics';
import { ActionTypes } from '@/store/actionTypes';
import { getActiveRoute } from '@/store/navigation';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';

const saveNavigationName = (prevRoute: string) =>
  dispatchStore({ type: ActionTypes.SET_NAVIGATION, data: { prevRoute } });

/** Remembers and reports which screen shows. A second screen of the same name is not a change. */
export function onNavigationStateChange(state: NavigationState | undefined) {
  const active = getActiveRoute(state);
  // The tabs are no screen. They stand alone for the moment in which their code comes.
  if (active?.name === 'TabNavigation') return;
  const current = getRootStoreState()?.routing.current;
  if (current?.name === active?.name) return;
  saveNavigationName(current?.name ?? '');
  const screen = active?.name ?? '';
  firebaseAnalytics.logScreenView({ screen_class: screen, screen_name: screen });
  dispatchStore({ type: ActionTypes.LOCATION_CHANGE, data: { current: active, prev: current } });
}
