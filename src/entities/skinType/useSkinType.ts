import { useMemo } from 'react';
import { graphqlApi } from '@/api/graphql';
import { contentCode } from '@/store/constants/codes';
import { storeLocalSkinMatch } from '@/store/dispatchers';
import { useAppSelector } from '@/store/hooks/state';
import { useAreCodesLoaded, useCodeRows } from '@/store/hooks/useCodeRows';
import { getSkinMatchingHistoryThumbnail } from '@/store/urls/media';
import { calculateTypeNo, type SkinTypeId } from './skinType';

export interface SkinType {
  id: SkinTypeId;
  /** The first skin type of its base type. */
  baseId: string;
  name: string;
  image: string;
}

/** The skin type that the person keeps as their own; 0 is one too. */
export const useKeptSkinType = () =>
  useAppSelector(({ auth }) => (auth.skinMatch == null ? undefined : Number(auth.skinMatch)));

/** A skin type, the person's own unless one is given. Nothing before the codes are loaded, null when there is none. */
export function useSkinType(skinTypeId?: SkinTypeId | null): SkinType | null | undefined {
  const rows = useCodeRows(contentCode.skinType);
  const isLoaded = useAreCodesLoaded();
  const kept = useKeptSkinType();
  const id = skinTypeId ?? kept;

  return useMemo(() => {
    if (!isLoaded) return undefined;
    const row = rows.find(({ cdId }) => cdId === String(id));
    const base = row && rows.find(({ cdEtc2 }) => cdEtc2 === row.cdEtc2);
    if (id === undefined || !base) return null;
    const image = getSkinMatchingHistoryThumbnail(calculateTypeNo(base.cdId));
    return { id, baseId: base.cdId, name: base.cdEtc2 ?? '', image };
  }, [id, isLoaded, rows]);
}

/** Keeps a skin type as the person's own, and tells whether the server did. */
export async function saveSkinType(skinType: number) {
  const answer = await graphqlApi.saveSkinType(skinType);
  if (answer == null || answer < 0) return false;
  storeLocalSkinMatch(skinType);
  return true;
}
