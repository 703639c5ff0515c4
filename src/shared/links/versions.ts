import { logError } from '@/api/logging/errors';
import { IsIOS } from '@/config/environment';
import { appVersion } from '@/config/version';
import { textOf } from './fields';

function partsOf(version: string | null | undefined) {
  if (version === undefined || version === null) {
    logError('version', '강제/선택 업데이트를 위한 버전이 undefined나 null 값이 들어오고 있습니다.');
    return [0, 0, 0];
  }
  return version.split('.').map((part) => Number.parseInt(part, 10));
}

/** Whether the required version is newer. A part that either side lacks decides nothing. */
export function checkVersionForUpdate(
  required: string | null | undefined,
  current: string | null | undefined,
) {
  if (required === '') return false;
  const wanted = partsOf(required);
  const present = partsOf(current);
  for (const part of [0, 1, 2]) {
    const [want = Number.NaN, have = Number.NaN] = [wanted[part], present[part]];
    if (want !== have) return want > have;
  }
  return false;
}

/** Whether a link, or the parameters of a route, ask for a newer app than this one. */
export function needToUpdateApp({ version, androidVersion, iosVersion }: Readonly<Record<string, unknown>>) {
  const required = textOf((IsIOS ? iosVersion : androidVersion) || version);
  return checkVersionForUpdate(required, appVersion);
}
