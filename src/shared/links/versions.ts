import { logError } from '@/api/logging/errors';
import { IsIOS } from '@/config/environment';
import { appVersion, compareVersions } from '@/config/version';
import { textOf } from './fields';

/** Whether the required version is newer than the current one. */
export function checkVersionForUpdate(required: string | null | undefined, current = appVersion) {
  if (!required && required !== '') {
    logError('version', '강제/선택 업데이트를 위한 버전이 undefined나 null 값이 들어오고 있습니다.');
  }
  return Boolean(required) && compareVersions(required ?? '', current) > 0;
}

/** Whether a link, or the parameters of a route, ask for a newer app than this one. */
export function needToUpdateApp({ version, androidVersion, iosVersion }: Readonly<Record<string, unknown>>) {
  const required = textOf((IsIOS ? iosVersion : androidVersion) || version);
  return checkVersionForUpdate(required);
}
