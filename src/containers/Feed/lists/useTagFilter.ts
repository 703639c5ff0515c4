import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '@/components/Sheet';
import { stickerAction } from '@/entities/mission/stickers';
import { logFilter } from '../logs';

/** The hash tag that a list is filtered by: from its sheet, or from a parameter of its route. */
export function useTagFilter(tab: string, param: 'tag' | 'hashTag', given: string | undefined) {
  const navigation = useNavigation();
  const sheet = useRef<SheetHandle>(null);
  const [tag, setTag] = useState(given);

  useEffect(() => {
    if (!given) return;
    setTag(given);
    // So that the same tag can be sent again.
    navigation.dispatch({ type: 'SET_PARAMS', payload: { params: { [param]: undefined } } });
  }, [given, param, navigation]);

  function onPick(picked: string) {
    if (picked !== tag) logFilter(tab, 'hashtag', [picked]);
    setTag(picked === tag ? undefined : picked);
    void stickerAction('feed_tag');
    sheet.current?.close();
  }

  return {
    tag,
    clear: () => setTag(undefined),
    open: () => sheet.current?.open(),
    sheetProps: { ref: sheet, tag, onPick },
  };
}
