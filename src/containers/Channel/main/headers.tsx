/*
 * Draws the two bars that a channel page can have at its top: a clear one with white controls, and
 * a white one with the creator's face and name. Until a profile is there, both hold just the back
 * button, because the menu and the outlined button make sense only for a known creator. In the
 * clear bar that button leads to the application form or to a member's profile, depending on
 * partnerCnt.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CreatorProfile } from '@/api/endpoints/channels';
import { logEvent } from '@/api/logging/analytics';
import { BackButton, HeaderIcon } from '@/components/Header';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { goToYourQiv } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, getStatusBarHeight, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { creatorLog, useBCInfo } from '../model';
import { WHITE_HEADER_HEIGHT } from './useStickyHeader';

type HeaderProps = { profile?: CreatorProfile; onOpenMenu: () => void };

/** Over the channel's background picture. */
export function BCHeader({ profile, onOpenMenu }: HeaderProps) {
  const navigation = useNavigation();
  const creator = useBCInfo();
  // False while there is no profile, too. The constant also narrows the type: it can be true only
  // with a profile, so the branches below may read profile.memUserId without a check of their own.
  const isPartner = profile?.partnerCnt === 1;
  // The creator from the context becomes the route params as it is, and CreatorManage reads its
  // bcId and name from there. Only this way to the form is logged.
  const press = useDebouncedPress(() => {
    if (!isPartner) {
      navigation.navigate('CreatorManage', creator);
      logEvent('click_bc_register', creatorLog(creator));
    } else if (isMe(profile.memUserId)) navigation.navigate('MyQiv');
    else goToYourQiv(navigation, profile.memUserId);
  });

  return (
    <View style={[styles.bar, styles.clear]}>
      <BackButton source={images.icon_back_24_white} />
      <View style={layout.flex} />
      {profile && (
        <>
          <Pressable role="button" style={styles.outlined} onPress={press}>
            <Text style={styles.outlinedText}>{t(isPartner ? 'goToProfile' : 'BC/collabor')}</Text>
          </Pressable>
          <HeaderIcon source={images.icon_option_24_white} label={t('BC/menu')} onPress={onOpenMenu} />
        </>
      )}
    </View>
  );
}

/**
 * The name's flex: 1 takes the free width, which cuts a long name at one line and pushes the menu
 * to the right edge. BCHeader has an empty view for that.
 */
const HeaderLeft = ({ profile }: Pick<HeaderProps, 'profile'>) => (
  <>
    <BackButton />
    {profile && (
      <>
        <UserProfileImage user={{ image: { uri: profile.img } }} style={styles.face} />
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {profile.name}
        </Text>
      </>
    )}
  </>
);

const HeaderRight = ({ onOpenMenu }: Pick<HeaderProps, 'onOpenMenu'>) => (
  <HeaderIcon source={images.ic_24_etc} label={t('BC/menu')} onPress={onOpenMenu} />
);

/** Once the profile has scrolled away. */
export const WhiteHeader = ({ profile, onOpenMenu }: HeaderProps) => (
  <View style={[styles.bar, styles.white]}>
    <HeaderLeft profile={profile} />
    {profile && <HeaderRight onOpenMenu={onOpenMenu} />}
  </View>
);

/**
 * Heights include the padding for the status bar, so the clear bar leaves 50 units for its
 * controls. WHITE_HEADER_HEIGHT also goes into the sticky offset of useStickyHeader; another
 * height here would part the header from the tabs.
 */
const styles = StyleSheet.create({
  bar: { ...layout.flexRow, paddingTop: getStatusBarHeight(), paddingHorizontal: unit2x(12), gap: unit2x(8) },
  clear: { height: unit2x(50) + getStatusBarHeight() },
  white: { height: WHITE_HEADER_HEIGHT, backgroundColor: color.white },
  outlined: {
    ...layout.center,
    height: unit2x(28),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(14),
    borderWidth: 1,
    borderColor: color.white,
  },
  outlinedText: { ...font.baseM24, color: color.white },
  face: { width: unit2x(30), height: unit2x(30), borderRadius: unit2x(15) },
  name: { ...font.baseB32, flex: 1, color: color.black3 },
});
