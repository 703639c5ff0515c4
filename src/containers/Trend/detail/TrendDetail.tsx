/*
 * Loads one trend by the id in the route and draws it as a magazine article or as a campaign, with
 * a home or a share button in the header. `resetTrend` keeps two kinds of absence apart, and
 * `TrendPage` draws them differently: no data means waiting or a failed read, data without a trend
 * means gone. A campaign can start the same read again through `onRefresh`.
 */
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { HomeButton, ShareButton } from '@/components/Header';
import { Gone, Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { getTrendPostTypeForLog, trendKey, trendTypes } from '../trend';
import { handleClickShareButton } from './campaign';
import { TrendCampaign, TrendMagazine } from './forms';
import { trendLog } from './logs';

/** Nothing when the server didn't answer; no `trend` when it has none, or one of a kind that this app doesn't know. */
async function resetTrend(trendId: number) {
  // Id 0, which a route without params gives, ends as gone without a request.
  if (!trendId) return { trend: undefined };
  const trend = await graphqlApi.detailTrend(trendId);
  logEvent('Trend_detail_show_default', { ...trendLog(trend), trend_id: trendId });
  // Only `undefined` counts as no answer. A `null` passes on and comes out as a missing trend.
  if (trend === undefined) return undefined;
  return { trend: getTrendPostTypeForLog(trend?.contentType) ? trend : undefined };
}

function TrendPage({ trendId }: { trendId: number }) {
  const { data, hasFailed, reload } = useFreshRead(() => resetTrend(trendId), true, trendKey(trendId));
  const trend = data?.trend ?? undefined;
  const share = useSingleRunCallback(() => trend && handleClickShareButton(trend));
  const isMagazine = trend?.contentType === trendTypes.magazine;
  const button = isMagazine ? (
    <HomeButton key="home" />
  ) : (
    <ShareButton key="share" onClickButton={() => void share()} />
  );
  return (
    <Page
      title={t(trend?.contentType === trendTypes.sampling ? 'sampling/title' : 'trend/title')}
      buttons={trend && [button]}
    >
      {!trend && (data ? <Gone /> : <Waiting error={hasFailed} onRetry={reload} />)}
      {trend &&
        (isMagazine ? <TrendMagazine trend={trend} /> : <TrendCampaign trend={trend} onRefresh={reload} />)}
    </Page>
  );
}

export default function TrendDetail({ route }: ScreenProps<'TrendDetail'>) {
  const trendId = route.params?.trendId ?? 0;
  // The key makes a new id mount a new page, so no state of the former trend is left.
  return <TrendPage key={trendId} trendId={trendId} />;
}
