/*
 * Lays out the contacts screen according to the permission that `useContactLink` reports. Granted
 * access brings the friend list and a menu button in the header; otherwise a header offers to link
 * the contacts. The hook keeps the state and the actions, so this screen only chooses what to
 * show.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { HeaderIcon } from '@/components/Header';
import { LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import { TabBar } from '@/components/TabBar';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { AccessAllowModal } from './ContactAccessModal';
import { FriendList } from './FriendList';
import { FriendListHeader } from './FriendListHeader';
import { useContactLink } from './useContactLink';

/**
 * Shown below the link header, and only in the 'nothing' state. It takes up the height that is
 * left.
 */
const FriendListEmptyComponent = () => (
  <View style={styles.empty}>
    <Image source={images.emoticon_02} style={styles.mascot} />
    <Text style={styles.text}>{t('contactLink/emptyTxt')}</Text>
  </View>
);

const DisconnectButton = ({ onClickDisconnectButton }: { onClickDisconnectButton: () => void }) => (
  <HeaderIcon source={images.ic_24_etc} label={t('header/more')} onPress={onClickDisconnectButton} />
);

export default function ContactMain() {
  // The hook owns the sheet's ref, and the screen passes it on to the modal at the bottom.
  const { permissionSts, isLoading, sheet, link, requestPermission, openActionSheet } = useContactLink();
  const isAccessGranted = permissionSts === 'granted';
  // While the state is 'checking', neither the list nor the link header appears, so a person who
  // has already granted access doesn't see the request flash by. The loading window comes last and
  // depends on `isLoading` alone, whatever the permission.
  return (
    <Page
      title={t('contactMain/header/inviteFriend')}
      buttons={
        isAccessGranted
          ? [<DisconnectButton key="more" onClickDisconnectButton={() => void openActionSheet()} />]
          : []
      }
      showHeaderBottom={false}
    >
      <View style={layout.flex}>
        {isAccessGranted ? (
          <FriendList />
        ) : (
          permissionSts !== 'checking' && <FriendListHeader isAccessGranted={false} onClickLink={link} />
        )}
        {permissionSts === 'nothing' && <FriendListEmptyComponent />}
      </View>
      <TabBar />
      <AccessAllowModal ref={sheet} requestPermission={requestPermission} />
      {isLoading && <LoadingWindow />}
    </Page>
  );
}

const styles = StyleSheet.create({
  empty: { ...layout.center, flex: 1, gap: unit2x(20) },
  mascot: { width: unit2x(120), height: unit2x(120) },
  text: { ...font.baseR28, ...line2x(20), textAlign: 'center', color: color.gray_400 },
});
