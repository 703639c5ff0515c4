import { ScaleCircle, ScaleRect, Skeleton } from '@/components/Loading';

/** In place of a profile that is loading. */
export const MyQivLoader = () => (
  <Skeleton>
    <ScaleCircle cx={66} cy={70} r={35} />
    <ScaleRect x={15} y={10} width={330} height={190} rx={12} />
    <ScaleRect x={15} y={220} width={330} height={60} rx={5} />
    <ScaleRect x={15} y={300} width={330} height={80} rx={5} />
    <ScaleRect x={0} y={400} width={360} height={12} />
    <ScaleRect x={0} y={430} width={360} height={200} />
  </Skeleton>
);
