import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import {
  OrderSheetPointUIController,
  type CalculatedPoints,
  type PointResult,
} from '../controllers/OrderSheetPointUIController';
import type { Points } from '../model/types';
import { tellWrong } from './tellWrong';

/** After so many milliseconds without another sign the price follows. */
const PAUSE = 500;

export interface TypedPoint {
  /** What stands in the field, where the order doesn't use it yet. */
  typedPoint?: number;
  onTypePoint: (amount: number) => void;
  /** Has the order use what was typed. Gives what to say where it can't. */
  onTakeTypedPoint: () => string | undefined;
}

export interface PointField extends Pick<Points, 'maxPointLimit' | 'minPointLimit'>, TypedPoint {
  defaultOwnPoint: number;
  defaultEnteredPoint: number;
  /** Before shopping money. */
  orderSheetPrice: number;
  onApplyPoint: (points: Pick<Points, 'appliedExternalPoint'>) => void;
}

/** The field shows what was typed, and else what the order uses. */
export function useEnteredPoint({
  defaultOwnPoint,
  defaultEnteredPoint,
  maxPointLimit,
  minPointLimit,
  orderSheetPrice,
  typedPoint,
  onTypePoint,
  onTakeTypedPoint,
  onApplyPoint,
}: PointField) {
  const rules = new OrderSheetPointUIController(defaultOwnPoint, maxPointLimit, minPointLimit);
  const isFocused = useIsFocused();
  const [wrongPoint, setWrongPoint] = useState<number>();

  const follow = useEffectEvent(() => void onTakeTypedPoint());
  useEffect(() => {
    if (typedPoint === undefined || !isFocused) return undefined;
    const timer = setTimeout(() => follow(), PAUSE);
    return () => clearTimeout(timer);
  }, [typedPoint, isFocused]);

  const apply = ({ enteredPoint }: CalculatedPoints) => onApplyPoint({ appliedExternalPoint: enteredPoint });

  function take(answer: PointResult<CalculatedPoints>, accept: typeof apply) {
    if (answer.isValid) {
      accept(answer.result);
      return;
    }
    tellWrong(answer.message);
    apply(rules.resetPoint());
  }

  const isRefused = typedPoint !== undefined && typedPoint === wrongPoint;
  const { enteredPoint, ownPoint } = rules.getCalculatedPoints(typedPoint ?? defaultEnteredPoint);
  return {
    enteredPoint,
    /** The order uses none of what was refused. */
    ownPoint: isRefused ? defaultOwnPoint - defaultEnteredPoint : ownPoint,
    isRefused,
    type: (text: string) => {
      setWrongPoint(undefined);
      take(rules.calculatePoint(text), (points) => onTypePoint(points.enteredPoint));
    },
    endEditing: () => {
      // It can come when the payment page is there already.
      const message = isFocused ? onTakeTypedPoint() : undefined;
      if (message === undefined) return;
      setWrongPoint(typedPoint);
      tellWrong(message);
    },
    withdraw: useDebouncedPress(() => apply(rules.resetPoint())),
    spendAll: useDebouncedPress(() => take(rules.spendMaxPoint(orderSheetPrice), apply)),
  };
}
