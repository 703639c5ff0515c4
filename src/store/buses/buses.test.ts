/*
 * Checks the buses with plain callbacks as listeners. The opener is replaced by a mock, so
 * pressing the alert's button leaves a recorded call to compare with the store's address.
 */
import { opener } from '@/platform/opener';
import { playStoreUrl } from '../urls/content';
import { GlobalAlert, type GlobalAlertContent } from './globalAlert';
import { createRefreshController } from './refresh';

jest.mock('@/platform/opener', () => ({ opener: { open: jest.fn() } }));

test('a refresh reaches every list of its name, even while lists come and go', () => {
  const bus = createRefreshController<{ feed: number | null; trend: null; nobody: null }>();
  const heard: string[] = [];
  const first = bus.register('feed', (id) => {
    heard.push(`first ${id}`);
    // The refresh under way walks the array it began with, so "third" isn't heard yet, while
    // "second" is still met there but skipped because it is no longer registered.
    bus.unregister(second);
    bus.register('feed', () => heard.push('third'));
  });
  const second = bus.register('feed', () => heard.push('second'));
  bus.register('trend', () => heard.push('trend'));

  bus.refresh('feed', 7);
  expect(heard).toEqual(['first 7']);
  bus.unregister(first);
  bus.refresh('feed');
  bus.refresh('nobody');
  expect(heard).toEqual(['first 7', 'third']);
});

test('the global alert shows what it is told, and the version alert leads to the store', () => {
  const shown: GlobalAlertContent[] = [];
  const show = (content: GlobalAlertContent) => void shown.push(content);
  GlobalAlert.register(show);
  GlobalAlert.register(show);
  GlobalAlert.alert('', '점검 안내');
  // An inherited property name finds no predefined alert. Together with the double registration,
  // which the set collapses, this leaves two alerts shown.
  GlobalAlert.alertFor('toString');
  GlobalAlert.alertFor('eventVersionCheck');
  GlobalAlert.unregister(show);
  GlobalAlert.alert('아무도 없어요');

  expect(shown).toHaveLength(2);
  expect(shown[0]).toMatchObject({ title: '', desc: '점검 안내' });
  shown[1]?.colorButton?.onPress?.();
  expect(opener.open).toHaveBeenCalledWith(playStoreUrl);
});
