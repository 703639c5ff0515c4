/*
 * Shows the review cards and the filter modal on a showroom page with data from the real requests.
 * One query loads it all: the user's own reviews come first, since one of them supplies the
 * cosmetic for the rest. The callbacks do nothing, so a press on the menu or on apply has no
 * effect here.
 */
import { useQuery } from '@tanstack/react-query';
import { goodsDetail } from '@/api/graphql/goods';
import { getReviewMeta, listUserReviewDigest } from '@/api/graphql/reviews';
import { getGoodsAnsPage, toUserReview } from '@/api/rest/cosmetics';
import { Page, Shelf } from '@/components/Shelf';
import { MyReviewCard } from '@/entities/review/cards/MyReviewCard';
import { contentCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { getUserId } from '@/store/session';
import { emptyFunc } from '@/store/utils/navigation';
import { NewCosmeticsReviewFilterModal } from './NewCosmeticsReviewFilterModal';
import { ReviewCard } from './ReviewCard';

export const title = '리뷰 카드와 필터';

/**
 * Runs in two steps, because the second needs the ids found by the first. A failure in either
 * rejects the whole query, so there are no partly filled shelves.
 */
async function loadSamples() {
  const own = ((await getGoodsAnsPage(0, 0, getUserId(), 1, 6, 'C')).response ?? []).map(toUserReview);
  // Takes the first own review that names an option. With options 0, 0 and 3 it is the third; if
  // none is above 0, both ids fall back to 0.
  const { shopId = 0, goodsNo = 0 } = own.find(({ chasu }) => chasu > 0) ?? {};
  // These three don't depend on each other and run together. The default covers only undefined
  // reviews, not null.
  const [goods, meta, reviews = []] = await Promise.all([
    goodsDetail(shopId, goodsNo),
    getReviewMeta(shopId, goodsNo),
    listUserReviewDigest(shopId, goodsNo, 0, 1),
  ]);
  // `cosmetic` has the prop names of the card and the modal, which lets both take it by spreading.
  return { own, meta, reviews, cosmetic: { shopId, goodsNo, optionList: goods?.detail?.options ?? [] } };
}

export function Content() {
  const { data } = useQuery({ queryKey: ['showroom', 'reviews'], queryFn: loadSamples });
  // May be undefined before the codes are there; `ReviewCard` then uses its empty default.
  const skinTypes = useAppSelector(({ commonCode }) => commonCode[contentCode.skinType]);
  // Covers loading and a failed load alike: the page stays empty.
  if (!data) return null;
  return (
    <Page>
      <Shelf name="ReviewCard" isWide>
        {data.reviews.map((review) => (
          <ReviewCard
            {...data.cosmetic}
            key={review.id}
            userReview={review}
            reviewMeta={data.meta}
            skinTypeCommonCodes={skinTypes}
            onClickMenu={emptyFunc}
          />
        ))}
      </Shelf>
      <Shelf name="NewCosmeticsReviewFilterModal" isWide>
        <NewCosmeticsReviewFilterModal
          {...data.cosmetic}
          hasOption
          showOptionColorChip
          currentOption={2}
          initFilterTab="option"
          onChangeCosmeticOption={emptyFunc}
          onClickApplyButton={emptyFunc}
          onClosePopup={emptyFunc}
        />
      </Shelf>
      <Shelf name="MyReviewCard" isWide>
        {data.own.map((review) => (
          <MyReviewCard
            key={review.ID}
            userReview={review}
            isNotMyQiv={false}
            userId={getUserId()}
            skinTypeCommonCodes={skinTypes}
          />
        ))}
      </Shelf>
    </Page>
  );
}
