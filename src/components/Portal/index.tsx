import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  Fragment,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { createEmitter } from '@/platform/emitter';

// The newest layer lies on top. The map is replaced by each change, so that React sees it.
let layers: ReadonlyMap<string, ReactNode> = new Map();
const changes = createEmitter();

function change(edit: (next: Map<string, ReactNode>) => void) {
  const next = new Map(layers);
  edit(next);
  layers = next;
  changes.emit();
}

/**
 * Draws its children above every screen and the tab bar. They still know the screen's navigation and route,
 * but none of its other contexts: pass what they need as properties.
 */
export function Portal({ children }: { children: ReactNode }) {
  const id = useId();
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);

  // In the layout phase, or a text field inside would show its old text for a moment and lose its caret.
  useLayoutEffect(() => {
    const node = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    );
    change((next) => next.set(id, node));
  }, [id, navigation, route, children]);
  useLayoutEffect(() => () => change((next) => next.delete(id)), [id]);
  return null;
}

let opened = 0;

/** Draws a layer for code outside components. It stays until it calls the function that it is given. */
export function openLayer(draw: (remove: () => void) => ReactNode) {
  const id = `opened-${(opened += 1)}`;
  const node = draw(() => change((next) => next.delete(id)));
  change((next) => next.set(id, node));
}

/** Runs when another screen opens: a layer above every screen would also lie above that one, and in the way. */
export function useScreenLeft(onLeft: () => void, isAbove: boolean) {
  const navigation = use(NavigationContext);
  const leave = useEffectEvent(onLeft);
  useEffect(
    () => (isAbove ? navigation?.addListener('blur', () => leave()) : undefined),
    [isAbove, navigation],
  );
}

/** Where portals are drawn. The root holds the only one. */
export function PortalHost() {
  const shown = useSyncExternalStore(changes.listen, () => layers);
  return Array.from(shown, ([id, node]) => <Fragment key={id}>{node}</Fragment>);
}
