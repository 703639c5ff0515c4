/*
 * Decides what the request card and the contact card show, as one finite state machine. A page
 * state names a pair of card states in one table, and a second table says which event leads from
 * it to which other state. Components see only the pair and the events, so the cards can't get
 * into a combination that the first table lacks.
 */
import { useReducer } from 'react';

export type RequestBoxState = 'open' | 'close' | 'complete';
export type ContactBoxState =
  | 'hide'
  | 'close'
  | 'openClosable'
  | 'openFixed'
  | 'completeRegister'
  | 'completeModify';

/**
 * Two states may look alike and still differ: modifyContactFirst and modifyContactSecond show the
 * same cards, but folding the form returns to startWithContact from the first and to
 * completeModifyContact from the second.
 */
const pages = {
  startWithContact: { request: 'open', contact: 'close' },
  modifyContactFirst: { request: 'close', contact: 'openClosable' },
  completeModifyContact: { request: 'open', contact: 'completeModify' },
  modifyContactSecond: { request: 'close', contact: 'openClosable' },
  startWithoutContact: { request: 'open', contact: 'hide' },
  registerContact: { request: 'complete', contact: 'openFixed' },
  endWithRegisterContact: { request: 'complete', contact: 'completeRegister' },
  endWithoutModifyContact: { request: 'complete', contact: 'close' },
  endWithModifyContact: { request: 'complete', contact: 'completeModify' },
} as const satisfies Record<string, { request: RequestBoxState; contact: ContactBoxState }>;

type PageState = keyof typeof pages;
export type PageEvent = 'request' | 'openRequest' | 'openContact' | 'closeContact' | 'completeContact';

/** The states that nothing leaves are the ends. */
const transitions: Partial<Record<PageState, Partial<Record<PageEvent, PageState>>>> = {
  startWithoutContact: { request: 'registerContact' },
  startWithContact: { request: 'endWithoutModifyContact', openContact: 'modifyContactFirst' },
  registerContact: { completeContact: 'endWithRegisterContact' },
  modifyContactFirst: {
    closeContact: 'startWithContact',
    openRequest: 'startWithContact',
    completeContact: 'completeModifyContact',
  },
  completeModifyContact: { openContact: 'modifyContactSecond', request: 'endWithModifyContact' },
  modifyContactSecond: { closeContact: 'completeModifyContact', openRequest: 'completeModifyContact' },
};

/**
 * From startWithContact, 'openContact' gives modifyContactFirst, 'completeContact' then gives
 * completeModifyContact, and 'request' ends in endWithModifyContact.
 */
const nextState = (previousState: PageState, eventName: PageEvent) =>
  transitions[previousState]?.[eventName] ?? previousState;

/** Which of the two boxes shows what. An event that doesn't fit the state is ignored. */
export function useStateMachine(initial: PageState) {
  // The initial state is read on the first render only; a later change of the argument doesn't
  // move the machine.
  const [pageState, triggerEvent] = useReducer(nextState, initial);
  return { state: pages[pageState], hasEnded: !transitions[pageState], triggerEvent };
}
