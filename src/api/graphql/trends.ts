import { soon } from './soon';

type TrialApplication = {
  trendId: number;
  deliveryName: string;
  deliveryPhone: string;
  deliveryPostNo?: string;
  deliveryAddress: string;
  comment: string;
  goodsOptions?: string[];
  subjective?: string[];
  poll?: (number | null)[];
};

export const listTrends = (page: number, size: number, status?: 'open') => soon(page, size, status);
export const detailTrend = (trendId: number) => soon(trendId);
export const applyTrendTrial = (application: TrialApplication) => soon(application);
export const listTrendTrials = () => soon();
export const likeTrend = (trendId: number, liked: boolean) => soon(trendId, liked);
export const blockedTrial = (trendId: number) => soon(trendId);
