/*
 * Draws one liked product as a cell of a two-column grid that can be ticked. It maps the row's
 * coded fields to the names the product cell takes, and passes a tick back with the untouched row,
 * leaving the selection to the parent.
 */
import { StyleSheet } from 'react-native';
import type { LikedCosmeticRow } from '@/api/endpoints/likes';
import { GoodsTwoColumns } from '@/entities/cosmetic/GoodsTwoColumns';
import { CosmeticsParam } from '@/store/utils/navigation';
import { unit2x } from '@/theme';
import { Tickable } from '../lists/Tickable';

interface ZZimCosmeticsListItemProps {
  item: LikedCosmeticRow;
  /**
   * Places the cell, so it must count from 0 without gaps: even cells are in the left column and
   * get the margin.
   */
  index: number;
  editable?: boolean;
  isChecked?: boolean;
  onClickDeleteItem: (row: LikedCosmeticRow) => void;
  isNotMyQiv?: boolean;
  from?: string;
  place?: string;
  isVisibleVideoCount?: boolean;
  userId?: number;
}

export function ZZimCosmeticsListItem({
  item,
  index,
  editable,
  isChecked,
  onClickDeleteItem,
  ...cell
}: ZZimCosmeticsListItemProps) {
  // The row is spread last, so a field of the row that already has one of these names wins over
  // the mapped one.
  const goods = { shopId: item.C01, goodsNo: item.C02, goodsNm: item.C03, goodsBrand: item.C05, ...item };
  return (
    <Tickable
      editMode={editable}
      isChecked={isChecked}
      name={item.C03}
      onToggle={() => onClickDeleteItem(item)}
      style={index % 2 === 0 && styles.left}
    >
      <GoodsTwoColumns {...cell} {...CosmeticsParam(String(index)).fromRank} item={goods} isWhiteTheme />
    </Tickable>
  );
}

const styles = StyleSheet.create({ left: { marginLeft: unit2x(12) } });
