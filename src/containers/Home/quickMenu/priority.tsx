/*
 * Keeps, for all hints under one provider, a list of those that want to show, sorted by
 * importance. A tooltip registers its key when mounted, is drawn only while that key heads its
 * list, and unregisters when it goes, which lets the next one show. Tooltips and banners are kept
 * in separate lists and don't compete with each other.
 */
import {
  createContext,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { DynamicWidthImage } from '@/components/Pictures/proportions';

/** The most important first. */
const orders = {
  tooltip: ['OnBoarding', 'CosmeticMatching'],
  banner: ['OnBoarding', 'Full', 'Popup'],
};

type Kind = keyof typeof orders;
type Registered = Record<Kind, readonly string[]>;

/**
 * Outside a provider the value is undefined: registering then does nothing and `canShow` is false,
 * so a tooltip stays hidden.
 */
const PriorityContext = createContext<
  readonly [Registered, (change: (old: Registered) => Registered) => void] | undefined
>(undefined);

/** Of the hints inside it that ask for attention, only the most important one shows. */
export function HomeBannerPriority({ children }: { children: ReactNode }) {
  const [registered, change] = useState<Registered>({ tooltip: [], banner: [] });
  const shared = useMemo(() => [registered, change] as const, [registered]);
  return <PriorityContext value={shared}>{children}</PriorityContext>;
}

export function useHomePriorityControl(kind: Kind) {
  const [registered, change] = use(PriorityContext) ?? [];
  // Rebuilds the list from `orders`, so the time of registering doesn't matter: 'CosmeticMatching'
  // followed by 'OnBoarding' still gives 'OnBoarding' first. Registering twice adds nothing, and a
  // key missing from `orders` never gets in.
  const set = useCallback(
    (key: string, isIn: boolean) =>
      change?.((old) => ({
        ...old,
        [kind]: orders[kind].filter((known) => (known === key ? isIn : old[kind].includes(known))),
      })),
    [change, kind],
  );
  // Both functions stay the same between renders. The tooltip's effect depends on them, and new
  // ones each time would make it unregister and register after every render.
  return {
    register: useCallback((key: string) => set(key, true), [set]),
    unregister: useCallback((key: string) => set(key, false), [set]),
    canShow: (key: string) => registered?.[kind][0] === key,
  };
}

export interface HomeTooltipHandle {
  /** Hides it for good. It keeps its place in the order. */
  scroll: () => void;
}

interface HomeTooltipUIProps {
  ref?: Ref<HomeTooltipHandle>;
  uri: string;
  tooltipKey: string;
  containerStyle: StyleProp<ViewStyle>;
}

export function HomeTooltipUI({ ref, uri, tooltipKey, containerStyle }: HomeTooltipUIProps) {
  const { register, unregister, canShow } = useHomePriorityControl('tooltip');
  // Registration happens after the first render, so that one draws nothing; the change of the
  // shared list then brings the tooltip up.
  useEffect(() => {
    register(tooltipKey);
    return () => unregister(tooltipKey);
  }, [register, unregister, tooltipKey]);

  const [isVisible, setVisible] = useState(true);
  useImperativeHandle(ref, () => ({ scroll: () => setVisible(false) }));

  if (!isVisible || !canShow(tooltipKey)) return null;
  return (
    <View style={[styles.tooltip, containerStyle]}>
      <DynamicWidthImage uri={uri} />
    </View>
  );
}

/**
 * Takes no touches, so what lies under the tooltip can still be pressed.
 */
const styles = StyleSheet.create({
  tooltip: { position: 'absolute', zIndex: 10, flexDirection: 'row', pointerEvents: 'none' },
});
