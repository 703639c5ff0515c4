import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { PlainScreen } from '@/components/screens';
import { useLinking } from '@/shared/links';
import { loadCommonCodes } from '@/shared/startUpData';
import { dispatchStore } from '@/store/rootStore';

export default function MatchingScreen() {
  const startLinking = useLinking(useNavigation());

  useEffect(() => {
    void loadCommonCodes(dispatchStore);
    startLinking();
  }, [startLinking]);

  return <PlainScreen />;
}
