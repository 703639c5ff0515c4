import { useState } from 'react';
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

function onCheckExchangePointValidation(amount: number, holding: number) {
  const problem = exchangeProblem(amount, holding);
  if (problem) alertWithOK(t(problem));
  return !problem;
}

export function useExchangePoint() {
  const screen = useScreen();
  const { data: known, hasFailed, reload } = useFreshRead(() => graphqlApi.shopUserPoints());
  const qivPoint = known ?? 0;
  const [exchangePoint, setExchangePoint] = useState('');
  const [allExchangePointCheck, setAllCheck] = useState(false);
  /** As it was sent. */
  const [exchanged, setExchanged] = useState<string>();
  const [showCompletedPopup, setCompleted] = useState(false);

  function takeAll(isOn: boolean) {
    setAllCheck(isOn);
    setExchangePoint(isOn ? onConvertFormattingInputValue(qivPoint) : '');
  }

  const [isExchanging, handleClickExchangePoint] = useBusyCallback(async () => {
    const amount = amountOf(exchangePoint);
    if (!onCheckExchangePointValidation(amount, qivPoint)) return;

    Keyboard.dismiss();
    const [code] = (await graphqlApi.shopExchangePoint(amount, qivPoint).catch(() => undefined)) ?? [];
    // Without an answer the points may be gone all the same; a refusal may mean that another phone has spent them.
    reload();
    if (code === undefined || code < 0) {
      tellRefusal(screen, t('alert/fail/exchange/qivPoint'));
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
      if (!showCompletedPopup) return;
      setCompleted(false);
      screen.goBack();
    },
  };
}
