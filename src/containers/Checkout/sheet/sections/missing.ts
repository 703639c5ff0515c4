import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';
import type { TextInput } from 'react-native';
import type { Place } from '@/components/Scroll';
import { emptyFunc } from '@/store/utils/navigation';
import type { SheetField } from '../model/types';
import { section } from './styles';

interface Missing {
  /** For want of it a payment was refused, and the person was told so. */
  field?: SheetField;
  /** How often that was. */
  refusals: number;
  reveal: (place: Place | null) => void;
}

export const MissingField = createContext<Missing>({ refusals: 0, reveal: emptyFunc });

/** For the input of a field: it comes into view when a payment was refused for want of it, outlined while it lacks. */
export function useMissingField(field: SheetField, isLacking: boolean) {
  const missing = use(MissingField);
  const input = useRef<TextInput>(null);
  const isMissing = missing.field === field;

  const show = useEffectEvent(() => {
    if (!isMissing || !isLacking) return;
    input.current?.focus();
    missing.reveal(input.current);
  });
  const { refusals } = missing;
  useEffect(() => {
    if (refusals > 0) show();
  }, [refusals]);
  return { ref: input, customStyle: isMissing && isLacking && section.wrong };
}
