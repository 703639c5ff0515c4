import { useEffect } from 'react';
import { PlainScreen } from '@/components/screens';
import { loadCommonCodes } from '@/shared/startUpData';
import { dispatchStore } from '@/store/rootStore';

export default function MatchingScreen() {
  useEffect(() => {
    void loadCommonCodes(dispatchStore);
  }, []);

  return <PlainScreen />;
}
