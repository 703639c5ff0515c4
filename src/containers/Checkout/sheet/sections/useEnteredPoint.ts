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
  const [followed, setFollowed] = useState(entered);
  if (followed !== defaultEnteredPoint) {
    setFollowed(defaultEnteredPoint);
    setEntered(defaultEnteredPoint);
  }

  const show = ({ enteredPoint }: CalculatedPoints) => setEntered(enteredPoint);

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

  return {
    ...rules.getCalculatedPoints(entered),
    clear: () => setEntered(0),
    type: (text: string) => take(rules.calculatePoint(text), show),
    endEditing: () => {
      if (entered === 0) return;
      const answer = rules.applyPoint(entered);
      if (answer.isValid) apply(answer.result);
      else alertWithOK(answer.message);
    },
    withdraw: useDebouncedPress(() => apply(rules.resetPoint())),
    spendAll: useDebouncedPress(() => take(rules.spendMaxPoint(orderSheetPrice), apply)),
  };
}
