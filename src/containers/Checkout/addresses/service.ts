import * as shop from '@/api/shop';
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

export const deleteDeliveryAddress = async (addressId: number) =>
  (await shop.deleteShoppingAddress(addressId)).isOk();

export const createDeliveryAddress = async (address: DeliveryAddress) =>
  (await shop.createShoppingAddress(generateShoppingAddressPacket(address))).isOk();

export const updateDeliveryAddress = async (address: DeliveryAddress) =>
  address.addressId !== undefined &&
  (await shop.updateShoppingAddress(address.addressId, generateShoppingAddressPacket(address))).isOk();
