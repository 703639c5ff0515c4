import { useState } from 'react';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { alertWithOK } from '@/store/utils/alerts';
import {
  OrderSheetPointUIController,
  type CalculatedPoints,
  type PointResult,
} from '../controllers/OrderSheetPointUIController';
import type { Points } from '../model/types';

export interface PointField extends Pick<Points, 'maxPointLimit' | 'minPointLimit'> {
  defaultOwnPoint: number;
  defaultEnteredPoint: number;
  /** Before shopping money. */
  orderSheetPrice: number;
  onApplyPoint: (points: Pick<Points, 'appliedExternalPoint'>) => void;
}

/** What stands in the field; the order sheet hears of it when the editing ends. */
export function useEnteredPoint({
  defaultOwnPoint,
  defaultEnteredPoint,
  maxPointLimit,
  minPointLimit,
  orderSheetPrice,
  onApplyPoint,
}: PointField) {
  const rules = new OrderSheetPointUIController(defaultOwnPoint, maxPointLimit, minPointLimit);
  const [entered, setEntered] = useState(defaultEnteredPoint);
  const [isRefused, setRefused] = useState(false);
  const [followed, setFollowed] = useState(entered);
  if (followed !== defaultEnteredPoint) {
    setFollowed(defaultEnteredPoint);
    setEntered(defaultEnteredPoint);
  }

  function show({ enteredPoint }: CalculatedPoints) {
    setEntered(enteredPoint);
    setRefused(false);
  }

  function apply(points: CalculatedPoints) {
    show(points);
    onApplyPoint({ appliedExternalPoint: points.enteredPoint });
  }

  function take(answer: PointResult<CalculatedPoints>, accept: typeof apply) {
    if (answer.isValid) {
      accept(answer.result);
      return;
    }
    alertWithOK(answer.message);
    apply(rules.resetPoint());
  }

  const { enteredPoint, ownPoint } = rules.getCalculatedPoints(entered);
  return {
    enteredPoint,
    /** The order uses none of what was refused. */
    ownPoint: isRefused ? defaultOwnPoint - defaultEnteredPoint : ownPoint,
    isRefused,
    clear: () => setEntered(0),
    type: (text: string) => take(rules.calculatePoint(text), show),
    endEditing: () => {
      if (entered === 0) {
        if (defaultEnteredPoint !== 0) apply(rules.resetPoint());
        return;
      }
      const answer = rules.applyPoint(entered);
      setRefused(!answer.isValid);
      if (answer.isValid) apply(answer.result);
      else alertWithOK(answer.message);
    },
    withdraw: useDebouncedPress(() => apply(rules.resetPoint())),
    spendAll: useDebouncedPress(() => take(rules.spendMaxPoint(orderSheetPrice), apply)),
  };
}
