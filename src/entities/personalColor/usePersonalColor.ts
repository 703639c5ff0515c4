import { useMemo } from 'react';
import { bannerCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { useAreCodesLoaded, useCodeRows } from '@/store/hooks/useCodeRows';
import { getPersonalColorResultThumbnailImage } from '@/store/urls/media';

export interface PersonalColor {
  /** Its category, such as "4120". */
  id: string;
  name: string;
  /** Such as "WST". */
  code: string;
  image: string;
}

/** A colour, the person's own unless a category is given. Nothing before the codes are loaded, null when there is none. */
export function usePersonalColor(categoryId?: number | string | null): PersonalColor | null | undefined {
  const rows = useCodeRows(bannerCode.PersonalColor);
  const isLoaded = useAreCodesLoaded();
  const kept = useAppSelector(({ auth }) => auth.personalColor);
  const wanted = categoryId ?? kept;

  return useMemo(() => {
    if (!isLoaded) return undefined;
    const row = rows.find(({ cdId }) => cdId === String(wanted));
    if (!row) return null;
    const code = row.cdEtc1 ?? '';
    return { id: row.cdId, name: row.cdNm, code, image: getPersonalColorResultThumbnailImage(code) };
  }, [isLoaded, rows, wanted]);
}
