/*
 * Draws the outline of the video page as placeholder shapes on a grid 360 wide: a circle and a
 * title line, the player's box, several blocks and five rows with a picture each.
 */
import { Fragment, type ComponentProps } from 'react';
import { ScaleCircle, ScaleRect, Skeleton } from '@/components/Loading';

/**
 * The shapes are fixed here, so callers may pass any prop of `Skeleton` but its children. The rows
 * repeat every 111: the one at 614 has its picture down to 694 and its line at 709, 16 above the
 * next row at 725.
 */
export const VideoLoader = (look: Omit<ComponentProps<typeof Skeleton>, 'children'>) => (
  <Skeleton {...look}>
    <ScaleCircle cx={33} cy={46} r={15} />
    <ScaleRect x={58} y={36} width={150} height={18} rx={5} />
    <ScaleRect x={0} y={68} width={360} height={202} />
    {[18, 103, 188, 273].map((x) => (
      <ScaleRect key={x} x={x} y={280} width={77} height={34} rx={5} />
    ))}
    <ScaleRect x={18} y={344} width={324} height={18} rx={5} />
    {[18, 68, 118].map((x) => (
      <ScaleRect key={x} x={x} y={372} width={40} height={24} rx={5} />
    ))}
    <ScaleRect x={18} y={426} width={324} height={120} rx={5} />
    <ScaleRect x={18} y={576} width={150} height={18} rx={5} />
    {[614, 725, 836, 947, 1058].map((y) => (
      <Fragment key={y}>
        <ScaleRect x={18} y={y} width={80} height={80} rx={5} />
        <ScaleRect x={110} y={y} width={110} height={18} rx={5} />
        <ScaleRect x={110} y={y + 26} width={110} height={18} rx={5} />
        <ScaleRect x={110} y={y + 52} width={60} height={18} rx={5} />
        <ScaleRect x={270} y={y + 22} width={72} height={36} rx={5} />
        <ScaleRect x={18} y={y + 95} width={324} height={1} />
      </Fragment>
    ))}
  </Skeleton>
);
