/*
 * Lists tour rows for other members' profiles, told apart by `yourId`, plus the review list and
 * the profile buttons. Member 1002 is used twice: as the page opens, and after the button for
 * shared accounts is pressed.
 */
import { tour } from './guide';

const friend = { yourId: 1002 };

tour([
  { route: 'YourQiv', params: friend },
  {
    route: 'YourQiv',
    name: 'reviews',
    params: { yourId: 1010 },
    step: ({ page }) => page.getByRole('tab', { name: '리뷰' }).click(),
  },
  { route: 'YourQiv', name: 'partner', params: { yourId: 1015 } },
  { route: 'YourQiv', name: 'fresh', params: { yourId: 1003 } },
  {
    route: 'YourQiv',
    name: 'accounts',
    params: friend,
    step: ({ page }) => page.getByRole('button', { name: 'SNS와 공유' }).click(),
  },
  { route: 'ReviewListPage' },
  { route: 'Showroom', name: 'profile buttons', params: { section: 'profileButtons' } },
]);
