import { texts as challenges } from '@/containers/Challenges/texts';
import { texts as channel } from '@/containers/Channel/texts';
import { texts as checkout } from '@/containers/Checkout/texts';
import { texts as cosmeticMatching } from '@/containers/CosmeticMatching/texts';
import { texts as cosmeticsDetail } from '@/containers/CosmeticsDetail/texts';
import { texts as events } from '@/containers/Events/texts';
import { texts as feed } from '@/containers/Feed/texts';
import { texts as feedWriter } from '@/containers/FeedWriter/texts';
import { texts as follow } from '@/containers/Follow/texts';
import { texts as home } from '@/containers/Home/texts';
import { texts as matching } from '@/containers/Matching/texts';
import { texts as missions } from '@/containers/Missions/texts';
import { texts as myQiv } from '@/containers/MyQiv/texts';
import { texts as notices } from '@/containers/Notices/texts';
import { texts as orders } from '@/containers/Orders/texts';
import { texts as personalColor } from '@/containers/PersonalColor/texts';
import { texts as productDetail } from '@/containers/ProductDetail/texts';
import { texts as profiles } from '@/containers/Profiles/texts';
import { texts as rank } from '@/containers/Rank/texts';
import { texts as reviews } from '@/containers/Reviews/texts';
import { texts as saved } from '@/containers/Saved/texts';
import { texts as search } from '@/containers/Search/texts';
import { texts as settings } from '@/containers/Settings/texts';
import { texts as shopCatalogue } from '@/containers/ShopCatalogue/texts';
import { texts as shopService } from '@/containers/ShopService/texts';
import { texts as signIn } from '@/containers/SignIn/texts';
import { texts as skinMatching } from '@/containers/SkinMatching/texts';
import { texts as startUp } from '@/containers/StartUp/texts';
import { texts as trend } from '@/containers/Trend/texts';
import { texts as videos } from '@/containers/Videos/texts';
import { texts as cartEntity } from '@/entities/cart/texts';
import { texts as commentEntity } from '@/entities/comment/texts';
import { texts as cosmeticEntity } from '@/entities/cosmetic/texts';
import { texts as cosmeticPickerEntity } from '@/entities/cosmeticPicker/texts';
import { texts as couponEntity } from '@/entities/coupon/texts';
import { texts as dealEntity } from '@/entities/deal/texts';
import { texts as likeEntity } from '@/entities/like/texts';
import { texts as matchingEntity } from '@/entities/matching/texts';
import { texts as missionEntity } from '@/entities/mission/texts';
import { texts as orderEntity } from '@/entities/order/texts';
import { texts as personEntity } from '@/entities/person/texts';
import { texts as postEntity } from '@/entities/post/texts';
import { texts as productEntity } from '@/entities/product/texts';
import { texts as profileEntity } from '@/entities/profile/texts';
import { texts as reviewEntity } from '@/entities/review/texts';
import { texts as skinTypeEntity } from '@/entities/skinType/texts';
import { texts as webPageEntity } from '@/entities/webPage/texts';
import { addTexts } from '@/store/texts';

// The texts of every entity and screen family; each writes its own in its `texts.ts`.
addTexts(
  commentEntity,
  likeEntity,
  cartEntity,
  cosmeticEntity,
  cosmeticPickerEntity,
  couponEntity,
  personEntity,
  profileEntity,
  postEntity,
  dealEntity,
  missionEntity,
  matchingEntity,
  orderEntity,
  productEntity,
  skinTypeEntity,
  reviewEntity,
  webPageEntity,
  challenges,
  channel,
  checkout,
  cosmeticMatching,
  cosmeticsDetail,
  events,
  feed,
  feedWriter,
  follow,
  home,
  matching,
  missions,
  myQiv,
  notices,
  orders,
  personalColor,
  productDetail,
  profiles,
  rank,
  reviews,
  saved,
  search,
  settings,
  shopCatalogue,
  shopService,
  signIn,
  skinMatching,
  startUp,
  trend,
  videos,
);
