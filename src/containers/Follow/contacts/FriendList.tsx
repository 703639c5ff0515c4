import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { LoadingWindow } from '@/components/Loading';
import { RecyclingList } from '@/components/RecyclingList';
import { TopButton, useTopButton } from '@/components/Scroll';
import { bannerCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useThrottled } from '@/store/hooks/useThrottled';
import { t } from '@/store/texts';
import { color, font, layout, unit2x, vh } from '@/theme';
import { sendSMSCode } from '../invite/invitation';
import { FollowingListHeader } from '../lists/parts';
import { Pill } from '../rows/buttons';
import { PersonRow } from '../rows/PersonRow';
import { isReachable, searchContacts, type QivContact } from './contacts';
import { FollowSearchBar } from './FollowSearchBar';
import { useContactBook } from './useContactBook';

function useSearch() {
  const [isInputFocused, onCheckFocus] = useState(false);
  const [keyword, setKeyword] = useState('');
  const [searched, setSearched] = useState('');
  const search = useThrottled(setSearched, 50);
  const isSearchMode = isInputFocused || keyword !== '';

  useEffect(() => {
    if (isSearchMode) logEvent('Invite_search_friend');
  }, [isSearchMode]);

  function onChangeKeyword(text: string) {
    setKeyword(text);
    search(text);
  }
  return { bar: { keyword, onChangeKeyword, onCheckFocus, isSearchMode }, searched: keyword && searched };
}

/** The contacts who can be invited, once they may be read. */
export function FriendList() {
  const navigation = useNavigation();
  const ownNumber = useAppSelector(({ auth }) => auth.phoneNumber);
  const { data: book, isLoading } = useContactBook();
  const { bar, searched } = useSearch();
  const {
    list,
    button: { isVisibleButton: showTopBtn, onScrollToTop },
  } = useTopButton<QivContact>(vh(40));
  const [busyMode, setBusyMode] = useState(false);
  const invite = useSingleRunCallback((tel: string) => sendSMSCode(tel, setBusyMode, navigation.isFocused));

  const found = book && searched ? searchContacts(book.contacts, book.usingFriends, searched) : [];
  const rows = (bar.isSearchMode ? found : (book?.toInvite ?? [])).filter((row) =>
    isReachable(row, ownNumber),
  );

  const head = !bar.isSearchMode && (
    <>
      <FollowingListHeader
        type="VerifiedPhone"
        bannerCode={bannerCode.InviteFriend}
        onClickButton={() => navigation.navigate('UsingFriendList')}
      />
      {rows.length > 0 && (
        <Text role="heading" style={styles.title}>
          {t('contactLink/unUsingFriend')}
        </Text>
      )}
    </>
  );

  return (
    <View style={layout.flex}>
      <FollowSearchBar {...bar} />
      <RecyclingList
        {...list}
        data={rows}
        keyExtractor={({ tel, nick }) => `${tel}_${nick}`}
        renderItem={({ item }) => (
          <PersonRow nickname={item.nick}>
            <Pill look="pink" label={t('contactLink/inviteBtn')} onPress={() => void invite(item.tel)} />
          </PersonRow>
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

const styles = StyleSheet.create({
  title: { ...font.baseB28, margin: unit2x(12), marginTop: unit2x(20), color: color.defaultFontColor },
  none: { ...font.baseR28, marginTop: unit2x(60), textAlign: 'center', color: color.gray_400 },
});
