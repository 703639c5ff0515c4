import * as shop from '@/api/shop';
import { generateDeliveryAddress, generateShoppingAddressPacket, type DeliveryAddress } from './address';

/** The newest first. */
export async function loadDeliveryAddresses() {
  const result = await shop.getShoppingAddresses();
  return result.isOk()
    ? result
        .value()
        .recentAddresses.map((row) => generateDeliveryAddress(row))
        .toReversed()
    : undefined;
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
