/*
 * Holds the pieces around the follow lists: the tab bar, the headers that lead to contacts or
 * suggestions, and the texts for empty lists. They keep no state; what to show and what a press
 * does come in as props. The header above a person's own followings picks one of two forms by
 * whether the phone is verified, and both forms take the same banner and button props.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { StripBanner } from '@/components/Banners/StripBanner';
import { Blank, Separator } from '@/components/Layout';
import { followerTab, followingTab, type FollowTabKey } from '@/entities/person/follow';
import { TabView } from '@/entities/profile/tabs/TabView';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import { Pill } from '../rows/buttons';

/**
 * The order is a contract with `FollowTabBar`, which reads index 0 as the followers and any other
 * index as the followings. Swapping the items here alone would make each tab open the other list.
 */
const tabs = [{ tabName: followerTab }, { tabName: followingTab }] as const;

export const FollowTabBar = ({
  selectedTab,
  onClickTab,
}: {
  selectedTab: FollowTabKey;
  onClickTab: (tab: FollowTabKey) => void;
}) => (
  <TabView
    items={tabs}
    selectedTab={tabs.findIndex(({ tabName }) => tabName === selectedTab)}
    onClickTab={(index) => onClickTab(index === 0 ? followerTab : followingTab)}
  />
);

/**
 * Shared by the suggestions heading and the contacts link, so a change to its height or padding
 * moves both.
 */
const LinkRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable role="link" onPress={onPress} style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <Image source={images.ic_12_next} style={styles.arrow} />
  </Pressable>
);

export const RecommendedRozozaSectionHeader = ({ onClick }: { onClick: () => void }) => (
  <LinkRow title={t('recommendRozoza')} onPress={onClick} />
);

/**
 * A banner needs both fields: `hasBanner` with a missing or zero `bannerCode` shows none.
 */
interface ContactLinkProps {
  onClickButton: () => void;
  hasBanner?: boolean;
  bannerCode?: number;
}

/**
 * Without a banner a blank of 10 units takes its place, so the link does not stick to what is
 * above it.
 */
const VerifiedPhoneHeader = ({ hasBanner, bannerCode, onClickButton }: ContactLinkProps) => (
  <>
    {hasBanner && bannerCode ? <StripBanner bannerCode={bannerCode} /> : <Blank size={unit2x(10)} />}
    <LinkRow title={t('contactLink/usingFriend')} onPress={onClickButton} />
  </>
);

/**
 * The `!!` matters here: with a `bannerCode` of 0, a plain `&&` would yield the number itself, and
 * React Native cannot render a bare number outside a `Text`. The row is taller than a link row, 70
 * units against 59, because its notice runs over two lines.
 */
const UnverifiedPhoneHeader = ({ hasBanner, bannerCode, onClickButton }: ContactLinkProps) => (
  <>
    {hasBanner && !!bannerCode && (
      <>
        <StripBanner bannerCode={bannerCode} customStyle={styles.narrowBanner} />
        <Separator customStyle={styles.underBanner} />
      </>
    )}
    <View style={[styles.row, styles.tall]}>
      <Text style={styles.notice}>{t('contactLink/notice/before')}</Text>
      <Pill label={t('contactLink/linkBtn')} onPress={onClickButton} />
    </View>
  </>
);

/**
 * The type belongs to the header alone; `FollowingListHeader` takes it off and passes the other
 * props to the chosen form.
 */
export interface FollowingListHeaderProps extends ContactLinkProps {
  type: 'VerifiedPhone' | 'UnverifiedPhone';
}

/** Leads to the friends among the phone's contacts, or first to what they need. */
export const FollowingListHeader = ({ type, ...link }: FollowingListHeaderProps) => (
  <>
    {type === 'VerifiedPhone' ? <VerifiedPhoneHeader {...link} /> : <UnverifiedPhoneHeader {...link} />}
    <Separator />
  </>
);

/**
 * Takes a single string, so callers join their lines with '\n' before passing them in.
 */
export const EmptyText = ({ children }: { children: string }) => (
  <View style={styles.middle}>
    <Text style={styles.empty}>{children}</Text>
  </View>
);

/**
 * The name and the statement are two texts joined by a line break. An empty nickname is replaced
 * by the text for people without one, so the sentence keeps its subject.
 */
export const FollowListEmpty = ({ nickname }: { nickname: string }) => (
  <EmptyText>{`${t('user', nickname || t('noNickname'))}\n${t('follow/noFollower')}`}</EmptyText>
);

export const YourListEmpty = ({ nick }: { nick: string }) => (
  <EmptyText>{t('follow/noYourFollowing', nick || t('noNickname'))}</EmptyText>
);

/**
 * Not built on `EmptyText`, whose box takes 66 `vh` units: suggestions follow this text in the
 * same list and would be pushed far down.
 */
export const FollowingListEmpty = () => (
  <Text style={[styles.empty, styles.apart]}>{t('follow/recommendRozoza')}</Text>
);

/**
 * Has the same centred box as `EmptyText`, with a picture and a larger, bolder text.
 */
export const EmptyMascot = ({ emptyText }: { emptyText: string }) => (
  <View style={styles.middle}>
    <Image source={images.icon_sorry} style={styles.mascot} />
    <Text style={styles.sorry}>{emptyText}</Text>
  </View>
);

/**
 * `middle` has a fixed height instead of `flex`, since its content is also used inside lists,
 * where there is no spare height to fill.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.flexRow,
    justifyContent: 'space-between',
    height: unit2x(59),
    paddingHorizontal: unit2x(12),
  },
  narrowBanner: { width: unit2x(324) },
  underBanner: { width: unit2x(336), alignSelf: 'center' },
  tall: { height: unit2x(70) },
  title: { ...font.baseB28, color: color.defaultFontColor },
  notice: { ...font.baseR26, ...line2x(18), flex: 1, color: color.defaultFontColor },
  arrow: { width: unit2x(12), height: unit2x(12) },
  middle: { ...layout.center, height: vh(66) },
  empty: { ...font.baseR28, ...line2x(22), textAlign: 'center', color: color.gray_400 },
  apart: { marginVertical: unit2x(40) },
  mascot: { width: unit2x(90), height: unit2x(90), marginBottom: unit2x(24) },
  sorry: { ...font.baseB32, ...line2x(24), textAlign: 'center', color: color.black3 },
});
