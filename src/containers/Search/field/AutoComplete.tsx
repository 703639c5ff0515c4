/*
 * Covers the search screen with suggestions for the typed text: services of the app first, then
 * words. Each change of the text restarts a pause, after which the services are looked up on the
 * device and the words asked from the server. A tap on a service opens its screen, while a tap on
 * a word hands it back to the caller, who decides what to do with it. The keyword comes from
 * outside, and nothing here changes it.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { loadAutoComplete, rowsOf } from '@/api/rest';
import { setAutoCompleteKeywords } from '@/shared/startUpData/searchKeywords';
import { bannerCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { t } from '@/store/texts';
import { bg, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { emphasizeText } from '../model/marks';
import { MarkedText } from '../parts/MarkedText';
import { Tap } from '../parts/Tap';
import { makeSuggestedWordList, searchServiceKeyword } from './suggestions';

/**
 * In milliseconds. With a letter typed at 0 and another at 300, the first lookup is dropped and
 * only the longer text is looked up, at 800.
 */
const PAUSE = 500;

/** Looks a text up when typing pauses. What shows stays until there is something else to show. */
function useSuggestions(keyword: string) {
  const [services, setServices] = useState<ReturnType<typeof searchServiceKeyword>>([]);
  const [words, setWords] = useState<ReturnType<typeof makeSuggestedWordList>>([]);

  // Home fills the tables, but a search may come before the first visit there.
  const rows = useCodeRows(bannerCode.SearchKeyword);
  // The void keeps the effect from returning a value, which React would take for a clean-up
  // function.
  useEffect(() => void setAutoCompleteKeywords(rows), [rows]);

  useEffect(() => {
    // Belongs to this run of the effect alone, so each keyword has its own flag.
    let isNewest = true;
    const timer = setTimeout(async () => {
      // The services don't wait for the server, and an empty result replaces the old ones too.
      setServices(searchServiceKeyword(keyword));
      // A failed request counts as one that found nothing, so no error shows and the earlier words
      // stay.
      const found = await rowsOf(loadAutoComplete('all', keyword)).catch(() => []);
      // Answers may arrive out of order, and one for an earlier text must not replace newer words.
      // The words are marked against the keyword that was asked, not against what has been typed
      // since.
      if (isNewest && found.length > 0) setWords(makeSuggestedWordList(keyword, found));
    }, PAUSE);
    // Both steps are needed: clearing the timer stops a lookup that hasn't begun, and the flag
    // silences one whose request is already out. This also runs when the view is closed.
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [keyword]);

  return { services, words };
}

export function AutoComplete({
  keyword,
  onClickKeyword,
}: {
  keyword: string;
  onClickKeyword: (word: string) => void;
}) {
  const navigation = useNavigation();
  const { services, words } = useSuggestions(keyword);

  // The key joins screen and name, so services that share one of the two are still told apart.
  const renderServiceKeyword = ({ item, indices }: (typeof services)[number]) => (
    <Suggestion
      key={`${item.navigation} ${item.name}`}
      isService
      text={item.name}
      indices={indices}
      onPress={() => navigation.dispatch(CommonActions.navigate(item.navigation, item.param))}
    />
  );
  // The text serves as the key, so no word may be in the list twice.
  const renderKeyword = (word: (typeof words)[number]) => (
    <Suggestion key={word.text} {...word} onPress={() => onClickKeyword(word.text)} />
  );

  return (
    <View role="group" aria-label={t('search/suggestions')} style={styles.cover}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.rows}
      >
        {services.map(renderServiceKeyword)}
        {words.map(renderKeyword)}
      </ScrollView>
    </View>
  );
}

interface SuggestionProps {
  text: string;
  /**
   * The places in the text that are emphasized, as emphasizeText takes them.
   */
  indices: readonly number[];
  /** It opens a screen, where the others start a search. */
  isService?: boolean;
  onPress: () => void;
}

const renderKeywordRight = (key: string) => <Text style={styles.label}>{t(key)}</Text>;

/**
 * A service differs by its pink ground, its logo and a label at the right; a word gets the search
 * icon and no label.
 */
const Suggestion = ({ text, indices, isService = false, onPress }: SuggestionProps) => (
  <Tap onPress={onPress} style={styles.row}>
    <View style={[styles.ground, layout.center, isService && bg.primary_pink]}>
      <Image source={isService ? images.icon_ic_20_logo : images.icon_ic_20_search} style={styles.icon} />
    </View>
    <MarkedText runs={emphasizeText(text, indices)} markStyle={styles.emphasis} style={styles.text} />
    {isService && renderKeywordRight('searchText8')}
  </Tap>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
  rows: { paddingBottom: unit2x(100) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(10),
    height: unit2x(46),
    paddingHorizontal: unit2x(15),
  },
  ground: { width: unit2x(30), height: unit2x(30), borderRadius: unit2x(15), backgroundColor: color.gray_50 },
  icon: { width: unit2x(20), height: unit2x(20) },
  text: { ...font.baseR28, flex: 1, color: color.black3 },
  emphasis: { ...font.baseB28, color: color.primary_pink },
  label: { ...font.baseR24, color: color.gray_400 },
});
