import { downloadJson } from '@/api/files';
import { checkVersion, type VersionCheckResult } from '@/api/gateway';
import { logError } from '@/api/logging/errors';
import { handleRestart } from '@/api/retry';
import { IsIOS } from '@/config/environment';
import { appVersion } from '@/config/version';
import { opener } from '@/platform/opener';
import { app } from '@/platform/restart';
import { checkVersionForUpdate } from '@/shared/links/versions';
import { listenOnAuthStateChange, renewTokenEarly } from '@/shared/signIn';
import { setSplashCountingRange } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { Settings } from '@/store/urls/content';
import { oneButtonAlert } from '@/store/utils/alerts';
import { countingRange } from './countingRange';
import { restartOnReturn } from './restartOnReturn';
import { postCheckServiceInLogin } from './serviceFlags';

/** A settings file that takes longer counts as missing, in milliseconds. */
const LONGEST_WAIT = 5000;

interface SettingsFile {
  serverStatus?: string;
  maintenanceMsg?: string;
  maintenancePage?: string;
  startCount?: unknown;
  endCount?: unknown;
}

export interface UpdateInfo {
  /** The store's page of the app. */
  uri: string;
  message: string;
  /** Goes on with the start when the person skips the update; a forced one can't be skipped. */
  authDispatch: (() => void) | null;
}

async function leaveForMaintenance(page = '') {
  const opened = page !== '' && (await opener.open(page));
  if (opened) restartOnReturn();
  else app.exit();
}

/** False while the servers are off for maintenance. */
async function readSettings(): Promise<boolean> {
  try {
    const file = (await downloadJson<SettingsFile>(Settings, LONGEST_WAIT)) ?? {};
    dispatchStore(setSplashCountingRange(countingRange(file)));
    if (file.serverStatus !== 'offline') return true;
    oneButtonAlert(t('alert'), file.maintenanceMsg ?? '', 'OK', () => {
      void leaveForMaintenance(file.maintenancePage);
    });
    return false;
  } catch (error) {
    logError('check_settings_error', error);
    return true;
  }
}

const listen = () => dispatchStore(listenOnAuthStateChange());
const isNewer = (version = '') => checkVersionForUpdate(version, appVersion);

/** The update that the version check asks for or offers, if any. */
function findUpdate(version: NonNullable<NonNullable<VersionCheckResult['data']>['version']>) {
  const { C00, C01 = '', C03 = '', C10, C11 = '', C13 = '' } = version;
  if (isNewer(C00)) return { uri: C01, message: C03, authDispatch: null };
  return isNewer(C10) ? { uri: C11, message: C13, authDispatch: listen } : undefined;
}

interface Stops {
  onUpdate: (update: UpdateInfo) => void;
  onFailure?: () => void;
}

/** Decides whether the app may start and, when it may, begins to follow who is signed in. */
export async function startUp({ onUpdate, onFailure }: Stops): Promise<void> {
  renewTokenEarly();
  if (!(await readSettings())) return onFailure?.();
  const reply = await checkVersion(IsIOS ? 'ios' : 'android', true);
  if (!reply) return undefined;
  const version = reply.data?.version;
  if (!version) return handleRestart();

  const update = findUpdate(version);
  if (version.checked) oneButtonAlert(version.checkMessage ?? '', '', t('system/ok'), app.exit);
  else if (update) onUpdate(update);
  else {
    postCheckServiceInLogin(reply.service);
    return listen();
  }
  return onFailure?.();
}
