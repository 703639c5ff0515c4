import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { useBackHandler } from '@/components/Animation';
import { stickerAction } from '@/entities/mission/stickers';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { searchLogHandler, type KeywordSource } from '../model/logs';

export interface SearchFieldOptions {
  /** What a link wants searched. */
  linkedText: string | undefined;
  /** No keyword is being searched. */
  showSearchHome: boolean;
  onSearch: (keyword: string) => void;
  onCancelSearch: () => void;
}

export type SearchFrom = (type: KeywordSource, keyword: string) => void;

export function useSearchField({ linkedText, showSearchHome, onSearch, onCancelSearch }: SearchFieldOptions) {
  const navigation = useNavigation();
  const [searchText, setSearchText] = useState(linkedText ?? '');
  const [showAutoComplete, setShowAutoComplete] = useState(false);
  // A new input raises the keyboard; one that kept its focus while the keyboard sank would not.
  const [rerenderTarget, triggerRerender] = useReducer((count: number) => count + 1, 1);

  function changeText(typed: string) {
    const text = typed.trimStart();
    setSearchText(text);
    setShowAutoComplete(text !== '');
  }

  function clear() {
    changeText('');
    triggerRerender();
  }

  const searchFrom: SearchFrom = (type, keyword) => {
    setShowAutoComplete(false);
    setSearchText(keyword);
    onSearch(keyword);
    searchLogHandler.logKeywordFrom({ type, keyword });
  };

  const submit = useDebouncedPress(() => {
    searchFrom('typing', searchText);
    void stickerAction('search');
  });

  const searchByRouteParams = useEffectEvent((keyword: string) => {
    searchFrom('push', keyword);
    navigation.dispatch(CommonActions.setParams({ searchText: undefined }));
  });
  useEffect(() => {
    if (linkedText) searchByRouteParams(linkedText);
  }, [linkedText]);

  // The key takes one layer away at a time: the suggestions, the results, the screen.
  useBackHandler(() => {
    if (showAutoComplete && !showSearchHome) setShowAutoComplete(false);
    else if (showAutoComplete || !showSearchHome) {
      clear();
      onCancelSearch();
    } else navigation.goBack();
    return true;
  }, useIsFocused());

  return {
    searchText,
    showAutoComplete,
    hideKeyboard: !showAutoComplete && searchText !== '',
    rerenderTarget,
    changeText,
    clear,
    submit,
    searchFrom,
    handleOnFocus: () => setShowAutoComplete(searchText !== ''),
  };
}
