/** A company that sells and sends products. */
type Partner = { id: number; name: string; ownerName: string; registrationNo: string; phone: string };

/** What a partner sends in one parcel, and what the parcel costs. */
export type DeliveryGroup = {
  id: number;
  partnerId: number;
  /** 0: always free. */
  fee: number;
  /** From this amount on the parcel is free. */
  freeAbove: number;
  returnFee: number;
  /** Added for islands and mountains. */
  remoteFee: number;
  days: number;
};

export const partners: Partner[] = [
  { id: 71, name: '쿼벨 스토어', ownerName: '강마루', registrationNo: '000-00-00071', phone: '02-0000-0071' },
  { id: 72, name: '고운결상사', ownerName: '배온새', registrationNo: '000-00-00072', phone: '02-0000-0072' },
];

export const deliveryGroups: DeliveryGroup[] = [
  { id: 711, partnerId: 71, fee: 0, freeAbove: 0, returnFee: 2500, remoteFee: 0, days: 2 },
  { id: 712, partnerId: 71, fee: 2500, freeAbove: 30_000, returnFee: 2500, remoteFee: 0, days: 3 },
  { id: 721, partnerId: 72, fee: 0, freeAbove: 0, returnFee: 3000, remoteFee: 0, days: 3 },
  { id: 722, partnerId: 72, fee: 3000, freeAbove: 50_000, returnFee: 3000, remoteFee: 3000, days: 5 },
];

/** A brand has one partner. */
export const deliveryGroupFor = (brandId: number, isFree: boolean) =>
  (brandId % 2 ? 710 : 720) + (isFree ? 1 : 2);
