import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/components/Animation/backHandler';
import { BackButton, HeaderBar, ShareButton } from '@/components/Header';
import type { ScreenProps } from '@/components/screens';
import { LinkableWebView } from '@/entities/webPage/LinkableWebView';
import { PAGE_CSS, type WebViewerMessage } from '@/entities/webPage/pageMessages';
import { opener } from '@/platform/opener';
import type { PageFrameHandle } from '@/platform/pageFrame';
import { isWebAddress } from '@/platform/pageFrame/addresses';
import { needToUpdateApp } from '@/shared/links';
import { GlobalAlert } from '@/store/buses/globalAlert';
import { isAndroid } from '@/store/utils/platform';
import { color, marginHorizontal } from '@/theme';
import { useEventShare } from './useEventShare';

export default function WebViewer({ route }: ScreenProps<'WebViewer'>) {
  const { url = '', title, newPage, idx, isActiveBackBtn = false } = route.params ?? {};
  const navigation = useNavigation();
  const page = useRef<PageFrameHandle>(null);
  const [canLeavePage, setCanLeavePage] = useState(true);
  const [currentPage, setCurrentPage] = useState<unknown>();
  const [initPage, setInitPage] = useState<'announce'>();
  const share = useEventShare(idx, title);

  const goesOutside = newPage === 'true' && isAndroid() && isWebAddress(url);
  useEffect(() => {
    if (!goesOutside) return;
    void opener.open(url);
    navigation.goBack();
  }, [goesOutside, url, navigation]);

  const stepBack = () => page.current?.goBack();
  function backHandlerEvent() {
    stepBack();
    return true;
  }
  // Otherwise the key is the navigator's, which closes the viewer.
  useBackHandler(backHandlerEvent, useIsFocused() && isActiveBackBtn && !canLeavePage);
  const handleNavigationStateChange = ({ canGoBack }: { canGoBack: boolean }) => setCanLeavePage(!canGoBack);

  function accepts(message: WebViewerMessage) {
    if (needToUpdateApp(message)) {
      GlobalAlert.alertFor('eventVersionCheck');
      return false;
    }
    if (message.data === 'announce') {
      setCurrentPage(message.currentPage);
      if (message.currentPage === 'announce') setInitPage('announce');
    }
    return true;
  }

  const cameFromAnnouncements = initPage === 'announce' && currentPage === 'announceDetail';
  return (
    <View style={styles.screen}>
      <HeaderBar
        containerStyle={styles.header}
        leftComponent={<BackButton onClick={cameFromAnnouncements ? stepBack : undefined} />}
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
  header: { paddingHorizontal: marginHorizontal, borderBottomWidth: 1, borderBottomColor: color.gray_50 },
});
