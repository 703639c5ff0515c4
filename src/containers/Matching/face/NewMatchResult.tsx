/*
 * Shows the members of one face matching as a list of cards, with a banner and a passing hint at
 * the first. The route may name a matching and the order of its members; without them the matching
 * is loaded with no number given. Once at least one member has been loaded, the onboarding mission
 * for face matching is checked. The mission popups are mounted whether or not there is data.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { loadMatchResult } from '@/api/rest/matching';
import { Gradient } from '@/components/Drawing/Gradient';
import { HomeButton } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import { actionTypes } from '@/entities/mission/context';
import { FanGuideModal } from '@/entities/mission/FanGuideModal';
import { onMatchOnboardingCheckMission } from '@/entities/mission/matchOnboarding';
import { MatchOnboardingCompletedPopup } from '@/entities/mission/onboarding/MatchOnboardingCompletedPopup';
import { navigatePage } from '@/shared/links';
import { isForMe } from '@/store/constants/banners';
import { bannerCode, bannerNameLog, type CommonCodeRow } from '@/store/constants/codes';
import { useAfter } from '@/store/hooks/timing';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { safeJsonParse } from '@/store/utils/parse';
import { bottomSpace, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { MatchResultItem } from './MatchResultItem';

/**
 * A failed answer gives undefined, which keeps the waiting view up, while a successful one without
 * a list gives an empty array and so an empty page.
 */
async function load(chasu?: number) {
  const { result, response = [] } = await loadMatchResult(getUserId(), chasu);
  if (!result) return undefined;
  // Logged on each successful load, so a reload logs again, and only when there is a first member
  // to take the percentage from.
  if (response[0]) logEvent('show_report_facematch', { match_percentage: response[0].CONF_ID });
  return response;
}

function MatchResultBanner() {
  const navigation = useNavigation();
  // Only the first row of this code is used.
  const [row] = useCodeRows(bannerCode.matchResultBanner);
  // cdEtc1 is JSON text. It is parsed here to decide whether the banner is meant for this person,
  // while navigatePage gets the raw text.
  const settings = safeJsonParse<CommonCodeRow | undefined>(row?.cdEtc1);
  // No row, unreadable settings or another audience all end in no banner. The hooks stand above
  // this return so that they run on each render.
  if (!row || !settings || !isForMe(settings)) return null;

  const open = () => {
    navigatePage(navigation, row.cdNote, row.cdNm, row.cdEtc1);
    logEvent('click_banner', {
      banner_id: bannerCode.matchResultBanner,
      banner_name: row.cdId,
      from: bannerNameLog[Number(row.cdDitc)],
    });
  };
  return (
    <Pressable role="link" aria-label={t('faceMatching/result/banner')} onPress={open}>
      <CachedImage source={{ uri: makeBannerImageUrl(row.cdId) }} style={styles.banner} />
    </Pressable>
  );
}

/**
 * The hint's opacity goes from 1 to 0 over half a second instead of vanishing at once. The view
 * stays mounted afterwards.
 */
const fading = { transitionProperty: 'opacity', transitionDuration: 500 } as const;

export default function NewMatchResult({ route }: ScreenProps<'MatchResult'>) {
  // The collection box opens this page without params, hence the fallback. A rank is the member's
  // place in memberIds plus one: in ['a', 'b', 'c'], 'b' has index 1 and rank 2. A member not
  // listed gives -1 + 1 = 0, which is falsy, so its own IDX is used.
  const { chasu, memberIds = [] } = route.params ?? {};
  const { data, hasFailed, reload } = useFreshRead(() => load(chasu));
  const [hasTip, setTip] = useState(true);
  useAfter(10_000, () => setTip(false));
  // Reduced to a boolean so that a reload with a new array does not run the effect again while
  // there are still members.
  const hasMatched = Boolean(data?.length);
  useEffect(() => {
    if (hasMatched) onMatchOnboardingCheckMission('facematch', actionTypes.FACE_MATCH);
  }, [hasMatched]);

  return (
    <Page title={t('matchHistoryTitle')} buttons={[<HomeButton key="home" />]}>
      {data ? (
        <Gradient colors={['#ff6fad', '#f26bf2']} direction="down" style={layout.flex}>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
            {data.map((member, index) => (
              <View key={member.MEM_ID} style={[styles.row, { zIndex: data.length - index }]}>
                <View style={styles.above}>
                  <MatchResultItem
                    member={member}
                    rank={memberIds.indexOf(member.MEM_ID) + 1 || member.IDX}
                  />
                  {index === 0 && (
                    <Animated.View style={[styles.tip, fading, { opacity: Number(hasTip) }]}>
                      <Image
                        role="img"
                        aria-label={t('face/pouchHint')}
                        source={images.popup_go_pouch}
                        style={styles.tipPicture}
                      />
                    </Animated.View>
                  )}
                </View>
                {index === 0 && <MatchResultBanner />}
              </View>
            ))}
          </ScrollView>
        </Gradient>
      ) : (
        <Waiting error={hasFailed} onRetry={reload} />
      )}
      <FanGuideModal missionId="102" actionString="face_video">
        <FanGuideModal missionId="101" actionString="face_like" />
      </FanGuideModal>
      <MatchOnboardingCompletedPopup matchType="faceMatch" />
    </Page>
  );
}

/**
 * The hint hangs 20 below its card, so stacking matters. Rows get falling z-indexes (3, 2, 1 for
 * three members), which puts the first above the ones after it, and 'above' lifts the card and
 * hint over the banner in the same row. With pointerEvents off, the hint lets presses through to
 * what it covers.
 */
const styles = StyleSheet.create({
  list: {
    alignItems: 'center',
    gap: unit2x(20),
    paddingTop: unit2x(24),
    paddingBottom: unit2x(30) + bottomSpace,
  },
  row: { gap: unit2x(20) },
  above: { zIndex: 1 },
  tip: { position: 'absolute', left: unit2x(8), bottom: unit2x(-20), pointerEvents: 'none' },
  tipPicture: { width: unit2x(150), height: unit2x(36) },
  banner: { width: unit2x(300), aspectRatio: 90 / 49, borderRadius: unit2x(20) },
});
