import * as shop from '@/api/shop';
import { outdate } from '@/store/queryCache';
import { generateDeliveryAddress, generateShoppingAddressPacket, type DeliveryAddress } from './address';

const parseShippingAddresses = ({ recentAddresses }: { recentAddresses: shop.ShoppingAddress[] }) =>
  recentAddresses.map((row) => generateDeliveryAddress(row));

/** The newest first. */
export async function loadDeliveryAddresses() {
  const result = await shop.getShoppingAddresses();
  return result.isOk() ? parseShippingAddresses(result.value()).toReversed() : undefined;
}

export async function getDeliveryAddress(addressId: number | string | undefined) {
  const result = Number(addressId) ? await shop.getShoppingAddress(Number(addressId)) : undefined;
  return result?.isOk() ? generateDeliveryAddress(result.value()) : undefined;
}

export const addressesKey = ['delivery addresses'] as const;

/** The address book follows, also one that shows again before the answer has come. */
async function changeAddresses(request: Promise<{ isOk: () => boolean }>) {
  const isDone = (await request).isOk();
  if (isDone) void outdate(addressesKey);
  return isDone;
}

export const deleteDeliveryAddress = (addressId: number) =>
  changeAddresses(shop.deleteShoppingAddress(addressId));

export const createDeliveryAddress = (address: DeliveryAddress) =>
  changeAddresses(shop.createShoppingAddress(generateShoppingAddressPacket(address)));

export const updateDeliveryAddress = async (address: DeliveryAddress) =>
  address.addressId !== undefined &&
  changeAddresses(shop.updateShoppingAddress(address.addressId, generateShoppingAddressPacket(address)));
