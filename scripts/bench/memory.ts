import { heap, openSignedIn, type Bench } from './page';
import { megabytes, type Row } from './table';

/** Memory that screens keep after they were left. */
export async function memoryAfterScreens(bench: Bench): Promise<Row[]> {
  const opened = await openSignedIn(bench);
  const visit = (count: number) =>
    opened.page.evaluate(async (times) => {
      const shows = async (route: string) => {
        while (window.device.screen() !== route) await new Promise(requestAnimationFrame);
        await new Promise((resolve) => setTimeout(resolve, 100));
      };
      for (let goodsNo = 1; goodsNo <= times; goodsNo += 1) {
        window.device.open('CosmeticsDetail', { shopId: 1, goodsNo });
        await shows('CosmeticsDetail');
        window.device.back();
        await shows('Matching');
      }
    }, count);
  // The first visits load code and fill caches that stay.
  await visit(5);
  const before = await heap(opened);
  await visit(30);
  const after = await heap(opened);
  await opened.close();
  return [
    {
      what: 'memory after thirty screens',
      app: `${megabytes(before)} → ${megabytes(after)}`,
      note: `${((after / before - 1) * 100).toFixed(0)} % more (aim: 10 at most)`,
    },
  ];
}
