/*
 * Draws the summary pieces of a cosmetic page on named shelves, all fed by one loaded product. The
 * chosen option number and the like live in local state here, so a press in the first shelf also
 * changes what the title, the review and the list item are given. The like goes to no server from
 * this code; it only flips the local flag. Until the detail has its info, a waiting view with a
 * retry stands in for the shelves.
 */
import { useState } from 'react';
import { needed } from '@/api/graphql/answer';
import { goodsDetail } from '@/api/graphql/goods';
import { Waiting } from '@/components/Page';
import { Page, Shelf } from '@/components/Shelf';
import { getCosmeticEfficacyInfo } from '@/entities/cosmetic/efficacy';
import { getCurrentOption } from '@/entities/cosmetic/options/rules';
import { useLoad } from '@/store/hooks/useLoad';
import { CosmeticImages } from './CosmeticImages';
import {
  CosmeticEmptyOptionInfo,
  CosmeticOptionInfo,
  CosmeticOptions,
  CosmeticsListInfoItem,
} from './CosmeticOptions';
import { CosmeticSkinTags, CosmeticsMatchingButton } from './CosmeticSkinTags';
import { CosmeticBrand, CosmeticRozozaReview, CosmeticTitle } from './CosmeticTitle';

export const title = '화장품 요약';

const goods = { shopId: 10, goodsNo: 10001 };
const nothing = () => {};

export function Content() {
  const { data, hasFailed, retry } = useLoad(() => needed(goodsDetail(goods.shopId, goods.goodsNo)));
  // The first image is named after this number, so choosing option 3 shows "3.jpg". The option
  // button sets it back to 0, the value it starts with.
  const [chasu, setChasu] = useState(0);
  const [isLiked, setLiked] = useState(false);
  if (!data?.detail?.info) return <Waiting error={hasFailed} onRetry={retry} />;

  const { info, options, ranks } = data.detail;
  // When this is empty, hasOptionImage turns false and the empty-option info takes the place of
  // the option's own.
  const option = getCurrentOption(options, chasu);
  // The images and the option info share this one handler, so a press on either changes the like
  // in both.
  const like = { cosmeticLikeStatus: isLiked, onClickLikeButton: () => setLiked(!isLiked) };
  return (
    <Page>
      <Shelf name="CosmeticImages, CosmeticOptions, CosmeticOptionInfo" isWide>
        <CosmeticImages
          {...goods}
          isCosmeticLike={isLiked}
          onClickLikeButton={like.onClickLikeButton}
          isPlayLikeMotion
          cosmeticType="N"
          cosmeticImages={[`${chasu}.jpg`, '2.jpg']}
          cosmeticOption={chasu}
          hasOptionImage={!!option}
          isEmptyOption={false}
        />
        <CosmeticOptions
          {...goods}
          showOptionColor
          optionList={options}
          selectedOption={chasu}
          onClickOption={setChasu}
          onClickOptionButton={() => setChasu(0)}
        />
        {option ? (
          <CosmeticOptionInfo {...like} option={option} />
        ) : (
          <CosmeticEmptyOptionInfo personalColor="봄 웜,가을 웜" />
        )}
      </Shelf>
      <Shelf name="CosmeticBrand, CosmeticTitle, CosmeticRozozaReview">
        <CosmeticBrand cosmetic={info} />
        <CosmeticTitle cosmetic={info} ranks={ranks} selectedOption={chasu} />
        <CosmeticRozozaReview cosmetic={info} pointAverage={4.26} optionChasu={chasu} />
      </Shelf>
      <Shelf name="CosmeticSkinTags, CosmeticsMatchingButton" isWide>
        <CosmeticSkinTags
          isPossibleSkinMatching
          skinTags={getCosmeticEfficacyInfo([1, 2, 5]) ?? []}
          onClickIngredientButton={nothing}
        />
        <CosmeticsMatchingButton onPress={nothing} />
      </Shelf>
      <Shelf name="CosmeticsListInfoItem">
        <CosmeticsListInfoItem {...goods} goodsName={info.goodsNm} options={options} optionId={chasu} />
      </Shelf>
    </Page>
  );
}
