import type { FaceMatchHistoryRow, FaceMatchMember } from '@/api/endpoints/matching';
import { chunk } from '@/store/utils/lists';
import { parseList } from '@/store/utils/parse';

/** Every photo is analysed as a square of so many pixels. */
export const PHOTO_SIDE = 580;

export type Point = { x: number; y: number };
export type FaceMatchVideo = { MEM_ID: number; MOV_ID: number; MOV_NM: string; MOV_URL: string };

const memberKeys = new Set(['MEM_ID', 'MEM_NM', 'CONF_ID', 'MEM_IMG']);

/** `id` is the matching's number. */
export const toHistoryItem = ({ CHASU, MEM_URL, REG_YMD }: FaceMatchHistoryRow) => ({
  id: CHASU,
  registeredAt: REG_YMD,
  members: parseList<FaceMatchMember>(MEM_URL)
    .filter((member) => Object.keys(member).every((key) => memberKeys.has(key)))
    .map(({ MEM_ID, MEM_NM, MEM_IMG, CONF_ID }) => ({
      id: MEM_ID,
      name: MEM_NM,
      image: MEM_IMG,
      matchingRatio: CONF_ID,
    })),
});

export type FaceMatchHistoryItem = ReturnType<typeof toHistoryItem>;

/** The points of a face from top to bottom, eight at a time. */
export function toLandmarkGroups(points: readonly Point[]) {
  const sorted = [...points].sort((a, b) => a.y - b.y || a.x - b.x);
  return chunk(sorted, 8);
}
