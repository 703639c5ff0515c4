/*
 * Shows the contacts to invite, with a search on top and an invitation by SMS on each row. The
 * contact book supplies the people and the search state picks between the full list and the
 * matches; one filter then applies to both. An invitation and the loading of the book share the
 * same loading window.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { TopButton, useTopButton } from '@/components/Scroll';
import { useAppSelector } from '@/store/hooks/state';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { color, font, layout, unit2x, vh } from '@/theme';
import { sendSMSCode } from '../invite/invitation';
import { isReachable, searchContacts, type QivContact } from './contacts';
import { ContactSearch, useContactSearch } from './ContactSearch';
import { FriendListHeader } from './FriendListHeader';
import { RenderFriendList } from './RenderFriendList';
import { useContactBook } from './useContactBook';

/** The contacts who can be invited, once they may be read. */
export function FriendList() {
  const navigation = useNavigation();
  const ownNumber = useAppSelector(({ auth }) => auth.phoneNumber);
  const { data: book, isLoading, hasFailed, retry } = useContactBook();
  const search = useContactSearch();
  const { isSearchMode, searched } = search;
  const {
    list,
    button: { isVisibleButton: showTopBtn, onScrollToTop },
  } = useTopButton<QivContact>(vh(40));
  const [busyMode, setBusyMode] = useState(false);
  // Hands over `isFocused` as a function, so the focus can be asked for at a later moment and not
  // just when the button is pressed. `setBusyMode` lets the sending switch the loading window.
  const invite = useSingleRunCallback((tel: string) => sendSMSCode(tel, setBusyMode, navigation.isFocused));

  // Stays empty until there is both a book and a text to look for.
  const found = book && searched ? searchContacts(book.contacts, book.everyUsingFriends, searched) : [];
  // A focused but blank search shows no rows, not the full list. Outside the search, a book that
  // hasn't loaded counts as empty.
  const rows = (isSearchMode ? found : (book?.toInvite ?? [])).filter((row) => isReachable(row, ownNumber));

  // Gives way to the matches during a search. The title is left out when no row would follow it.
  const head = !isSearchMode && (
    <>
      <FriendListHeader isAccessGranted />
      {rows.length > 0 && (
        <Text role="heading" style={styles.title}>
          {t('contactLink/unUsingFriend')}
        </Text>
      )}
    </>
  );

  // Stands after all the hooks, because React needs them to run in the same order on each render.
  if (hasFailed) return <Waiting error onRetry={retry} />;
  // Row keys join number and name, so one number saved under two names gives two keys. Taps
  // persist while the keyboard is up, so an invite button reacts to the first touch. The text for
  // no match needs a searched word, so a blank search stays blank.
  return (
    <View style={layout.flex}>
      <ContactSearch {...search} />
      <RecyclingList
        {...list}
        data={rows}
        keyExtractor={({ tel, nick }) => `${tel}_${nick}`}
        renderItem={({ item }) => (
          <RenderFriendList item={item} onInviteButtonClick={() => void invite(item.tel)} />
        )}
        above={[<View key="head">{head}</View>]}
        ListEmptyComponent={
          searched && found.length === 0 ? (
            <Text style={styles.none}>{t('contactLink/cannotSearch')}</Text>
          ) : null
        }
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="always"
        decelerationRate={0.8}
        showsVerticalScrollIndicator={false}
      />
      {showTopBtn && <TopButton onScrollToTop={onScrollToTop} />}
      {(isLoading || busyMode) && <LoadingWindow />}
    </View>
  );
}

/**
 * In `title` the top margin of 20 takes precedence over the general 12.
 */
const styles = StyleSheet.create({
  title: { ...font.baseB28, margin: unit2x(12), marginTop: unit2x(20), color: color.defaultFontColor },
  none: { ...font.baseR28, marginTop: unit2x(60), textAlign: 'center', color: color.gray_400 },
});
