/*
 * Carries out what the buttons of a trend's page do: apply, show the application's status, open
 * the reviews or share. `handleClickRecruitingButton` chooses by the button state. Applying passes
 * the deadline and the profile check first, and then opens the form with params gathered from the
 * record and its parsed `meta`.
 */
import { CATEGORY_TREND_COMMENTS } from '@/api/graphql/boards';
import { logEvent } from '@/api/logging/analytics';
import type { OnAddComment } from '@/entities/comment/board/types';
import { getContentsLog } from '@/entities/comment/contents';
import { onCheckCompletedUserProfile } from '@/entities/review/reviewEntry';
import { previewFactories, sharePreview } from '@/shared/links';
import { serverTime } from '@/store/dates';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getTrendsShareImage } from '@/store/urls/media';
import { oneButtonAlert } from '@/store/utils/alerts';
import { safeJsonParse } from '@/store/utils/parse';
import type { TrendApplyFormParams } from '../apply/application';
import { identityOf, isRecruitingCosmetics } from '../cosmetics/goods';
import type { TrendRecord } from '../trend';
import type { ApplyButtonState } from './buttonState';
import { sendClickLog, trendLog } from './logs';

/** What the operators write into a trend's `meta`: the first two are for the form, the others for the page. */
interface TrendMeta {
  showImageInput?: string;
  expectationDesc?: string;
  condition?: string;
  alarmText?: string;
  recruitImages?: string[];
  videoId?: string;
}

/**
 * Callers destructure the result at once, hence the empty object as the fallback. Each field may
 * be missing.
 */
export const metaOf = ({ meta }: TrendRecord) => safeJsonParse<TrendMeta>(meta, {});

/**
 * Binds the trend first and gives the handler afterwards, so the page's comments and the
 * application form log alike.
 */
export const commentLogger =
  (trend: TrendRecord): OnAddComment =>
  (_isRoot, contents) =>
    logEvent('write_comment', { ...trendLog(trend), place: 'TrendDetail', ...getContentsLog(contents) });

/**
 * Only goods that `isRecruitingCosmetics` accepts reach the form. `recipient` stays empty when the
 * footer has no `messages`, and `showImageInput` is true for exactly "Y", so a missing value means
 * false.
 */
function getNavigationParamForApplyPage(trend: TrendRecord): TrendApplyFormParams {
  const { showImageInput, expectationDesc } = metaOf(trend);
  return {
    trendId: trend.id,
    trendName: trend.header.title,
    recipient: (trend.footer?.messages && trend.recipient) ?? '',
    optionType: trend.optionType ?? 0,
    goods: trend.body.goods.filter(isRecruitingCosmetics),
    poll: trend.poll,
    brandId: trend.brandId ?? 0,
    contentType: trend.contentType,
    bbsId: trend.id,
    category: CATEGORY_TREND_COMMENTS,
    onAddComment: commentLogger(trend),
    showImageInput: showImageInput === 'Y',
    expectationDesc,
  };
}

/** The page may have been open since before the deadline. */
function gotoApplyPage(trend: TrendRecord, onRefresh: () => void) {
  // The deadline comes before the profile, so nobody fills in tags for a closed campaign.
  // `onFinish` runs this whole function again, which also catches a deadline that passed
  // meanwhile. Confirming the alert calls `onRefresh`.
  if (serverTime().isAfter(trend.endTime))
    oneButtonAlert(t('trendApply/expiredApplyDeadline'), '', t('confirmed'), onRefresh);
  else if (onCheckCompletedUserProfile())
    navigation.navigate('TrendApplyForm', getNavigationParamForApplyPage(trend));
  else navigation.navigate('UserTagInput', { onFinish: () => gotoApplyPage(trend, onRefresh) });
}

function gotoReviews({ body: { goods } }: TrendRecord) {
  // Only the first of the goods is opened; with an empty list the press leads nowhere.
  const [first] = goods;
  if (first) navigation.navigate('CosmeticsDetail', { ...identityOf(first), cosmeticTab: 'rozozaReview' });
}

export function handleClickRecruitingButton(
  trend: TrendRecord,
  state: ApplyButtonState,
  onRefresh: () => void,
) {
  // Logged before any navigation. States without a branch below, such as "closed" or "applyBlock",
  // open nothing.
  sendClickLog(trend, state);
  if (state === 'apply') gotoApplyPage(trend, onRefresh);
  if (state === 'applicationComplete') navigation.navigate('TrendStatus');
  if (state === 'showReview') gotoReviews(trend);
}

export async function handleClickShareButton({ id, header, contentType }: TrendRecord) {
  // Brand "A" and title "Cream" give "[A] Cream"; an empty brand name leaves the title alone,
  // without brackets.
  const title = header.brandName ? `[${header.brandName}] ${header.title}` : header.title;
  const preview = previewFactories.trend(getTrendsShareImage(), title, id, contentType);
  await sharePreview(title, preview, {
    hasCard: true,
    // The event hangs on this callback, not on the end of `sharePreview`, and carries the bare
    // title without the brand in brackets.
    onMade: () =>
      logEvent('share_all', {
        type: 'Trend',
        trend_id: id,
        trend_name: header.title,
        brand_name: header.brandName,
      }),
  });
}
