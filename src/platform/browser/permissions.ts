import { showAlert } from '../alert';
import type { Permission, PermissionStatus } from '../permissions/contract';
import { openDialog } from './dialog';
import { button, element } from './element';
import { presence } from './presence';

const KEY = 'device.permissions';

/** Each permission with its name for people. */
const names: Record<Permission, string> = {
  CAMERA: '카메라',
  READ_MEDIA_IMAGES: '사진',
  READ_MEDIA_VIDEO: '동영상',
  READ_EXTERNAL_STORAGE: '저장 공간',
  READ_CONTACTS: '연락처',
  POST_NOTIFICATIONS: '알림',
};

const VISUAL: Permission[] = ['READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO'];

/** A phone asks once for what belongs together. */
const groupOf = (permission: Permission) => (VISUAL.includes(permission) ? VISUAL : [permission]);

type Statuses = Partial<Record<Permission, PermissionStatus>>;

/** Those of this run, also where a browser that blocks site data keeps none. */
const given: Statuses = {};

function known(): Statuses {
  try {
    return { ...JSON.parse(globalThis.localStorage?.getItem(KEY) ?? '{}'), ...given };
  } catch {
    return given;
  }
}

/** Notifications are on until somebody turns them off; everything else has to be asked for. */
export const statusOf = (permission: Permission): PermissionStatus =>
  known()[permission] ?? (permission === 'POST_NOTIFICATIONS' ? 'granted' : 'denied');

export function settle(permission: Permission, answer: PermissionStatus) {
  given[permission] = answer;
  try {
    localStorage.setItem(KEY, JSON.stringify(known()));
  } catch {
    // The next start asks again.
  }
}

const refusedOnce = new Set<Permission>();

export function ask(permission: Permission): Promise<PermissionStatus> {
  const asked = groupOf(permission)
    .map((one) => names[one])
    .join('·');
  return new Promise((resolve) => {
    const answer = (status: PermissionStatus) => {
      for (const one of groupOf(permission)) settle(one, status);
      resolve(status);
    };
    // As on a phone, a second refusal is final.
    const refuse = () => {
      answer(refusedOnce.has(permission) ? 'blocked' : 'denied');
      refusedOnce.add(permission);
    };
    showAlert(
      `쿼벨에서 ${asked} 권한을 쓰도록 허용할까요?`,
      '',
      [
        { text: '허용 안 함', onPress: refuse },
        { text: '허용', onPress: () => answer('granted') },
      ],
      { cancelable: true, onDismiss: () => resolve('denied') },
    );
  });
}

/** The app's page in the system settings; the app lies in the background while it is open. */
export async function openPermissionSettings() {
  const comeBack = () => presence.setAway(false);
  presence.setAway(true);
  openDialog({ look: 'sheet', title: '쿼벨 권한 설정', onBack: comeBack }, (close) => [
    ...(Object.keys(names) as Permission[]).map((permission) => {
      const box = element('input', { type: 'checkbox', checked: statusOf(permission) === 'granted' });
      box.addEventListener('change', () => settle(permission, box.checked ? 'granted' : 'blocked'));
      return element('label', {}, names[permission], box);
    }),
    button(
      '앱으로 돌아가기',
      () => {
        close();
        comeBack();
      },
      'main',
    ),
  ]);
}
