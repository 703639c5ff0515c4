/*
 * Lists tour rows for notifications, questions, request and report forms and the web viewer. The
 * WebViewer route appears twice: once with an address, and once without params, marked
 * `offersRetry`.
 */
import { tour } from './guide';

tour([
  { route: 'Notification' },
  { route: 'Notification', name: 'benefits', params: { tab: 'benefit' } },
  { route: 'Notification', name: 'empty', as: 'fresh member' },
  { route: 'Question', params: { type: 'P' } },
  { route: 'Question', name: 'prepared', params: { item: { type: 'G', type2: 'products', id1: 1, id2: 7 } } },
  { route: 'CosmeticRequestForm' },
  { route: 'UploadIdCard' },
  {
    route: 'CommonReport',
    params: { item: { type: 'L', id1: 3002 } },
    step: ({ page }) => page.getByRole('button', { name: '도배 설명 보기' }).click(),
  },
  {
    route: 'WebViewer',
    name: 'terms',
    // The address is built from the running backend's url, hence a function.
    params: ({ backend }) => ({ url: `${backend.url}/api/v1/bo/policy/A` }),
  },
  { route: 'WebViewer', name: 'no address', offersRetry: true },
]);
