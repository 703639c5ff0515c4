import { CommonActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { format } from 'node:util';
import { PermissionsAndroid } from 'react-native';
import { routes } from '@/app/routes';
import { settings } from '@/config/settings';
import { storage } from '@/platform/storage';
import navigation, { navigationRef } from '@/store/navigation';
import { unasked } from '@/store/navigation/screen';
import { world } from '../../backend/world';
import { Backend } from '../journeys/fixture';
import type { Hands, Row } from '../journeys/tour/guide/row';
import { browserHabits } from './look';
import { granted, OnlyInBrowsers, page, phoneWith } from './page';
import { settle, unanswered } from './traffic';

const control = new Backend(settings.BACKEND_URL);
const faults: string[] = [];

jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (name) => granted.has(name));
jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');

async function asFarAsPossible(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    if (!(error instanceof OnlyInBrowsers)) throw error;
  }
}

async function open(row: Row, email: string) {
  const me = world.people.find((person) => person.email === email)!;
  const hands = { world, me, backend: control, page, phone: phoneWith(control) } as unknown as Hands;
  Object.assign(settings, row.settings);
  for (const [key, value] of Object.entries(row.storage ?? {}))
    await storage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
  await asFarAsPossible(() => row.before?.(hands));
  const params = typeof row.params === 'function' ? row.params(hands) : row.params;
  act(() => navigation[row.route in routes ? 'push' : 'navigate'](row.route as never, params as never));
  if (navigationRef.getCurrentRoute()?.name !== row.route) faults.push('does not open');
  await settle();
  faults.push(...browserHabits());
  if (!row.step) return;
  await asFarAsPossible(() => row.step?.(hands));
  faults.push(...browserHabits());
}

/** Draws a row's screen, leaves it again, and says what was wrong. Its steps are taken as far as they go without a browser. */
export async function visit(row: Row, email: string) {
  const built = { ...settings };
  const start = navigationRef.getRootState();
  // React tells of every error that a screen's boundary catches, and of much that it only puts up with.
  const complaints = jest.spyOn(console, 'error').mockImplementation((...said) => {
    const complaint = format(...said);
    if (!complaint.includes('not wrapped in act')) faults.push(complaint.split('\n').slice(0, 6).join('\n'));
  });
  // Such as React Navigation's about functions among a screen's parameters.
  const warnings = jest.spyOn(console, 'warn').mockImplementation();
  try {
    await open(row, email);
  } catch (error) {
    faults.push((error as Error).stack ?? String(error));
  }
  // A form would ask first.
  await act(async () => navigationRef.dispatch(unasked(CommonActions.reset(start))));
  complaints.mockRestore();
  warnings.mockRestore();
  Object.assign(settings, built);
  granted.clear();
  await control.clearRules();
  // Mocks keep all that they were ever called with.
  jest.clearAllMocks();
  return [...new Set([...faults.splice(0), ...unanswered.splice(0)])];
}
