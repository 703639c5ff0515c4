/*
 * Opens the system's composer; any result but "sent" gives false.
 */
import { sendSMSAsync } from 'expo-sms';
import type { ComposeSms } from './contract';

export const composeSms: ComposeSms = async ({ recipients, body }) =>
  (await sendSMSAsync(recipients, body)).result === 'sent';
