import { graphql } from '../document';

/** A cosmetic option with all that a detail page or an editor shows of it. */
export const GOODS_VIEW_FRAGMENTS = graphql(`
  fragment GoodsViewFull on GoodsOptionView {
    shopId
    goodsNo
    chasu
    goodsNm
    goodsAmt
    goodsBrand
    goodsBrandId
    goodsCate
    colorNm
    colorType
    colorImg
    goodsChasuImg
    rgbCd
    skinType
    personalColor
    endYn
  }
`);

/** A cosmetic option as the home tab's cards show it. */
export const HOME_GOODS_VIEW_FRAGMENTS = graphql(`
  fragment GoodsView on GoodsOptionView {
    shopId
    goodsNo
    chasu
    goodsNm
    goodsBrand
    goodsBrandId
    goodsCate
    goodsCateId
    colorNm
    colorImg
    goodsChasuImg
    rgbCd
  }
`);
