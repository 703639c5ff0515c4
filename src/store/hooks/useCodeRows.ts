import type { CommonCodeRow } from '../constants/codes';
import { useAppSelector } from './state';

const none: CommonCodeRow[] = [];

/** The rows of one of the server's code lists; none while it is not loaded. */
export const useCodeRows = (code: number) => useAppSelector(({ commonCode }) => commonCode[code] ?? none);

export const useAreCodesLoaded = () => useAppSelector(({ commonCode }) => Object.keys(commonCode).length > 0);
