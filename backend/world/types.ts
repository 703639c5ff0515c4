/** All times in the world are milliseconds since 1970. `stamp` writes them as the app reads them. */
export type Person = {
  id: number;
  email: string;
  nickname: string;
  /** The full name, for deliveries and inquiries. */
  name: string;
  profileName: string;
  intro: string;
  tag: string;
  phone: string;
  postNo: string;
  address1: string;
  address2: string;
  gender: 'F' | 'M';
  birthYear: number;
  /** 0 to 63, a row of code 10132; unset while nothing was kept. */
  skinType?: number;
  /** `cdId` of a row of code 10069. */
  personalColor?: string;
  /** What a person says of themselves: `cdId` of rows of the codes 10068 and 10070. */
  skinTag?: string;
  eyeShape?: string;
  /** The sign-in provider's id: "password", "custom" (Kakao), "google.com" … */
  signType: string;
  userType: string;
  /** "Y" active, "N" asleep, "B" blocked. */
  useYn: 'Y' | 'N' | 'B';
  /** "Y" once the phone's contacts were linked. */
  contactsLinked: 'Y' | 'N';
  registeredAt: number;
  /** Consents in the order service, marketing, follows, events, contents; unset before the terms. */
  agreements?: boolean[];
  /** What the token check says to this account, if it says no. */
  tokenCheck?: 'refused' | 'failed';
  inviterId?: number;
  seenRedDots?: string[];
};

/** An account at the sign-in service, by its address. Those of other services have no password here. */
export type SignIn = { id: string; provider: string; password?: string };

export type Follow = { id: string; followerId: number; followeeId: number; at: number };

/** Where a brand's cosmetics stand. */
export type Shelf = 'skin' | 'color' | 'body' | 'men' | 'tools';

export type Brand = { id: number; name: string; englishName: string; color: string; shelves: Shelf[] };

/** A cosmetic category; two levels. `kind` says what its products look like. */
export type Category = { id: number; name: string; parentId: number; kind: ProductKind };

export type ProductKind =
  | 'palette'
  | 'pencil'
  | 'mascara'
  | 'lipstick'
  | 'tint'
  | 'compact'
  | 'cushion'
  | 'bottle'
  | 'dropper'
  | 'pump'
  | 'jar'
  | 'tube'
  | 'spray'
  | 'mask'
  | 'pads'
  | 'stick'
  | 'brush'
  | 'sponge'
  | 'lens'
  | 'nail'
  | 'perfume';

export type Cosmetic = {
  /** `cosmeticId(shopId, goodsNo)` */
  id: string;
  shopId: number;
  goodsNo: number;
  name: string;
  brandId: number;
  categoryId: number;
  price: number;
  volume: string;
  /** The colour of its packaging, and the words on it beside the brand's name. */
  color: string;
  label: string;
  /** Bit 1: cosmetic matching is possible. */
  flags: number;
  launchedAt: number;
  isDiscontinued: boolean;
};

/** A shade or size of a cosmetic. */
export type CosmeticOption = {
  id: string;
  cosmeticId: string;
  /** From 1; 0 stands for the cosmetic as a whole. */
  chasu: number;
  name: string;
  /** "Y": the option has a picture of its own. */
  image: 'Y' | '';
  /** "C": the colour is shown as a picture, else `rgb` is. */
  colorImage: 'C' | '';
  /** Hexadecimal, without "#"; "" for what has no colour. */
  rgb: string;
};

export type Review = {
  id: number;
  userId: number;
  cosmeticId: string;
  chasu: number;
  /** 1 to 5. */
  point: number;
  text: string;
  /** Stored paths, as the media builders take them. */
  images: string[];
  video: string[];
  hashtags: string[];
  /** 0: written without an order. */
  orderId: number;
  at: number;
  useYn: 'Y' | 'X';
};

export type Creator = { id: number; name: string; intro: string };

/** A creator's video and the cosmetics that it shows. */
export type Video = {
  /** `memId` and `movId`, joined by "_". */
  id: string;
  memId: number;
  movId: number;
  title: string;
  seconds: number;
  cosmeticIds: string[];
  at: number;
};

/** Kinds: "A" video, "B" creator, "C" cosmetic option, "D" brand or seller, "R" review. */
export type Like = {
  id: string;
  userId: number;
  kind: string;
  id1: number;
  id2: number;
  extra: number;
  at: number;
};

export type ShopCategory = { id: number; name: string; parentId: number };

export type ShopProduct = {
  id: number;
  name: string;
  brandId: number;
  /** The cosmetic that this product sells. */
  cosmeticId: string;
  categoryNos: number[];
  price: number;
  salePrice: number;
  stock: number;
  deliveryFee: number;
  hasGift: boolean;
  isOnlyHere: boolean;
  isMatchingDiscount: boolean;
  registeredAt: number;
  /** The shop's recommended order, lowest first. */
  recommendedOrder: number;
};

export type Wish = { id: string; userId: number; productId: number; at: number };

export type CartLine = { id: number; userId: number; productId: number; count: number; at: number };

/** A row of a server code list, as it goes on the wire, and the list that it belongs to. */
export type CodeRow = {
  id: string;
  group: number;
  cdId: string;
  cdNm: string;
  cdNote: string;
  cdEtc1: string;
  cdEtc2: string;
  cdEtc3: string;
  cdItem: string;
  cdDitc: string;
  useYn: string;
  ord: number;
  showType?: string;
  showOsType?: string;
  hideAndroidVersion?: string;
  hideIosVersion?: string;
};

export type Advertisement = {
  id: number;
  kind: 'goods' | 'banner' | 'brand' | 'search';
  placement: string;
  data: string;
  json: unknown;
  filter: unknown[];
  context: string;
  sequence: number;
  info: string;
};

export type Notification = {
  id: number;
  userId: number;
  title: string;
  text: string;
  link: Record<string, unknown>;
  at: number;
  isRead: boolean;
};

/** What somebody uploaded. */
export interface StoredFile {
  bytes: Uint8Array;
  type: string;
}
