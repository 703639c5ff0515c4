// Stands in for functions that are about to land in the store's utilities and beside the shop client.
import { settings } from '@/config/settings';
import type { CommonCodeRow } from '@/store/soon';

export type { CommonCodeRow } from '@/store/soon';

export function safeJsonParse<T>(text: string | undefined): T | undefined {
  try {
    // A missing text is read as an empty one, which isn't valid JSON and so gives undefined. The
    // result isn't checked against `T`.
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}
export const convertCamelcase = <T>(value: unknown) => value as T;
/**
 * Going through JSON first drops undefined values, which `URLSearchParams` would write as the
 * word: `{ a: 1, b: undefined }` gives `a=1`. A null stays, as `null`.
 */
export const objectToParams = (params: Record<string, unknown>) =>
  new URLSearchParams(JSON.parse(JSON.stringify(params))).toString();

export const isBannerCode = (_id: number) => false;
export const isContentCode = (_id: number) => false;
export const saveServerContentCodes = (_id: number, _rows: CommonCodeRow[]) => {};
export const getHideVersion = (row: CommonCodeRow) => row.hideAndroidVersion;
export const isBannerVisible = (_type?: string, _os?: string, _version?: string) => true;
export const getAllBrandsJSON = () => `${settings.CONTENT_URL}/brands.json`;
