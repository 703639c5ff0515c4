/*
 * Draws the toast host, with the mission toasts added, above open modals.
 */
import { ToastHost } from '@/components/Toast';
import { missionToasts } from '@/entities/mission/home/missionToasts';
import { AboveModals } from './AboveModals';

export const Toasts = () => (
  <AboveModals>
    <ToastHost more={missionToasts} />
  </AboveModals>
);
