/*
 * Lists tour rows for the MyQiv page, shopping, points and money, with fresh member variants for
 * three of the routes.
 */
import { tour } from './guide';
import type { Hands } from './guide/row';

const shopping = ({ page }: Hands) => page.getByRole('tab', { name: '마이 쇼핑' }).click();

tour([
  { route: 'MyQiv' },
  { route: 'MyQiv', name: 'fresh', as: 'fresh member' },
  {
    route: 'MyQiv',
    name: 'shopping',
    // A click returns before the tab's content has to be there, so the step also waits for the
    // line about expiring benefits.
    step: async (hands) => {
      await shopping(hands);
      await hands.page.getByText('곧 사라지는 혜택이 있어요').waitFor();
    },
  },
  { route: 'MyShopping' },
  { route: 'MyQivPoint' },
  { route: 'MyQivPoint', name: 'empty', as: 'fresh member' },
  { route: 'ExchangePoint', step: ({ page }) => page.getByRole('checkbox').click() },
  { route: 'ShoppingMoney' },
  { route: 'ShoppingMoney', name: 'empty', as: 'fresh member' },
]);
