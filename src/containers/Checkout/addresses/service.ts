import { needed } from '@/api/graphql/answer';
import type { OneRecord } from '@/api/oneRecord';
import * as shop from '@/api/shop';
import { outdate, queryClient } from '@/store/queryCache';
import { generateDeliveryAddress, generateShoppingAddressPacket, type DeliveryAddress } from './address';

/** The newest first. */
export async function loadDeliveryAddresses(read = shop.getShoppingAddresses) {
  const result = await read();
  return result.isOk()
    ? (result.value().recentAddresses ?? []).map(generateDeliveryAddress).toReversed()
    : undefined;
}

export async function getDeliveryAddress(addressId: number | string | undefined) {
  const result = Number(addressId) ? await shop.getShoppingAddress(Number(addressId)) : undefined;
  return result?.isOk() ? generateDeliveryAddress(result.value()) : undefined;
}

export const addressesKey = ['delivery addresses'] as const;

const isOk = async (request: Promise<{ isOk: () => boolean }>) => (await request).isOk();

/** The address book follows, also one that shows again before the answer has come. */
async function changeAddresses(change: Promise<boolean>) {
  const isDone = await change;
  if (isDone) void outdate(addressesKey);
  return isDone;
}

/** It leaves the book at once: where that can't be read anew, it could be deleted again. */
async function remove(addressId: number) {
  const isDone = await isOk(shop.deleteShoppingAddress(addressId));
  if (isDone)
    queryClient.setQueryData<DeliveryAddress[]>(addressesKey, (known) =>
      known?.filter((address) => address.addressId !== addressId),
    );
  return isDone;
}

export const deleteDeliveryAddress = (addressId: number) => changeAddresses(remove(addressId));

/** The shop needn't tell the number of an address that it has stored. */
const UNNUMBERED = 0;

/** Those of the address book that say this. */
async function findSame(sent: shop.NewAddress) {
  const isSame = (one: DeliveryAddress) =>
    JSON.stringify(generateShoppingAddressPacket(one)) === JSON.stringify(sent);
  const kept = await loadDeliveryAddresses(shop.findShoppingAddresses);
  return kept?.filter(isSame);
}

export function createDeliveryAddress(address: DeliveryAddress, record: OneRecord<shop.NewAddress>) {
  const written = record.write(generateShoppingAddressPacket(address), {
    // Where nobody can tell, the shop's own client says so.
    find: async (sent) => (await findSame(sent))?.[0]?.addressId ?? 0,
    async add(content) {
      const result = await shop.createShoppingAddress(content, record, async () => {
        const [stored] = await needed(findSame(content));
        return stored && { addressNo: stored.addressId };
      });
      return result.isOk() ? (result.value().addressNo ?? UNNUMBERED) : undefined;
    },
    correct: (id, content) => isOk(shop.updateShoppingAddress(id, content)),
  });
  return changeAddresses(written.then((id) => id !== undefined));
}

export const updateDeliveryAddress = async (address: DeliveryAddress) =>
  address.addressId !== undefined &&
  changeAddresses(
    isOk(shop.updateShoppingAddress(address.addressId, generateShoppingAddressPacket(address))),
  );
