import { useState } from 'react';
import { useOnMount } from '@/store/hooks/timing';

/** What is asked for once and goes with its screen; nothing until it is there, and after a failure. */
export function useLoaded<Value>(load: () => Promise<Value>) {
  const [value, setValue] = useState<Value>();
  useOnMount(() => void load().then(setValue, () => {}));
  return value;
}
