import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { createEmitter } from '@/platform/emitter';

interface Layer {
  node: ReactNode;
  isModal: boolean;
}

// The newest layer lies on top. The map is replaced by each change, so that React sees it.
let layers: ReadonlyMap<string, Layer> = new Map();
const changes = createEmitter();

function change(edit: (next: Map<string, Layer>) => void) {
  const next = new Map(layers);
  edit(next);
  layers = next;
  changes.emit();
}

interface PortalProps {
  /** Nothing below it can be read or pressed. */
  isModal?: boolean;
  children: ReactNode;
}

/**
 * Draws its children above every screen and the tab bar. They still know the screen's navigation and route,
 * but none of its other contexts: pass what they need as properties.
 */
export function Portal({ isModal = false, children }: PortalProps) {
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
    change((next) => next.set(id, { node, isModal }));
  }, [id, navigation, route, isModal, children]);
  useLayoutEffect(() => () => change((next) => next.delete(id)), [id]);
  return null;
}

let opened = 0;

/** Draws a modal layer for code outside components. It stays until it calls the function that it is given. */
export function openLayer(draw: (remove: () => void) => ReactNode) {
  const id = `opened-${(opened += 1)}`;
  const node = draw(() => change((next) => next.delete(id)));
  change((next) => next.set(id, { node, isModal: true }));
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

const useLayers = () => Array.from(useSyncExternalStore(changes.listen, () => layers));

/** Android's screen readers know no `aria-modal`, so what lies below a modal layer is hidden from them. */
export const Below = ({ isCovered, ...view }: ViewProps & { isCovered: boolean }) => (
  <View
    {...view}
    // Or the views inside would be made anew each time.
    collapsable={false}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
  />
);

/** What all portals lie above. */
export const Ground = ({ children }: { children: ReactNode }) => (
  <Below isCovered={useLayers().some(([, { isModal }]) => isModal)} style={styles.ground}>
    {children}
  </Below>
);

/** Where portals are drawn. The root holds the only one. */
export function PortalHost() {
  const shown = useLayers();
  const top = shown.findLastIndex(([, { isModal }]) => isModal);
  return shown.map(([id, { node }], place) => (
    <Below key={id} isCovered={place < top} style={styles.layer}>
      {node}
    </Below>
  ));
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
