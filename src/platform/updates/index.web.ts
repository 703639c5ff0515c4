import type { ComponentType } from 'react';

/** A browser loads the newest build by itself. */
export const withUpdates = <Props extends object>(App: ComponentType<Props>) => App;
