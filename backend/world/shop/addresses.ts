import type { ParcelAddress } from '../../../src/api/shop/records/cart';
import { DAY } from '../../time';
import { addresses } from '../nicknames';
import type { Person } from '../people';

export type Destination = ParcelAddress;

/** An entry of a person's address book; `at` is when it was last saved or sent to. */
export type SavedAddress = {
  id: number;
  userId: number;
  at: number;
  to: Destination;
  /** The shop doesn't tell its number: it can only be sent to. */
  isFixed?: boolean;
};

export const homeOf = ({ name, phone, postNo, address1, address2 }: Person): Destination => ({
  addressName: '우리 집',
  receiverName: name,
  receiverContact1: phone.replaceAll('-', ''),
  receiverContact2: '',
  receiverZipCd: postNo,
  receiverAddress: address1,
  receiverJibunAddress: address1,
  receiverDetailAddress: address2 || '101동 1203호',
});

type Elsewhere = [name: string, detail: string, place: readonly [string, string], own?: Partial<Destination>];

/** One has a telephone, one its only number in the second place, and one nothing that could be left out. */
const elsewhere: Elsewhere[] = [
  ['회사', '7층 디자인팀', addresses[0]!],
  ['부모님 댁', '2층', addresses[2]!, { receiverContact1: '0200000071' }],
  ['', '302호', addresses[3]!, { receiverContact1: '', receiverContact2: '07000000302' }],
  [
    '제주 한 달 살이',
    '돌담집 안채',
    ['63001', '제주특별자치도 제주시 귤꽃길 5'],
    { receiverJibunAddress: '' },
  ],
];

/** The long-time member's book is full; the friend has one address. */
export function seedAddresses([member, friend]: Person[], start: number): SavedAddress[] {
  const others = elsewhere.map(([addressName, receiverDetailAddress, [receiverZipCd, road], own]) => ({
    ...homeOf(member!),
    addressName,
    receiverZipCd,
    receiverAddress: road,
    receiverJibunAddress: road,
    receiverDetailAddress,
    ...own,
  }));
  return [
    ...[homeOf(member!), ...others].map((to) => ({
      userId: member!.id,
      to,
      isFixed: to.addressName === '' || undefined,
    })),
    { userId: friend!.id, to: homeOf(friend!) },
  ].map((entry, index) => ({ ...entry, id: 8001 + index, at: start - (index * 20 + 1) * DAY }));
}
