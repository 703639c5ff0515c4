import { useEffect } from 'react';
import { dropCopy } from './copies';

/** For what shows the copy of a photo until it is sent, or taken back: the copy then goes with it. */
export const useOwnCopy = (uri: string | undefined) =>
  useEffect(() => (uri ? () => dropCopy(uri) : undefined), [uri]);
