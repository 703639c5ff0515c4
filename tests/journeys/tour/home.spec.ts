/*
 * Lists tour rows for Home, four HotsDetail variants told apart by `initialId`, one PageView and a
 * Showroom section. Only the two Home rows carry `before`, which hands their phone to
 * `withoutPopups`.
 */
import { withoutPopups } from '../homeSteps';
import { tour, type Hands } from './guide';

const before = ({ phone }: Hands) => withoutPopups(phone);

tour([
  { route: 'Home', before },
  { route: 'Home', name: 'new member', as: 'fresh member', before },
  { route: 'HotsDetail', name: 'cosmetics', params: { initialId: 7101 } },
  { route: 'HotsDetail', name: 'video', params: { initialId: 7102 } },
  { route: 'HotsDetail', name: 'matching', params: { initialId: 7103 } },
  { route: 'HotsDetail', name: 'coupons', params: { initialId: 7104 } },
  { route: 'PageView', params: { contentId: 7201 } },
  { route: 'Showroom', name: 'home sections', params: { section: 'homeSections' } },
]);
