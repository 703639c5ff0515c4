/*
 * Draws the grey shapes that stand in for three kinds of list while they load, laid out on a width
 * of 360.
 */
import { ScaleRect, Skeleton } from '@/components/Loading';

// They stand below the real header, which leads back while a list loads.
const Cards = ({ top }: { top: number }) =>
  [0, 215, 430].flatMap((y) =>
    [15, 187].map((x) => <ScaleRect key={`${x}_${y}`} x={x} y={top + y} width={158} height={200} rx={10} />),
  );

const Pill = () => <ScaleRect x={15} y={10} width={80} height={36} rx={18} />;

/**
 * The cards start at 237, which is 15 below the bar that ends at 197 + 25 = 222.
 */
export const FeedLoader = () => (
  <Skeleton>
    <ScaleRect x={0} y={0} width={360} height={182} />
    <ScaleRect x={15} y={197} width={200} height={25} rx={2} />
    <Cards top={237} />
  </Skeleton>
);

/**
 * The pill ends at 10 + 36 = 46, and the cards follow 10 below.
 */
export const NewFeedLoader = () => (
  <Skeleton>
    <Pill />
    <Cards top={56} />
  </Skeleton>
);

export const GeneralFeedLoader = () => (
  <Skeleton>
    <Pill />
    <ScaleRect x={15} y={56} width={330} height={330} rx={10} />
    <ScaleRect x={15} y={406} width={330} height={330} rx={10} />
  </Skeleton>
);
