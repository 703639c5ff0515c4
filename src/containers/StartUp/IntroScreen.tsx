import { useEffect } from 'react';
import { completeAuthentication } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';

export function IntroScreen() {
  useEffect(() => void dispatchStore(completeAuthentication()), []);
  return null;
}
