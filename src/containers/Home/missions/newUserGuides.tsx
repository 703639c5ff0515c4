/*
 * Holds the popups that lead new members to the attendance event and to the skin and cosmetic
 * matchings. Each guide keeps an on/off flag under its own red-dot key, starting from true, and
 * renders nothing once the flag is off. The event guide also waits for its popup turn, while the
 * two matching guides share one card and differ in picture, log, route and closing.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CachedImage } from '@/components/Pictures';
import { useRedDot } from '@/components/RedDot';
import { isJudge } from '@/config/environment';
import { CardModal, Pill } from '@/entities/mission/CardModal';
import { usePopupTurn } from '@/shared/popups';
import { NEW_USER_CHECK_PERSONAL_COLOR, NEW_USER_CHECK_SKIN_MATCHING } from '@/store/constants/app';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { isReservedNewUserPopup } from '@/store/session/newUser';
import { t } from '@/store/texts';
import { getNewUserPopup } from '@/store/urls/media';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Invites to the attendance event on the return from a first matching. */
export function NewUserEventPopup() {
  const isFocused = useIsFocused();
  // Read during render, not subscribed to. The focus change on the way back to the screen causes
  // the render that sees a reservation made meanwhile. Either of the two reservations is enough.
  const isReserved =
    isReservedNewUserPopup(NEW_USER_CHECK_PERSONAL_COLOR) ||
    isReservedNewUserPopup(NEW_USER_CHECK_SKIN_MATCHING);
  return isFocused && isReserved ? <NewUserEventGuide /> : null;
}

export function NewUserEventGuide() {
  const [isOn, setOn] = useRedDot('newUserEventGuide', true);
  // Both answers pass through here, so each is logged with `is_opened` and each turns the flag
  // off; only a yes navigates. The debounce keeps a double tap from logging twice or stacking the
  // page twice.
  const answer = useDebouncedPress((isOpened: boolean) => {
    logEvent('click_popup', {
      popup_name: '쿼벨가 준비한 깜짝 선물',
      type: 'OnBoardingEventPage',
      place: 'Home',
      is_opened: isOpened,
    });
    setOn(false);
    if (isOpened) navigation.push('OnBoardingEventPage');
  }, debounceDefaultTime());
  // The turn is asked for only while the flag is on and `isJudge()` is false, so an answered guide
  // stops claiming a place among the popups.
  const isItsTurn = usePopupTurn('NEW_USER_EVENT', isOn && !isJudge());
  if (!isItsTurn) return null;

  return (
    <CardModal label={t('newUser/popup/button/title')} style={styles.card}>
      <Image source={images.newUser_image_popup} style={styles.eventPicture} />
      <View style={styles.foot}>
        <Text style={styles.text}>{t('newUser/popup/desc')}</Text>
        <Pill
          tone="light"
          text={t('newUser/popup/button/title')}
          onPress={() => answer(true)}
          style={styles.button}
        />
        <Pressable role="button" hitSlop={getHitslop(10, 10, 10, 10)} onPress={() => answer(false)}>
          <Text style={styles.later}>{t('newUser/popup/button/next')}</Text>
        </Pressable>
      </View>
    </CardModal>
  );
}

/**
 * `label` is a text key, translated inside and used for both the card and its picture. `file` is a
 * picture name that `getNewUserPopup` turns into an address.
 */
interface MatchingGuideProps {
  file: string;
  label: string;
  log: { popup_name: string; type: string };
  route: 'SkinMatchingIntroduction' | 'CosmeticMatching';
  onClose: () => void;
}

function MatchingGuide({ file, label, log, route, onClose }: MatchingGuideProps) {
  // Following the link also counts as closing: `onClose` runs before the push, so the guide is
  // already off when the user comes back.
  const open = useDebouncedPress(() => {
    logEvent('click_popup', { ...log, place: 'Home' });
    onClose();
    navigation.push(route);
  }, debounceDefaultTime());
  return (
    <CardModal label={t(label)} onClose={onClose} style={styles.card}>
      <Pressable role="link" aria-label={t(label)} onPress={open}>
        <CachedImage source={{ uri: getNewUserPopup(file) }} style={styles.guidePicture} />
      </Pressable>
      <Pressable role="button" aria-label={t('close')} onPress={onClose} style={styles.closeZone} />
    </CardModal>
  );
}

/**
 * Turns off only its own flag, so the cosmetic guide can still appear afterwards.
 */
export function NewUserSkinMatchingGuide() {
  const [isOn, setOn] = useRedDot('newUserSkinMatchingGuide', true);
  if (!isOn) return null;
  return (
    <MatchingGuide
      file="skinMatchingGuide_v1.png"
      label="newUser/guide/skinMatching"
      log={{ popup_name: '[스킨매칭]퍼컬은 아는데 피부타입은 몰라요?', type: 'SkinMatching' }}
      route="SkinMatchingIntroduction"
      onClose={() => setOn(false)}
    />
  );
}

export function NewUserCosmeticMatchingGuide() {
  const [isOn, setOn] = useRedDot('newUserCosmeticMatchingGuide', true);
  // Closing this guide, or following its link, switches off the skin guide too, so a member who
  // has dealt with this one is not shown the other next. Both hooks stand above the early return
  // to keep the hook order fixed.
  const [, setSkinGuide] = useRedDot('newUserSkinMatchingGuide', true);
  if (!isOn) return null;
  function close() {
    setOn(false);
    setSkinGuide(false);
  }
  return (
    <MatchingGuide
      file="cosmeticMatchingGuide.png"
      label="newUser/guide/cosmeticMatching"
      log={{ popup_name: '[화장품매칭]크림 떨어졌는데 뭐사지?', type: 'CosmeticMatching' }}
      route="CosmeticMatching"
      onClose={close}
    />
  );
}

/**
 * `closeZone` draws nothing: it is a 50 by 50 press area over the picture's top right corner. It
 * comes after the picture's own press area and so wins the touch there.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  eventPicture: { width: unit2x(310), height: unit2x(222) },
  foot: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: unit2x(15),
    height: unit2x(168),
    paddingHorizontal: unit2x(20),
  },
  text: { ...font.baseB32, lineHeight: unit2x(22), textAlign: 'center', color: color.black3 },
  button: { width: '100%', height: unit2x(40), borderRadius: unit2x(4) },
  later: { ...font.baseR26, color: color.gray3 },
  guidePicture: { width: unit2x(310), height: unit2x(390) },
  closeZone: { position: 'absolute', top: 0, right: 0, width: unit2x(50), height: unit2x(50) },
});
