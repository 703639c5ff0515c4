/*
 * Draws placeholders in the rough shape of the lists while their first page loads: three columns
 * of cards, or rows of a picture with lines of text.
 */
import { Fragment } from 'react';
import { Blank } from '@/components/Layout';
import { ScaleRect, Skeleton } from '@/components/Loading';
import { color, unit2x } from '@/theme';

/**
 * Left edges of cards 100 wide with 15 between them: 15 + 100 + 15 = 130, and 130 + 115 = 245.
 */
const COLUMNS = [15, 130, 245];

/**
 * A card takes height + 42: with a height of 130, one from 0 ends at 172, clear of the next top at
 * 215.
 */
const Cards = ({ gap, tops, height }: { gap: number; tops: number[]; height: number }) => (
  <>
    <Blank size={unit2x(gap)} />
    <Skeleton backgroundColor="#eeeeee" foregroundColor={color.gray_50}>
      {tops.flatMap((y) =>
        COLUMNS.map((x) => (
          <Fragment key={`${x}_${y}`}>
            <ScaleRect x={x} y={y} width={100} height={height} rx={2} />
            <ScaleRect x={x} y={y + height + 8} width={100} height={16} rx={2} />
            <ScaleRect x={x} y={y + height + 26} width={80} height={16} rx={2} />
          </Fragment>
        )),
      )}
    </Skeleton>
  </>
);

export const ZZimProductsLoader = () => <Cards gap={145} tops={[0, 215, 438]} height={100} />;
export const RecentCosmeticsLoader = () => <Cards gap={30} tops={[0, 215, 430]} height={130} />;

/**
 * Rows stand 101 apart, from 10 to 515; the four lines need 3 * 22 + 18 = 84, within the picture's
 * 86.
 */
export const ZZimVideoLoader = () => (
  <>
    <Blank size={unit2x(19)} />
    <Skeleton>
      {Array.from({ length: 6 }, (_, row) => 10 + 101 * row).map((y) => (
        <Fragment key={y}>
          <ScaleRect x={12} y={y} width={156} height={86} rx={5} />
          {[170, 130, 80, 80].map((width, line) => (
            <ScaleRect key={line} x={178} y={y + 22 * line} width={width} height={18} rx={5} />
          ))}
        </Fragment>
      ))}
    </Skeleton>
  </>
);
