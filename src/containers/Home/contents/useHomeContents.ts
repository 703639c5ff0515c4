import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { logError } from '@/api/logging/errors';
import { apiV4Client } from '@/api/v4';
import type { CardViewContent } from '@/api/v4/cards';
import {
  getRefreshHomeClickGoods,
  getRefreshHomeLikeGoods,
  getRefreshHomeUserGoods,
  type RefreshInfo,
} from '@/entities/cosmetic/recommendations';
import { showAlert } from '@/platform/alert';
import { updateHomeRefresh } from '@/store/actions';
import { bannerCode } from '@/store/constants/codes';
import { dated } from '@/store/hooks/readings';
import { useAppSelector } from '@/store/hooks/state';
import { useNewDay } from '@/store/hooks/useNewDay';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { t } from '@/store/texts';
import { timeOut } from '@/store/utils/wait';
import { createContents, placeCards, type HomeContentItem, type Section } from './assemble';

const TIME_LIMIT = 5000;
/** How long what came too late can still be shown, in milliseconds. */
const STAYS_NEW = 60_000;

/** Home does without its cards. */
const loadCards = () =>
  apiV4Client
    .get<{ data?: { cardList?: CardViewContent[] } }>('card-view')
    .then(({ data }) => data?.cardList)
    .catch(() => undefined);

/** One reading of Home. It fails at its time limit, but what was asked for may still come. */
function startReading() {
  const begun = Date.now();
  const limit = timeOut(TIME_LIMIT);
  const cards = loadCards();
  const document = needed(graphqlApi.loadHomeAll());
  const contents = dated(async () => {
    const answer = await document;
    const cardList = await Promise.race([cards, limit.catch(() => undefined)]);
    return placeCards(await createContents(answer, getRootStoreState()?.commonCode ?? {}), cardList ?? []);
  });
  // After the limit nobody may be waiting for it.
  contents.catch(() => undefined);
  return { begun, contents, inTime: Promise.race([document, limit]).then(() => contents) };
}

const loaders = new Map<string, () => Promise<Section | undefined>>([
  ['homeUserGoods', getRefreshHomeUserGoods],
  ['homeGoods_click', getRefreshHomeClickGoods],
  ['homeGoods_nonClick', getRefreshHomeClickGoods],
  ['homeGoods_like', getRefreshHomeLikeGoods],
  ['homeGoods_nonLike', getRefreshHomeLikeGoods],
]);

/** The sections of Home. What is loaded behind another screen shows when Home comes back. */
export function useHomeContents(isFocused: boolean) {
  const screen = useScreen();
  const [loaded, setLoaded] = useState<HomeContentItem[]>();
  const [contents, setContents] = useState(loaded);
  const [isRefreshing, setRefreshing] = useState(false);
  if (isFocused && contents !== loaded) setContents(loaded);

  const latest = useRef<ReturnType<typeof startReading>>(undefined);
  const readAnew = () => (latest.current = startReading()).inTime;
  /** On a slow line every new reading would run into the limit as well. */
  function readOn() {
    const late = latest.current;
    return late && Date.now() < late.begun + STAYS_NEW ? late.contents.catch(readAnew) : readAnew();
  }

  async function refresh(read = readAnew) {
    setRefreshing(true);
    try {
      setLoaded(await read());
    } catch {
      logError('failure_home_data');
      if (screen.isShown()) {
        showAlert(t('system/refresh'), '', [
          { text: t('cancel'), style: 'cancel' },
          { text: t('ok'), onPress: () => void refresh(readOn) },
        ]);
      } else {
        // Whoever comes back to it is not left with what was there before.
        screen.whenBack(() => dispatchStore(updateHomeRefresh(true)));
      }
    }
    setRefreshing(false);
  }

  const isAsked = useAppSelector((state) => state.home.refresh);
  const reload = useEffectEvent(() => {
    dispatchStore(updateHomeRefresh(false));
    void refresh();
  });
  useEffect(() => {
    if (isAsked) reload();
  }, [isAsked]);

  useNewDay(() => void refresh());

  // While the code lists of the last visit serve, there are no banners yet.
  const hasBanners = useAppSelector(({ commonCode }) => bannerCode.adBanner in commonCode);
  const isTopShown = useRef(true);
  const addBanners = useEffectEvent(async () => {
    const fresh =
      loaded &&
      (await readAnew()
        .catch(readOn)
        .catch(() => undefined));
    // Nobody has asked for them: they don't move what is being read.
    if (fresh && isTopShown.current) setLoaded(fresh);
  });
  useEffect(() => {
    if (hasBanners) void addBanners();
  }, [hasBanners]);

  async function onChangeContent({ type }: RefreshInfo) {
    const old = loaded?.find((item) => 'refresh' in item && item.refresh.type === type);
    const fresh = old && (await loaders.get(type)?.());
    if (fresh) setLoaded((list) => list?.map((item) => (item === old ? { ...fresh, seq: old.seq } : item)));
  }

  return { contents, isTopShown, isRefreshing, refresh, onChangeContent };
}
