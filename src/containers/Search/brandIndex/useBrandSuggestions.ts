import { useRef, useState } from 'react';
import { loadAutoComplete, rowsOf } from '@/api/rest';
import { useThrottled } from '@/store/hooks/useThrottled';

const REQUEST_EVERY = 1000;

/** The brands whose names the server finds for what is typed. `names` is unset until it has said. */
export function useBrandSuggestions(onFound: () => void) {
  const [text, setText] = useState('');
  const [names, setNames] = useState<string[]>();
  const [hasFailed, setFailed] = useState(false);
  const typed = useRef('');
  const asked = useRef('');

  const request = useThrottled(async () => {
    const wanted = typed.current;
    if (!wanted) return;
    asked.current = wanted;
    setFailed(false);
    const found = await rowsOf(loadAutoComplete('brand', wanted)).catch(() => undefined);
    if (asked.current !== wanted) return;
    if (!found) {
      setFailed(true);
      // That there were none for an earlier text says nothing about this one.
      setNames((old) => (old?.length ? old : undefined));
      return;
    }
    setNames(found);
    onFound();
  }, REQUEST_EVERY);

  function onSearchInputChanged(next: string) {
    typed.current = next;
    setText(next);
    if (next) request();
    else {
      asked.current = '';
      setFailed(false);
      setNames(undefined);
    }
  }

  function onSearchInputFocus() {
    if (text && !names?.length) request();
  }

  return { text, names, hasFailed, retry: request, onSearchInputChanged, onSearchInputFocus };
}
