/*
 * Moves a playback state along a fixed table. An event is looked up in the row of the current
 * state; a hit changes the state and calls `onEnter`, whose answer, if there is one, goes in as
 * the next event. The state lives in a ref, so a change draws nothing by itself.
 */
import { useRef } from 'react';

type AutoplayEvent =
  | 'Show'
  | 'Hide'
  | 'Play'
  | 'VideoEnd'
  | 'LastPlayed'
  | 'SearchFailed'
  | 'DragStart'
  | 'DragEnd'
  | 'MomentumStart'
  | 'MomentumEnd'
  | 'MomentumTimeout';

type AutoplayState =
  | 'Invisible'
  | 'Search'
  | 'Playing'
  | 'NextSearch'
  | 'DoNothing'
  | 'Dragging'
  | 'WaitMomentum'
  | 'Momentum';

type Moves = Partial<Record<AutoplayEvent, AutoplayState>>;

const inSight: Moves = { Hide: 'Invisible', DragStart: 'Dragging' };

const transitions: Record<AutoplayState, Moves> = {
  Invisible: { Show: 'Search' },
  Search: { ...inSight, Play: 'Playing' },
  Playing: { ...inSight, VideoEnd: 'NextSearch', LastPlayed: 'DoNothing' },
  NextSearch: { ...inSight, Play: 'Playing', SearchFailed: 'DoNothing' },
  DoNothing: inSight,
  Dragging: { ...inSight, DragEnd: 'WaitMomentum' },
  WaitMomentum: { ...inSight, MomentumTimeout: 'Search', MomentumStart: 'Momentum' },
  Momentum: { ...inSight, MomentumEnd: 'Search' },
};

/** `onEnter` may answer with the event that follows at once. Events that a state doesn't know are dropped. */
export function useStateMachine(onEnter: (state: AutoplayState) => AutoplayEvent | undefined) {
  const state = useRef<AutoplayState>('Invisible');
  function triggerEvent(event: AutoplayEvent) {
    const next = transitions[state.current][event];
    if (!next) return;
    // Has to be set before `onEnter` runs, because its answer is looked up in the row of the new
    // state: Show leads to Search, and a returned Play then finds Playing.
    state.current = next;
    const following = onEnter(next);
    if (following) triggerEvent(following);
  }
  return { triggerEvent };
}
