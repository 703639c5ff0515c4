/*
 * Builds the card on top of a person's page from their profile info: picture, name, follow counts,
 * result chips, introduction and accounts. The personal colour is resolved once for the card and
 * gives its background and the theme, which goes down to the texts and buttons. isMyQiv is passed
 * to nearly every part and chooses between editing and following. Presses lead to the edit page or
 * the follow lists.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import stack from '@/store/navigation';
import { t } from '@/store/texts';
import { unitNumber } from '@/store/utils/text';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { followerTab, followingTab, type FollowTabKey } from '../../person/follow';
import { FollowButton } from '../../person/FollowButton';
import { displayNameOf, EMPTY_COUNT, type UserProfileInfo } from '../../person/profile';
import type { ColorTheme } from '../../personalColor/theme';
import { shortName, themeOf } from './look';
import { ProfileImage } from './ProfileImage';
import { toSnsList } from './sns';
import { UserIntroduction } from './UserIntroduction';
import { useProfileColor, UserMatchingType } from './UserMatchingType';
import { UserSNS } from './UserSNS';

/**
 * The theme is optional because a person may have no personal colour to take it from.
 */
type Themed = { theme?: ColorTheme['theme'] };

/**
 * Only 'light' gives white letters; 'dark' and a missing theme give the default colour.
 */
const inkOf = (theme: Themed['theme']) => (theme === 'light' ? c.white : c.defaultFontColor);

interface FollowInfoItemProps extends Themed {
  /** A translation key. */
  title: string;
  /**
   * Shown in full up to 999 and through unitNumber from 1000 on. A 0 is shown as 0, while
   * undefined leaves just the title.
   */
  count?: number;
  onClickTab: () => void;
}

/**
 * Each tab is its own component and so has a debounce of its own: a press on one doesn't hold back
 * the other.
 */
const FollowInfoItem = ({ theme, title, count, onClickTab }: FollowInfoItemProps) => (
  <Pressable role="link" hitSlop={unit2x(6)} onPress={useDebouncedPress(onClickTab)}>
    <Text style={[font.baseR24, inkOf(theme)]}>
      {t(title)} <Text style={font.baseB24}>{count && count >= 1000 ? unitNumber(count) : count}</Text>
    </Text>
  </Pressable>
);

function EditProfileButton({ theme }: Themed) {
  const navigation = useNavigation();
  const edit = useDebouncedPress(() => navigation.navigate('EditUserProfile'));
  return (
    <Pressable role="button" hitSlop={unit2x(12)} onPress={edit} style={styles.edit}>
      <Text style={[font.baseR26, theme === 'dark' ? c.defaultFontColor : c.white]}>{t('profile/edit')}</Text>
    </Pressable>
  );
}

interface UserProfileProps {
  userId: number;
  userInfo: UserProfileInfo;
  /**
   * Taken as true when left out, so a page of another person must pass false.
   */
  isMyQiv?: boolean;
  /** The signed-in person has blocked them, so they can't be followed. */
  isBlocked?: boolean;
}

/** The card on top of a person's page, painted in their personal colour. */
export function UserProfile({ userId, userInfo, isMyQiv = true, isBlocked }: UserProfileProps) {
  const { profile, userTags, userRelation, skinMatchingResult } = userInfo;
  // Handed to ProfileImage as the version of the own picture, so a change in the store renders the
  // card with a new address.
  const pictureVersion = useAppSelector((state) => state.profile);
  // UserMatchingType calls the same hook with the same arguments, which keeps the card's paint and
  // its colour chip in agreement.
  const personalColor = useProfileColor(userTags?.personalColor, isMyQiv);
  const { theme, backgroundColor } = themeOf(personalColor?.id);

  // The tab's key does three jobs: it finds the count in userRelation, names the list to open and
  // is the translation key of the title.
  function openList(tab: FollowTabKey) {
    // Another person's empty list doesn't open and isn't logged. The own one opens even when
    // empty.
    if (!isMyQiv && userRelation?.[tab] === EMPTY_COUNT) return;
    stack.push('FollowTab', { tab, userId, isFromMyQiv: isMyQiv, nickname: profile?.nick });
    if (isMyQiv) logEvent('Myqiv_click_followlist');
    else logEvent('Yourqiv_click_followlist', { other_id: userId });
  }

  // The follow button needs another person's page and no block. The info comes in more than one
  // shape, so `in` tests for isFollowing before reading it, and without the field the person
  // counts as not followed. The button gets 'light' when the colour gives no theme.
  return (
    <View style={styles.card}>
      <View style={[styles.painted, { backgroundColor }]}>
        <View style={styles.person}>
          <ProfileImage
            userId={userId}
            profile={pictureVersion}
            partnerProfile={profile?.partner}
            isMyQiv={isMyQiv}
          />
          <View style={layout.flex}>
            <Text role="heading" style={[styles.name, inkOf(theme)]}>
              {shortName(displayNameOf(profile))}
            </Text>
            <View style={styles.counts}>
              {([followerTab, followingTab] as const).map((tab) => (
                <FollowInfoItem
                  key={tab}
                  theme={theme}
                  title={tab}
                  count={userRelation?.[tab]}
                  onClickTab={() => openList(tab)}
                />
              ))}
            </View>
          </View>
          {isMyQiv && <EditProfileButton theme={theme} />}
          {!isMyQiv && !isBlocked && (
            <FollowButton
              yourId={userId}
              isFollowing={'isFollowing' in userInfo && userInfo.isFollowing}
              userInfo={userInfo}
              theme={theme ?? 'light'}
              personalColor={personalColor?.name}
            />
          )}
        </View>
        <UserMatchingType
          isMyQiv={isMyQiv}
          personalColorId={userTags?.personalColor}
          skinTypeId={Number(skinMatchingResult?.skinTypeId)}
        />
      </View>
      <View style={styles.lower}>
        <UserIntroduction intro={profile?.major} isMyQiv={isMyQiv} />
        <UserSNS userId={userId} userInfo={userInfo} snsList={toSnsList(userRelation)} isMyQiv={isMyQiv} />
      </View>
    </View>
  );
}

/**
 * The card clips its content to round corners. The painted part has the same radius of 12, so its
 * lower corners are round against the dark card too. paddingVertical wins over padding: 20 above
 * and below, 15 at the sides. The minimum height keeps the lower part from shrinking with a short
 * introduction.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: unit2x(15),
    marginTop: unit2x(10),
    borderRadius: unit2x(12),
    overflow: 'hidden',
    backgroundColor: color.gray_900,
  },
  painted: { padding: unit2x(15), paddingVertical: unit2x(20), gap: unit2x(16), borderRadius: unit2x(12) },
  person: { ...layout.flexRow, gap: unit2x(10) },
  name: { ...font.baseB32, ...line2x(22) },
  counts: { ...layout.flexRow, flexWrap: 'wrap', columnGap: unit2x(10), marginTop: unit2x(6) },
  edit: { alignSelf: 'flex-start' },
  lower: { ...layout.flexRow, gap: unit2x(16), minHeight: unit2x(56), padding: unit2x(15) },
});
