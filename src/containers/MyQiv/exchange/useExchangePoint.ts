import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { applyThousandSeparator } from '@/entities/product/formats';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { amountOf, exchangeProblem, onConvertFormattingInputValue } from './rules';

function onCheckExchangePointValidation(amount: number, holding: number) {
  const problem = exchangeProblem(amount, holding);
  if (problem) alertWithOK(t(problem));
  return !problem;
}

export function useExchangePoint() {
  const navigation = useNavigation();
  const { data: qivPoint = 0, reload } = useFreshRead(() => graphqlApi.shopUserPoints());
  const [exchangePoint, setExchangePoint] = useState('');
  const [allExchangePointCheck, setAllCheck] = useState(false);
  const [showLoadingSpinner, setLoading] = useState(false);
  /** As it was sent. */
  const [exchanged, setExchanged] = useState<string>();
  const [showCompletedPopup, setCompleted] = useState(false);

  function takeAll(isOn: boolean) {
    setAllCheck(isOn);
    setExchangePoint(isOn ? onConvertFormattingInputValue(qivPoint) : '');
  }

  const handleClickExchangePoint = useSingleRunCallback(async () => {
    const amount = amountOf(exchangePoint);
    if (!onCheckExchangePointValidation(amount, qivPoint)) return;

    Keyboard.dismiss();
    setLoading(true);
    const [code] = (await graphqlApi.shopExchangePoint(amount).catch(() => undefined)) ?? [];
    setLoading(false);
    if (code !== undefined && code >= 0) {
      setExchanged(exchangePoint);
      setCompleted(true);
      return;
    }
    // Without an answer the points may be gone all the same.
    if (code === undefined) reload();
    if (navigation.isFocused()) alertWithOK(t('alert/fail/exchange/qivPoint'));
    takeAll(false);
  });

  return {
    qivPoint,
    exchangePoint,
    exchanged,
    allExchangePointCheck,
    showLoadingSpinner,
    showCompletedPopup,
    handleChangePoint: (text: string) => setExchangePoint(applyThousandSeparator(text)),
    handleClickAllExchangePoints: () => takeAll(!allExchangePointCheck),
    handleClickExchangePoint,
    handleClickClosePopup: () => {
      if (!showCompletedPopup) return;
      setCompleted(false);
      navigation.goBack();
    },
  };
}
