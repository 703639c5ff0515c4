/*
 * Holds the state of a points exchange and sends it. The balance is read first, the typed text is
 * checked against it, and only then is the amount sent along with the balance it was based on. The
 * answer has three outcomes: done, refused, or undefined when nobody can tell. Each of them is
 * followed by a new read of the balance.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { applyThousandSeparator } from '@/entities/product/formats';
import { tellDone, tellRefusal } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { amountOf, exchangeProblem, onConvertFormattingInputValue } from './rules';

/**
 * Alerts about the first broken rule and tells whether the amount may be sent. An empty field
 * counts as 0, so with points in hand it is refused as less than one unit.
 */
function onCheckExchangePointValidation(amount: number, holding: number) {
  const problem = exchangeProblem(amount, holding);
  if (problem) alertWithOK(t(problem));
  return !problem;
}

export function useExchangePoint() {
  const screen = useScreen();
  const { data: known, hasFailed, reload } = useFreshRead(() => graphqlApi.shopUserPoints());
  // The 0 is only a filler for an unknown balance; isKnown tells the two apart.
  const qivPoint = known ?? 0;
  const [exchangePoint, setExchangePoint] = useState('');
  const [allExchangePointCheck, setAllCheck] = useState(false);
  /** As it was sent. */
  const [exchanged, setExchanged] = useState<string>();
  const [showCompletedPopup, setCompleted] = useState(false);

  // Checking fills in the balance rounded down to whole units, unchecking empties the field. A
  // failed exchange uses the second way to reset the form.
  function takeAll(isOn: boolean) {
    setAllCheck(isOn);
    setExchangePoint(isOn ? onConvertFormattingInputValue(qivPoint) : '');
  }

  /** The points of an exchange without an answer may be gone: what is left tells, before any more of them are sent. */
  const isUnsure = useRef(false);

  const [isExchanging, handleClickExchangePoint] = useBusyCallback(async () => {
    const amount = amountOf(exchangePoint);
    if (!onCheckExchangePointValidation(amount, qivPoint)) return;

    Keyboard.dismiss();
    // After an unanswered exchange the balance is read again and has to match the one on screen.
    // With 5,000 shown and 4,000 read, nothing is sent, isDone stays undefined and the doubt
    // remains until the reloaded balance matches.
    const isKnown = !isUnsure.current || (await graphqlApi.shopUserPoints()) === qivPoint;
    const isDone = isKnown ? await graphqlApi.shopExchangePoint(amount, qivPoint) : undefined;
    // Only undefined leaves a doubt; a plain refusal is an answer and clears it.
    isUnsure.current = isDone === undefined;
    // A refusal may mean that another phone has spent them.
    reload();
    if (!isDone) {
      tellRefusal(screen, t(`alert/${isUnsure.current ? 'unknown' : 'fail'}/exchange/qivPoint`));
      takeAll(false);
      return;
    }
    await tellDone(screen.finish(), t('exchange/done'), () => {
      setExchanged(exchangePoint);
      setCompleted(true);
    });
  });

  return {
    isKnown: known !== undefined,
    hasFailed,
    reload,
    qivPoint,
    exchangePoint,
    exchanged,
    allExchangePointCheck,
    isExchanging,
    showCompletedPopup,
    handleChangePoint: (text: string) => setExchangePoint(applyThousandSeparator(text)),
    handleClickAllExchangePoints: () => takeAll(!allExchangePointCheck),
    handleClickExchangePoint,
    handleClickClosePopup: () => {
      // A second close while the popup is already going must not go back another screen.
      if (!showCompletedPopup) return;
      setCompleted(false);
      screen.goBack();
    },
  };
}
