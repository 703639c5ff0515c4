// oxlint-disable-next-line no-restricted-imports -- everybody else takes it from here
import { memo as reactMemo, type FunctionComponent } from 'react';
import { shallowEqual } from 'react-redux';

/**
 * React's `memo`, always with a comparison. Without one React 19.2 takes a short cut on which the functions of
 * `useEffectEvent` are never renewed, and effects go on seeing the props of the first drawing.
 */
export const memo = ((component: FunctionComponent, areEqual = shallowEqual) =>
  reactMemo(component, areEqual)) as typeof reactMemo;
