import { createContext, use } from 'react';
import type { ViewStyle } from 'react-native';
import { unit2x } from '@/theme';
import { Cell, RecyclingList, type CellProps, type RecyclingListProps } from '../RecyclingList';

type Margins = { marginLeft?: number; marginRight?: number };
type Columns = readonly [left: Margins, right: Margins];

interface MasonryListProps<Row> extends Omit<
  RecyclingListProps<Row>,
  'masonry' | 'numColumns' | 'CellRendererComponent'
> {
  /** The room beside each column. The columns share what is left of the width. */
  columnStyles?: Columns;
}

const usual: Columns = [{ marginLeft: unit2x(15) }, { marginLeft: unit2x(14), marginRight: unit2x(15) }];
const ColumnsContext = createContext(usual);

/** The list gives each column half of its width, so the margins are shared out between the halves. */
function ColumnCell({ style, ...props }: Omit<CellProps, 'style'> & { style: ViewStyle }) {
  const columns = use(ColumnsContext);
  const [{ marginLeft = 0 }, { marginRight = 0 }] = columns;
  const half = columns.reduce((sum, one) => sum + (one.marginLeft ?? 0) + (one.marginRight ?? 0), 0) / 2;
  const paddingLeft = style.left ? half - marginRight : marginLeft;
  return <Cell {...props} style={[style, { paddingLeft, paddingRight: half - paddingLeft }]} />;
}

/** Cards of any height in two columns: each goes below the shorter one. */
export const MasonryList = <Row,>({ columnStyles = usual, ...list }: MasonryListProps<Row>) => (
  <ColumnsContext value={columnStyles}>
    <RecyclingList {...list} masonry numColumns={2} CellRendererComponent={ColumnCell} />
  </ColumnsContext>
);
