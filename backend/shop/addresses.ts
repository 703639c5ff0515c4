/*
 * Keeps the address books of members: lists them, and reads, creates, changes and deletes their
 * entries. Sent addresses go through askedDestination before they are stored, and sent numbers
 * through askedAddress, which ties them to their owner. rememberAddress serves orders and passes
 * by the limit that creating an address keeps.
 */
import { Hono } from 'hono';
import { MAX_ADDRESSES } from '../../src/api/shop/constants';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import type { ShoppingAddress } from '../../src/api/shop/records/cart';
import { answerMember } from '../answer';
import { now, world } from '../world';
import type { Destination, SavedAddress } from '../world/shop/addresses';
import { refuse } from './refusal';
import { listed } from './search';

export const addressRoutes = new Hono();

/** The shop leaves out what is empty. */
export const toAddressRow = (to: Destination): ShoppingAddress =>
  Object.fromEntries(Object.entries(to).filter(([, text]) => text));

/**
 * A fixed address goes out without its number, so the receiver gets nothing to change or delete it
 * by.
 */
const toRow = ({ id, isFixed, to }: SavedAddress): ShoppingAddress => ({
  ...toAddressRow(to),
  addressNo: isFixed ? undefined : id,
});

/** The one used last stands last. */
export const addressBookOf = (userId: number) =>
  world.addresses
    .where('userId', userId)
    .toSorted((a, b) => a.at - b.at)
    .map(toRow);

/**
 * Fields that an address can't do without; rememberAddress also takes two addresses for the same
 * when these agree, whatever their names.
 */
const needed = [
  'receiverName',
  'receiverContact1',
  'receiverZipCd',
  'receiverAddress',
  'receiverDetailAddress',
] as const;

export function askedDestination(sent: ShoppingAddress | undefined): Destination {
  // The lines below read `sent` unchecked, so they rely on refuse not returning.
  if (!sent || needed.some((field) => !sent[field])) refuse('주소를 확인해 주세요.');
  const all = [...needed, 'addressName', 'receiverContact2', 'receiverJibunAddress'] as const;
  // Optional fields become empty texts and unknown ones are dropped, so the result has the same
  // eight fields whatever was sent.
  return Object.fromEntries(all.map((field) => [field, sent[field] ?? ''])) as Destination;
}

const add = (userId: number, to: Destination) =>
  world.addresses.add({ id: world.addresses.nextId(), userId, at: now(), to });

/** The address of an order becomes the newest of the book, also of a full one. */
export function rememberAddress(userId: number, to: Destination) {
  const known = world.addresses
    .where('userId', userId)
    .find((saved) => needed.every((field) => saved.to[field] === to[field]));
  if (known) world.addresses.update(known.id, { at: now() });
  else add(userId, to);
}

function askedAddress(addressNo: string | number | undefined, userId: number) {
  const saved = world.addresses.get(Number(addressNo));
  // Somebody else's address is refused just like a missing one.
  return saved?.userId === userId ? saved : refuse('배송지를 찾을 수 없어요.', 404);
}

answerMember(addressRoutes, shopEndpoints.addresses, (_, { id }) => ({
  recentAddresses: listed(addressBookOf(id)),
}));

answerMember(addressRoutes, shopEndpoints.address, ({ addressNo }, { id }) =>
  toRow(askedAddress(addressNo, id)),
);

answerMember(addressRoutes, shopEndpoints.createAddress, (sent, { id }) => {
  // Counted before adding, because the number decides both the limit and the form of the answer.
  const { length } = addressBookOf(id);
  if (length >= MAX_ADDRESSES) refuse(`배송지는 ${MAX_ADDRESSES}개까지 저장할 수 있어요.`);
  const { id: addressNo } = add(id, askedDestination(sent));
  // Whoever had none learns its number from the book.
  return length ? { addressNo } : {};
});

answerMember(addressRoutes, shopEndpoints.updateAddress, (sent, { id }) => {
  // `at` stays as it is, so an edited address keeps its place in the book.
  world.addresses.update(askedAddress(sent.addressNo, id).id, { to: askedDestination(sent) });
  return null;
});

answerMember(addressRoutes, shopEndpoints.deleteAddress, ({ addressNo }, { id }) => {
  world.addresses.remove(askedAddress(addressNo, id).id);
  return null;
});
