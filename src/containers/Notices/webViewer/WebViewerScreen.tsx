/*
 * Shows a web page under the app's header, or hands it to the system's browser and closes itself.
 * Each navigation inside the page updates whether it can go back and which foreign host the header
 * names. Messages from the page tell which announcement view is open. Together these decide
 * whether going back moves within the page or leaves the viewer.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useBackHandler } from '@/components/Animation/backHandler';
import { BackButton, HeaderBar, ShareButton } from '@/components/Header';
import type { ScreenProps } from '@/components/screens';
import { LinkableWebView } from '@/entities/webPage/LinkableWebView';
import { ownSites, PAGE_CSS, type WebViewerMessage } from '@/entities/webPage/pageMessages';
import { opener } from '@/platform/opener';
import type { PageFrameHandle, PageState } from '@/platform/pageFrame';
import { isWebAddress, siteOf } from '@/platform/pageFrame/addresses';
import { needToUpdateApp } from '@/shared/links';
import { GlobalAlert } from '@/store/buses/globalAlert';
import { isAndroid } from '@/store/utils/platform';
import { color, font, marginHorizontal } from '@/theme';
import { useEventShare } from './useEventShare';

/**
 * Whose page it is, unless it is the service's own: below the app's header it could pass for one. A letter that only
 * looks like another one shows as what it is.
 */
const strangersHost = (address: string) =>
  ownSites.some((site) => siteOf(site) === siteOf(address)) ? undefined : URL.parse(address)?.host;

export default function WebViewer({ route }: ScreenProps<'WebViewer'>) {
  const { url = '', title, newPage, idx, isActiveBackBtn = false } = route.params ?? {};
  const navigation = useNavigation();
  const page = useRef<PageFrameHandle>(null);
  // True at first, as a page that has just opened has no history to step through.
  const [canLeavePage, setCanLeavePage] = useState(true);
  const [currentPage, setCurrentPage] = useState<unknown>();
  const [initPage, setInitPage] = useState<'announce'>();
  const [host, setHost] = useState<string>();
  const share = useEventShare(idx, title);

  // `newPage` is text, so only the exact word "true" counts. On other platforms than Android the
  // page stays in the viewer.
  const goesOutside = newPage === 'true' && isAndroid() && isWebAddress(url);
  useEffect(() => {
    if (!goesOutside) return;
    void opener.open(url);
    // Takes the viewer off the stack, so that people returning from the browser don't land on an
    // empty screen.
    navigation.goBack();
  }, [goesOutside, url, navigation]);

  const stepBack = () => page.current?.goBack();
  // Returning true marks the key as handled. In the condition below `useIsFocused()` comes first,
  // because a hook behind `&&` would be skipped whenever the flags before it were false.
  function backHandlerEvent() {
    stepBack();
    return true;
  }
  // Otherwise the key is the navigator's, which closes the viewer.
  useBackHandler(backHandlerEvent, useIsFocused() && isActiveBackBtn && !canLeavePage);
  function handleNavigationStateChange({ url: address, canGoBack }: PageState) {
    setCanLeavePage(!canGoBack);
    // Undefined for the service's own sites, which leaves the middle of the header empty.
    setHost(strangersHost(address));
  }

  function accepts(message: WebViewerMessage) {
    // This check comes first, so a message that needs a newer app leaves the state below
    // untouched.
    if (needToUpdateApp(message)) {
      GlobalAlert.alertFor('eventVersionCheck');
      return false;
    }
    if (message.data === 'announce') {
      setCurrentPage(message.currentPage);
      // Set once and not cleared, so it still tells that the list was seen after the page has
      // moved on to a detail.
      if (message.currentPage === 'announce') setInitPage('announce');
    }
    return true;
  }

  // Going from 'announce' to 'announceDetail' makes the back button return to the list. A detail
  // opened directly never set `initPage`, so the button gets no handler from here.
  const cameFromAnnouncements = initPage === 'announce' && currentPage === 'announceDetail';
  // The web view is left out when the browser takes over, so the page isn't loaded here as well. A
  // long host is cut at its head, which keeps the end of the domain in sight.
  return (
    <View style={styles.screen}>
      <HeaderBar
        containerStyle={styles.header}
        leftComponent={<BackButton onClick={cameFromAnnouncements ? stepBack : undefined} />}
        centerComponent={
          host && (
            <Text numberOfLines={1} ellipsizeMode="head" style={styles.host}>
              {host}
            </Text>
          )
        }
        rightComponent={share && <ShareButton onClickButton={share} />}
      />
      {!goesOutside && (
        <LinkableWebView
          ref={page}
          uri={url}
          css={PAGE_CSS}
          accepts={accepts}
          onNavigation={handleNavigationStateChange}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  host: { ...font.baseR26, color: color.gray_700 },
  header: { paddingHorizontal: marginHorizontal, borderBottomWidth: 1, borderBottomColor: color.gray_50 },
});
