import { steerable } from '@/config/overrides';
import { routes as challenges, type ChallengesRoutes } from '@/containers/Challenges/routes';
import { routes as channel, type ChannelRoutes } from '@/containers/Channel/routes';
import { routes as checkout, type CheckoutRoutes } from '@/containers/Checkout/routes';
import { routes as comments, type CommentsRoutes } from '@/containers/Comments/routes';
import {
  routes as cosmeticMatching,
  type CosmeticMatchingRoutes,
} from '@/containers/CosmeticMatching/routes';
import { routes as cosmeticsDetail, type CosmeticsDetailRoutes } from '@/containers/CosmeticsDetail/routes';
import {
  routes as cosmeticsReviews,
  type CosmeticsReviewsRoutes,
} from '@/containers/CosmeticsReviews/routes';
import { routes as events, type EventsRoutes } from '@/containers/Events/routes';
import { routes as feed, type FeedRoutes } from '@/containers/Feed/routes';
import { routes as feedWriter, type FeedWriterRoutes } from '@/containers/FeedWriter/routes';
import { routes as follow, type FollowRoutes } from '@/containers/Follow/routes';
import { routes as homeSections, type HomeSectionsRoutes } from '@/containers/HomeSections/routes';
import { routes as matching, type MatchingRoutes } from '@/containers/Matching/routes';
import { routes as missions, type MissionsRoutes } from '@/containers/Missions/routes';
import { routes as myQiv, type MyQivRoutes } from '@/containers/MyQiv/routes';
import { routes as notices, type NoticesRoutes } from '@/containers/Notices/routes';
import { routes as orders, type OrdersRoutes } from '@/containers/Orders/routes';
import { routes as personalColor, type PersonalColorRoutes } from '@/containers/PersonalColor/routes';
import { routes as photoPicker, type PhotoPickerRoutes } from '@/containers/PhotoPicker/routes';
import { routes as productDetail, type ProductDetailRoutes } from '@/containers/ProductDetail/routes';
import { routes as profiles, type ProfilesRoutes } from '@/containers/Profiles/routes';
import { routes as reviewWriting, type ReviewWritingRoutes } from '@/containers/ReviewWriting/routes';
import { routes as reviews, type ReviewsRoutes } from '@/containers/Reviews/routes';
import { routes as saved, type SavedRoutes } from '@/containers/Saved/routes';
import { routes as search, type SearchRoutes } from '@/containers/Search/routes';
import { routes as settings, type SettingsRoutes } from '@/containers/Settings/routes';
import { routes as shopCatalogue, type ShopCatalogueRoutes } from '@/containers/ShopCatalogue/routes';
import { routes as shopService, type ShopServiceRoutes } from '@/containers/ShopService/routes';
import { routes as showroom, type ShowroomRoutes } from '@/containers/Showroom/routes';
import { routes as signIn, type SignInRoutes } from '@/containers/SignIn/routes';
import { routes as skinMatching, type SkinMatchingRoutes } from '@/containers/SkinMatching/routes';
import { routes as trend, type TrendRoutes } from '@/containers/Trend/routes';
import { routes as videos, type VideosRoutes } from '@/containers/Videos/routes';

/** Every screen that the app opens by name. A family adds its own in its `routes.ts`. */
export const routes = {
  ...challenges,
  ...channel,
  ...checkout,
  ...comments,
  ...cosmeticMatching,
  ...cosmeticsDetail,
  ...cosmeticsReviews,
  ...events,
  ...feed,
  ...feedWriter,
  ...follow,
  ...homeSections,
  ...matching,
  ...missions,
  ...myQiv,
  ...notices,
  ...orders,
  ...personalColor,
  ...photoPicker,
  ...productDetail,
  ...profiles,
  ...reviewWriting,
  ...reviews,
  ...saved,
  ...search,
  ...settings,
  ...shopCatalogue,
  ...shopService,
  ...signIn,
  ...skinMatching,
  ...trend,
  ...videos,
  ...(steerable ? showroom : undefined),
};

export type AppRoutes = ChallengesRoutes &
  ChannelRoutes &
  CheckoutRoutes &
  CommentsRoutes &
  CosmeticMatchingRoutes &
  CosmeticsDetailRoutes &
  CosmeticsReviewsRoutes &
  EventsRoutes &
  FeedRoutes &
  FeedWriterRoutes &
  FollowRoutes &
  HomeSectionsRoutes &
  MatchingRoutes &
  MissionsRoutes &
  MyQivRoutes &
  NoticesRoutes &
  OrdersRoutes &
  PersonalColorRoutes &
  PhotoPickerRoutes &
  ProductDetailRoutes &
  ProfilesRoutes &
  ReviewWritingRoutes &
  ReviewsRoutes &
  SavedRoutes &
  SearchRoutes &
  SettingsRoutes &
  ShopCatalogueRoutes &
  ShopServiceRoutes &
  SignInRoutes &
  SkinMatchingRoutes &
  TrendRoutes &
  VideosRoutes &
  Partial<ShowroomRoutes>;
