import { useEffect, useState, type ComponentType } from 'react';

/** In milliseconds. */
const NEXT_TRY = 2000;

/** Toasts bring all of React Native's animations with them, so their code comes after the first screen. */
export function LateToasts() {
  const [Toasts, setToasts] = useState<ComponentType>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const load = () =>
      void import('./Toasts').then(
        (loaded) => setToasts(() => loaded.Toasts),
        () => (timer = setTimeout(load, NEXT_TRY)),
      );
    load();
    return () => clearTimeout(timer);
  }, []);
  return Toasts ? <Toasts /> : null;
}
