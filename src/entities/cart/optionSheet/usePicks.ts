/*
 * Keeps the state of the option sheet: the finished picks, the options chosen so far on the way to
 * the next pick, and which level is unfolded. Choosing an option with children goes one level
 * deeper; choosing one without children turns the path into a pick and starts over with all levels
 * folded. `begin` has to run whenever the sheet is opened, since a new model alone doesn't reset
 * anything.
 */
import { useState } from 'react';
import type { ProductOptionNode, ProductOptionSheet } from '../../product/options';
import {
  addBuyCount,
  addBuyProduct,
  createBuyProduct,
  createNoneOptionBuyProduct,
  type BuyProduct,
} from './picks';

export type OptionSheetModel = Partial<ProductOptionSheet>;

/**
 * Length of the longest branch. The check for an empty list also ends the recursion and keeps
 * `Math.max` from running without arguments, which would give -Infinity.
 */
const depthOf = (nodes: readonly ProductOptionNode[]): number =>
  nodes.length ? 1 + Math.max(...nodes.map(({ children }) => depthOf(children))) : 0;

/** The picks, and the way through the option levels to the next one. */
export function usePicks({ product, optionLabels = [], options = [], isOptionNone }: OptionSheetModel) {
  const [picks, setPicks] = useState<readonly BuyProduct[]>([]);
  const [path, setPath] = useState<ProductOptionNode[]>([]);
  // Undefined when all levels are folded.
  const [openLevel, setOpenLevel] = useState<number>();

  function choose(level: number, node: ProductOptionNode) {
    // Choosing again on an upper level cuts off what was chosen below it: with a path of two, a
    // new choice on level 0 leaves just that one.
    const chosen = [...path.slice(0, level), node];
    const isLeaf = node.children.length === 0;
    setPath(isLeaf ? [] : chosen);
    setOpenLevel(isLeaf ? undefined : level + 1);
    if (isLeaf && product)
      setPicks((all) => addBuyProduct(all, createBuyProduct(product, optionLabels, chosen)));
  }

  // Without options there are no levels to draw. With a single level, all labels are joined into
  // its title.
  const depth = isOptionNone ? 0 : depthOf(options);
  return {
    picks,
    levels: Array.from({ length: depth }, (_, level) => ({
      label: (depth === 1 ? optionLabels.join(' / ') : optionLabels[level]) ?? '',
      selectedOptionName: path[level]?.name,
      opened: openLevel === level,
      options: level ? path[level - 1]?.children : options,
      // A level opens only after the one above it is chosen.
      onClickOpen: () => setOpenLevel(openLevel === level ? undefined : Math.min(level, path.length)),
      onSelectOption: (node: ProductOptionNode) => choose(level, node),
    })),
    /** Prices and stock may have changed since the sheet was last open. */
    begin: () => {
      const only = product && isOptionNone ? createNoneOptionBuyProduct(product, options) : null;
      setPicks(only ? [only] : []);
      setPath([]);
      // The first level starts unfolded, so people can choose right away.
      setOpenLevel(0);
    },
    changeCount: (optionId: number, change: 1 | -1) => setPicks((all) => addBuyCount(all, optionId, change)),
    remove: (optionId: number) => setPicks((all) => all.filter(({ option }) => option.id !== optionId)),
  };
}
