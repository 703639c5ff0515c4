import { needed } from '@/api/graphql/answer';
import { OneRecord } from '@/api/oneRecord';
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

/** What a form for a new address writes. It leaves alone what was in the book before, even if it says the same. */
export const createAddressDraft = () => ({
  record: new OneRecord<shop.NewAddress>(),
  before: queryClient.getQueryData<DeliveryAddress[]>(addressesKey)?.map(({ addressId }) => addressId),
});
export type AddressDraft = ReturnType<typeof createAddressDraft>;

/** Those of the address book that say this. */
async function findSame(sent: shop.NewAddress, { before }: AddressDraft, read = shop.findShoppingAddresses) {
  const isSame = (one: DeliveryAddress) =>
    JSON.stringify(generateShoppingAddressPacket(one)) === JSON.stringify(sent);
  const isOld = ({ addressId }: DeliveryAddress) => addressId !== undefined && before?.includes(addressId);
  const kept = await loadDeliveryAddresses(read);
  return kept?.filter((one) => isSame(one) && !isOld(one));
}

export function createDeliveryAddress(address: DeliveryAddress, draft: AddressDraft) {
  const written = draft.record.write(generateShoppingAddressPacket(address), {
    async find(sent) {
      const found = await findSame(sent, draft, shop.lookUpShoppingAddresses);
      return found && (found[0]?.addressId ?? 0);
    },
    async add(content) {
      const result = await shop.createShoppingAddress(content, draft.record, async () => {
        const [stored] = await needed(findSame(content, draft));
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
