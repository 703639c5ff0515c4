import { NewCosmeticsBasicContents } from '../basic/NewCosmeticsBasicContents';
import { NewCosmeticsIngredientContents } from '../ingredients/NewCosmeticsIngredientContents';
import type { Subject } from '../model/logs';
import { makeCosmeticHigherRank } from '../model/options';
import type { TabKey } from '../model/tabs';
import { NewCosmeticsReviewContents } from '../reviews/NewCosmeticsReviewContents';
import { NewCosmeticsVideoContents } from '../videos/NewCosmeticsVideoContents';
import type { Detail } from './useNewCosmetics';

interface ContentsProps {
  currentTab: TabKey;
  detail: Detail;
  subject: Subject;
  reviewSortType?: string;
  /** The review that a link names, or whose picture was tapped in the header. */
  focusReviewId?: number;
  startsPhotoOnly: boolean;
  onFilterChanged: () => void;
  onClickCosmeticInfoItem: (tab: TabKey) => void;
  onClickPopupColor: (chasu: number) => void;
  onClickColorOptionsPopup: () => void;
  onClickProductModal: () => void;
}

/** A tab's contents start anew each time that it is chosen. */
export function NewCosmeticsContentsRenderer({ currentTab, ...props }: ContentsProps) {
  const { detail, subject, focusReviewId } = props;
  if (currentTab === 'ingredient') return <NewCosmeticsIngredientContents detail={detail} />;
  if (currentTab === 'rozozaReview') return <NewCosmeticsReviewContents key={focusReviewId} {...props} />;
  if (currentTab === 'youtubeReview') return <NewCosmeticsVideoContents {...props} />;
  return (
    <NewCosmeticsBasicContents {...props} higherRank={makeCosmeticHigherRank(subject.chasu, detail.ranks)} />
  );
}
