/*
 * Puts MyProducts on a wide shelf of its own for viewing alone.
 */
import { Page, Shelf } from '@/components/Shelf';
import { MyProducts } from './MyProducts';

export const title = '매칭한 제품과 찜한 제품';

export const Content = () => (
  <Page>
    <Shelf name="MyProducts" isWide>
      <MyProducts />
    </Shelf>
  </Page>
);
