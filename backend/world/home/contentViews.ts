/** A recommendation that somebody opened or liked. */
export type ContentView = {
  id: number;
  userId: number;
  /** "user_product" or "user_video". */
  content: string;
  /** "click" or "like". */
  eventType: string;
  /** "shopId_goodsNo_chasu" or "memId_movId". */
  item: string;
};
