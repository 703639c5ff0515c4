/*
 * Shows one button that leads to a person's accounts elsewhere and to sharing their profile. With
 * accounts, the button cycles through their icons and opens a sheet of choices; without, a press
 * shares at once. Sharing takes a picture of a card that is laid out off screen while the page is
 * shown. Sharing and visiting an account both close the sheet shortly afterwards.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  Pressable,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { LoadingWindow } from '@/components/Loading';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { opener } from '@/platform/opener';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useEvery } from '@/store/hooks/useEvery';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { bottomSpace, color, layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { displayNameOf, type UserProfileInfo } from '../../person/profile';
import { getShareProfileCaptureUri, shareProfile } from './share';
import { snsPageOf, type SnsAccount } from './sns';
import { UserShareProfile } from './UserShareProfile';

/**
 * The keys are the services of SnsAccount, which also complete the translation keys
 * 'profile/sns/…'.
 */
const icons = {
  instagram: images.ic_instagram_white,
  naver: images.ic_naver_white,
  tiktok: images.ic_tiktok_white,
};

/**
 * Milliseconds, like the delay below.
 */
const TICK = 1500;
const CLOSE_AFTER = 500;

interface TickerProps {
  strip: PackagedImage[];
  isRunning: boolean;
  style: StyleProp<ImageStyle>;
}

/**
 * The remainder wraps the count around: with three pictures, ticks 0 to 4 show 0, 1, 2, 0, 1. The
 * strip must not be empty, which the link icon at its end ensures.
 */
function Ticker({ strip, isRunning, style }: TickerProps) {
  const [ticks, setTicks] = useState(0);
  useEvery(TICK, () => setTicks((count) => count + 1), isRunning);
  return <Image source={strip[ticks % strip.length]} tintColor={color.white} style={style} />;
}

const Choice = ({ icon, label, onPress }: { icon: PackagedImage; label: string; onPress: () => void }) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.choice}>
    <Image source={icon} tintColor={color.black1} style={styles.choiceIcon} />
  </Pressable>
);

interface UserSNSProps {
  snsList: SnsAccount[];
  userId: number;
  userInfo: UserProfileInfo;
  isMyQiv?: boolean;
  /**
   * Already scaled, unlike the size of ProfileImage: it goes into the style as it is.
   */
  imageSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

/** Leads to a person's accounts elsewhere, and shares their profile. */
export function UserSNS({
  snsList,
  userId,
  userInfo: { profile },
  isMyQiv = true,
  imageSize = unit2x(20),
  containerStyle,
  imageStyle,
}: UserSNSProps) {
  const navigation = useNavigation();
  const isFocused = useIsShown();
  const sheet = useRef<SheetHandle>(null);
  // The view that is captured. `collapsable={false}` below keeps Android from flattening it away,
  // which would leave nothing to capture. It is null while the page isn't shown.
  const card = useRef<View>(null);
  const nick = profile?.nick ?? '';
  const hasAccounts = snsList.length > 0;
  // The sheet may be gone when the timer fires, hence the `?.` inside it.
  const closeSoon = () => setTimeout(() => sheet.current?.close(), CLOSE_AFTER);

  // Without a file nothing is shared and the sheet stays open. isShown is passed as a function, so
  // shareProfile can ask at the moment it needs to know, and not get the state from before the
  // capture. While this runs, isSharing puts a spinner in the button and a loading window in the
  // sheet.
  const [isSharing, share] = useBusyCallback(async () => {
    const file = await getShareProfileCaptureUri(card.current);
    if (!file) return;
    await shareProfile(file, { userId, nick, isMyQiv, isShown: navigation.isFocused });
    closeSoon();
  });

  // Opening isn't awaited, so the log and the closing don't depend on its outcome. Visits from the
  // own page aren't logged.
  const visit = useDebouncedPress((account: SnsAccount) => {
    void opener.open(snsPageOf(account));
    const event = { other_id: userId, other_name: displayNameOf(profile), sns_channel: account[0] };
    if (!isMyQiv) logEvent('Yourqiv_click_sns', event);
    closeSoon();
  });

  // The ticker's key changes with the focus, so it starts again at the first icon. It stands still
  // without accounts, when the link icon is the only picture.
  return (
    <View>
      <Pressable
        role="button"
        aria-label={t(hasAccounts ? 'profile/sns' : 'profile/share')}
        hitSlop={unit2x(12)}
        onPress={() => (hasAccounts ? sheet.current?.open() : void share())}
        style={containerStyle}
      >
        {isSharing ? (
          <ActivityIndicator color={color.white} style={{ width: imageSize, height: imageSize }} />
        ) : (
          <Ticker
            key={String(isFocused)}
            strip={[...snsList.map(([service]) => icons[service]), images.ic_24_url_dark]}
            isRunning={hasAccounts}
            style={[{ width: imageSize, height: imageSize }, imageStyle]}
          />
        )}
      </Pressable>
      {isFocused && (
        <View aria-hidden style={styles.offScreen}>
          <View ref={card} collapsable={false}>
            <UserShareProfile
              userId={userId}
              userNickName={profile?.partner?.memNm ?? nick}
              partnerProfileImage={profile?.partner?.memImg}
            />
          </View>
        </View>
      )}
      <CustomModalize ref={sheet} aria-label={t('profile/sns')}>
        <View style={styles.choices}>
          {snsList.map(([service, id]) => (
            <Choice
              key={service}
              icon={icons[service]}
              label={t(`profile/sns/${service}`)}
              onPress={() => visit([service, id])}
            />
          ))}
          <Choice icon={images.ic_24_url} label={t('profile/share')} onPress={() => void share()} />
          {isSharing && <LoadingWindow size="small" />}
        </View>
      </CustomModalize>
    </View>
  );
}

/**
 * The card is moved far to the left and not hidden, because it has to be laid out and drawn to be
 * captured. Its fixed width keeps the picture independent of the button's narrow parent. The sheet
 * adds bottomSpace to its own padding.
 */
const styles = StyleSheet.create({
  offScreen: { position: 'absolute', left: -10_000, width: unit2x(600), pointerEvents: 'none' },
  choices: {
    ...layout.flexRow,
    justifyContent: 'center',
    gap: unit2x(20),
    paddingTop: unit2x(44),
    paddingBottom: unit2x(36) + bottomSpace,
  },
  choice: {
    ...layout.center,
    width: unit2x(56),
    height: unit2x(56),
    borderRadius: unit2x(28),
    backgroundColor: color.gray_50,
  },
  choiceIcon: { width: unit2x(24), height: unit2x(24) },
});
