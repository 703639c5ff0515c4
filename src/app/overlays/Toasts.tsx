import { ToastHost } from '@/components/Toast';
import { missionToasts } from '@/entities/mission/home/missionToasts';

export const Toasts = () => <ToastHost more={missionToasts} />;
