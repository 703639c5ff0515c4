/*
 * Takes the advertising sheet through three stages: waiting, shown and closed. While waiting, it
 * fetches the banners, measures the first one and loads its picture ahead; when that is done and
 * it is the sheet's turn, an effect moves the stage to shown and counts the view. The stored
 * history limits the shows and holds the ids of opened banners, which the next fetch leaves out.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { filterAd, type AdPlacementRow } from '@/api/gateway';
import { logEvent } from '@/api/logging/analytics';
import { clickHomeBannerAd, CountViewForAd, viewHomeBannerAd } from '@/components/AdTracking';
import { BannerSheet } from '@/components/Banners/BannerSheet';
import { BannerSlides } from '@/components/Banners/BannerSlides';
import { PictureAhead } from '@/components/Banners/PictureAhead';
import { useAspectRatio } from '@/components/Pictures/proportions';
import { memo } from '@/platform/memo';
import { moveToStringifiedPushLink_legacy } from '@/shared/links';
import { BANNER, HOME_BANNER } from '@/store/constants/ads';
import { bannerCode, bannerNameLog } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { getAdBannerImage } from '@/store/urls/media';
import { unit2x } from '@/theme';
import { useHomeBannerHistory, type HomeBannerHistory } from './useHomeBannerHistory';

const SHOWS_A_DAY = 2;

const uriOf = ({ data }: AdPlacementRow) => getAdBannerImage(data);

/**
 * Throwing on a missing answer makes the query treat it as a failure and use its one retry. Ids
 * are turned into numbers because `includes` compares strictly: an id '7' would not match a hidden
 * 7.
 */
async function loadBanners(hidden: readonly number[]) {
  const rows = await filterAd(BANNER, HOME_BANNER);
  if (!rows) throw new Error('The gateway gave no banners');
  return rows.filter(({ id }) => !hidden.includes(Number(id)));
}

/** The advertising sheet: once while Home lives, and twice a day at most. */
export const HomeBanner = memo(function HomeBanner({ isItsTurn }: { isItsTurn: boolean }) {
  const [history, setHistory] = useHomeBannerHistory();
  const [stage, setStage] = useState<'waiting' | 'shown' | 'closed'>('waiting');
  const isEnabled = history.count < SHOWS_A_DAY;
  const { data: banners = [] } = useQuery({
    queryKey: ['useAdvertisement', BANNER, HOME_BANNER],
    queryFn: () => loadBanners(history.bannerIdList),
    enabled: isEnabled && stage === 'waiting',
    retry: 1,
    gcTime: 0,
    staleTime: 0,
    // At the next start they would be yesterday's.
    meta: { inMemoryOnly: true },
  });
  const [first] = banners;
  const ratio = useAspectRatio(first?.data ? uriOf(first) : undefined);

  // Lays the change over this render's history, so fields that are not named keep their values.
  // Nothing is written once the count has reached the limit.
  function remember(change: Partial<HomeBannerHistory>) {
    if (isEnabled) setHistory({ ...history, ...change });
  }

  const [isFirstLoaded, setFirstLoaded] = useState(false);
  // Without a known ratio the sheet's height cannot be worked out, so waiting for the picture
  // starts only after the measurement.
  const isWaiting = stage === 'waiting' && isEnabled && isItsTurn && ratio !== undefined;
  const isDue = isWaiting && isFirstLoaded;
  // As an effect event it reads the latest history and banner without making them dependencies.
  // Leaving the waiting stage makes `isDue` false, so one mount counts one show.
  const show = useEffectEvent(() => {
    setStage('shown');
    remember({ count: history.count + 1 });
    viewHomeBannerAd(first?.id);
  });
  useEffect(() => {
    if (isDue) show();
  }, [isDue]);

  // Starts at 0 because `show` has already counted the first banner. Settling on 0, 1, 1, 0 then
  // logs 1 and, on the return, 0 again.
  const lastSeen = useRef(0);
  function settle(index: number) {
    if (index !== lastSeen.current) viewHomeBannerAd(banners[index]?.id);
    lastSeen.current = index;
  }

  // Nothing sets the stage back to waiting, so after this only a new mount can show the sheet.
  const close = () => setStage('closed');
  // Filling the count up to the limit is what stops further shows; the list of opened banners is
  // emptied with it.
  function closeForToday() {
    close();
    remember({ count: SHOWS_A_DAY, bannerIdList: [] });
  }
  // The Set keeps an id from being stored twice: with [7, 9], opening 9 changes nothing and
  // opening 4 gives [7, 9, 4].
  function open({ id, data, json }: AdPlacementRow) {
    moveToStringifiedPushLink_legacy(json);
    remember({ bannerIdList: [...new Set([...history.bannerIdList, Number(id)])] });
    clickHomeBannerAd(id);
    logEvent('click_banner', {
      banner_id: id,
      banner_name: data,
      from: bannerNameLog[bannerCode.FullBanner],
    });
    close();
  }

  if (isWaiting && first) return <PictureAhead uri={uriOf(first)} onLoadEnd={() => setFirstLoaded(true)} />;
  // Checks the stage and not `isEnabled`, since the second show raises the count to 2 and would
  // otherwise hide its own sheet. The ratio is width over height: 1.2 gives a height of 360 / 1.2
  // = 300 before scaling.
  if (stage !== 'shown' || !ratio || !isItsTurn) return null;
  return (
    <BannerSheet
      label={t('home/adSheet')}
      backdrop="rgba(0,0,0,0.4)"
      onClose={close}
      onCloseForToday={closeForToday}
    >
      <BannerSlides
        banners={banners}
        uriOf={uriOf}
        height={unit2x(360) / ratio}
        onPress={open}
        onSettle={settle}
        renderMark={({ id }) => <CountViewForAd id={id} location={HOME_BANNER} />}
      />
    </BannerSheet>
  );
});
