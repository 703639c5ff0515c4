/*
 * Picks the one tab body that the cosmetics page shows, by `currentTab`, and hands it the shared
 * detail and callbacks. Each branch returns a component of its own, so switching tabs unmounts the
 * old body together with its state. `currentTab` and `headerSelectContent` are taken out before
 * the spread and so don't reach the bodies.
 */
import { NewCosmeticsBasicContents } from '../basic/NewCosmeticsBasicContents';
import { NewCosmeticsIngredientContents } from '../ingredients/NewCosmeticsIngredientContents';
import type { Subject } from '../model/logs';
import { makeCosmeticHigherRank } from '../model/options';
import type { HeaderSelectContent, TabKey } from '../model/tabs';
import { NewCosmeticsReviewContents } from '../reviews/NewCosmeticsReviewContents';
import { NewCosmeticsVideoContents } from '../videos/NewCosmeticsVideoContents';
import type { Detail } from './useNewCosmetics';

interface ContentsProps {
  currentTab: TabKey;
  detail: Detail;
  subject: Subject;
  reviewSortType?: string;
  headerSelectContent: HeaderSelectContent;
  linkedReviewId?: number;
  onFilterChanged: () => void;
  onClickCosmeticInfoItem: (tab: TabKey) => void;
  onClickPopupColor: (chasu: number) => void;
  onClickColorOptionsPopup: () => void;
  onClickProductModal: () => void;
}

/** A tab's contents start anew each time that it is chosen. */
export function NewCosmeticsContentsRenderer({ currentTab, headerSelectContent, ...props }: ContentsProps) {
  const { detail, subject } = props;
  const { rozozaReview } = headerSelectContent;
  if (currentTab === 'ingredient') return <NewCosmeticsIngredientContents detail={detail} />;
  // The key is the id of the review picked in the header. The review contents read that id only
  // when they mount, so without the key a second pick would leave the first one in focus.
  if (currentTab === 'rozozaReview')
    return (
      <NewCosmeticsReviewContents
        key={rozozaReview?.reviewId}
        {...props}
        reviewSelectContent={rozozaReview}
      />
    );
  if (currentTab === 'youtubeReview') return <NewCosmeticsVideoContents {...props} />;
  // A tab key that matches none of the cases above ends here, on the basic contents.
  return (
    <NewCosmeticsBasicContents {...props} higherRank={makeCosmeticHigherRank(subject.chasu, detail.ranks)} />
  );
}
