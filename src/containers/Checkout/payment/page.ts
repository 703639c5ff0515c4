/*
 * Builds the HTML page that asks the payment script for a reservation and posts the outcome to the
 * app. The sheet must first pass hasOrderSheet and then stringifyOrderSheet, whose result goes
 * into generatePGHtml as the request body. Both helpers throw when they can't go on, so a caller
 * has to catch.
 */
import { getOpenAccessToken } from '@/api/shop/auth';
import { settings } from '@/config/settings';
import { asScript } from '@/platform/pageFrame/scripts';
import type { Reservation } from '../sheet/model/types';
import type { ExtraData } from './returnAddress';

/** What the page below tells the app. */
export type PaymentPageMessage = { res?: boolean; data?: { extraData?: ExtraData; message?: string } };

/**
 * Never returns false: a missing sheet throws, so calling it is check enough and the result may be
 * ignored.
 */
export function hasOrderSheet(sheet: Reservation | undefined): sheet is Reservation {
  if (!sheet) throw new Error('주문서가 존재하지 않습니다. 확인해주세요.');
  return true;
}

/** As a literal that can't end the script that it stands in. */
export function stringifyOrderSheet(sheet: Reservation | undefined) {
  try {
    return asScript(sheet);
  } catch {
    throw new Error('json 파싱에 실패하였습니다.');
  }
}

type PageValues = { clientId: string; resultReturnKey: string; requestBody: string };

/**
 * requestBody goes into the script as it is, so it must already be a literal made by
 * stringifyOrderSheet, whereas the other values are turned into literals here. The access token is
 * read when the page is built and doesn't change in it later. If the payment script didn't load,
 * NCPPay is undefined and the catch posts a failure without a message, for which the app shows its
 * own words.
 */
export const generatePGHtml = ({ clientId, resultReturnKey, requestBody }: PageValues) => `<!doctype html>
<html lang="ko">
  <head>
    <script src="${settings.PAYMENT_SCRIPT_URL}/payments/ncp_pay.js"></script>
    <script src="${settings.PAYMENT_PLUGIN_URL}/plugin/payplus_web.jsp"></script>
  </head>
  <body>
    <script>
      function sendMessageToNative(msg) {
        if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(msg));
      }
      function successHandler(response) {
        sendMessageToNative({ res: true, data: response });
      }
      function failHandler(response) {
        alert("실패");
        sendMessageToNative({ res: false, data: response });
      }
      try {
        NCPPay.setConfiguration({
          clientId: ${asScript(clientId)},
          confirmUrl: ${asScript(resultReturnKey)},
          platform: "MOBILE_WEB",
          accessToken: ${asScript(getOpenAccessToken() ?? '')},
        });
        NCPPay.reservation(${requestBody}, successHandler, failHandler);
      } catch (error) {
        sendMessageToNative({ res: false, data: {} });
      }
    </script>
  </body>
</html>`;
