/*
 * Asks for the camera and throws `NoAccessError` on any answer but `granted`.
 */
import { permissions } from '../permissions';
import { NoAccessError } from './contract';

export async function requireCamera() {
  const status = await permissions.request('CAMERA');
  if (status !== 'granted') throw new NoAccessError(`The camera is ${status}`);
}
