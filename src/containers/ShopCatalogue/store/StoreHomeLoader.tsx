/*
 * Draws the grey outline of the shop's home while it loads: tabs, a wide banner, six round entries
 * and a row of cards.
 */
import { Fragment, type ComponentProps } from 'react';
import { ScaleCircle, ScaleRect, Skeleton } from '@/components/Loading';

/**
 * The places are laid out for a width of 360. The outer cards, at -274 and 302, are cut off by the
 * edges on purpose, like a carousel. Props in look override the colours.
 */
export const StoreHomeLoader = (look: Omit<ComponentProps<typeof Skeleton>, 'children'>) => (
  <Skeleton backgroundColor="#dbdbdb" foregroundColor="#f3f3f3" {...look}>
    {[18, 103, 188, 273].map((x) => (
      <ScaleRect key={x} x={x} y={15} width={70} height={20} rx={5} />
    ))}
    <ScaleRect x={0} y={50} width={360} height={174} />
    {[0, 1, 2, 3, 4, 5].map((place) => (
      <Fragment key={place}>
        <ScaleCircle cx={40 + 62 * place} cy={270} r={28} />
        <ScaleRect x={20 + 62.5 * place} y={308} width={40} height={15} rx={5} />
      </Fragment>
    ))}
    <ScaleRect x={16} y={355} width={223} height={30} rx={5} />
    <ScaleRect x={280} y={365} width={70} height={18} rx={5} />
    {[-274, 14, 302].map((x) => (
      <ScaleRect key={x} x={x} y={395} width={280} height={300} rx={10} />
    ))}
  </Skeleton>
);
