/*
 * Holds the state of the search field and funnels each way of searching into
 * searchByDefinedKeyword. Typed text opens the suggestions; a submit, a tapped word or a linked
 * text closes them, sets the text, calls onSearch and logs the source. The back key undoes these
 * layers one press at a time. Whether a result is on screen is not stored here but read from
 * showSearchHome.
 */
import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { useBackHandler } from '@/components/Animation';
import { stickerAction } from '@/entities/mission/stickers';
import { debounceShortTime } from '@/store/utils/debounce';
import { searchLogHandler, type KeywordSource } from '../model/logs';
import { checkBackPressCase } from './backKey';

export interface SearchFieldOptions {
  /** What a link wants searched. */
  linkedText: string | undefined;
  /** No keyword is being searched. */
  showSearchHome: boolean;
  onSearch: (keyword: string) => void;
  onCancelSeach: () => void;
}

export type SearchFrom = (type: KeywordSource, keyword: string) => void;

/** A new input raises the keyboard; one that kept its focus while the keyboard sank would not. */
function useRerenderTrigger() {
  // Counts up from 1 and never repeats within a mount, so each trigger yields a key the input has
  // not had.
  const [rerenderTarget, triggerRerender] = useReducer((count: number) => count + 1, 1);
  return { rerenderTarget, triggerRerender };
}

export function useSearchField({ linkedText, showSearchHome, onSearch, onCancelSeach }: SearchFieldOptions) {
  const navigation = useNavigation();
  const [searchText, setSearchText] = useState(linkedText ?? '');
  const [showAutoComplete, setShowAutoComplete] = useState(false);
  const { rerenderTarget, triggerRerender } = useRerenderTrigger();

  function changeInputForAutoComplete(text: string) {
    setSearchText(text);
    setShowAutoComplete(text !== '');
  }

  function deleteInputForAutoComplete() {
    changeInputForAutoComplete('');
    triggerRerender();
  }

  // With the suggestions closed and a text set, hideKeyboard turns true, and the input lets go of
  // its focus.
  const searchByDefinedKeyword: SearchFrom = (type, keyword) => {
    setShowAutoComplete(false);
    setSearchText(keyword);
    onSearch(keyword);
    searchLogHandler.logKeywordFrom({ type, keyword });
  };

  // A key that bounces searches once; another text is another search, however soon it comes.
  const submitted = useRef({ text: '', at: 0 });
  function searchByUserInput(keyword: string) {
    // Kept in a ref because a second submit may come before the next render, when state would
    // still show the old value.
    const { text, at } = submitted.current;
    if (text === keyword && Date.now() - at < debounceShortTime()) return;
    submitted.current = { text: keyword, at: Date.now() };
    searchByDefinedKeyword('typing', keyword);
    void stickerAction('search');
  }

  // An effect event sees the latest onSearch and navigation without making the effect run again
  // when they change.
  const searchByRouteParams = useEffectEvent((keyword: string) => {
    searchByDefinedKeyword('push', keyword);
    navigation.dispatch(CommonActions.setParams({ searchText: undefined }));
  });
  useEffect(() => {
    if (linkedText) searchByRouteParams(linkedText);
  }, [linkedText]);

  useBackHandler(() => {
    switch (checkBackPressCase(!showSearchHome, showAutoComplete)) {
      case 'searchResult_WithAutoComplete':
        setShowAutoComplete(false);
        break;
      case 'searchResult_WithoutAutoComplete':
        deleteInputForAutoComplete();
        onCancelSeach();
        break;
      case 'noSearchResult_WithAutoComplete':
        deleteInputForAutoComplete();
        break;
      case 'noSearchResult_WithoutAutoComplete':
        navigation.goBack();
    }
    // Reports the press as handled in every case, so the default back action does not follow.
    return true;
  }, useIsFocused());

  return {
    searchText,
    showAutoComplete,
    hideKeyboard: !showAutoComplete && searchText !== '',
    rerenderTarget,
    changeInputForAutoComplete,
    deleteInputForAutoComplete,
    searchByUserInput,
    searchByDefinedKeyword,
    handleOnFocus: () => setShowAutoComplete(searchText !== ''),
  };
}
