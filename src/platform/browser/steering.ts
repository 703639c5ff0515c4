import type { Contact } from '../contacts/contract';
import { createEmitter } from '../emitter';

/** What `window.device` shares with facilities that load later than it does. */
export const steering = {
  contacts: undefined as Contact[] | undefined,
  isKeptAwake: false,
  volumeKey: createEmitter<'up' | 'down'>(),
};
