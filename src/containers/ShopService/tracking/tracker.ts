import { settings } from '@/config/settings';

const TEMPLATE_NO = 5;

/** The tracking service's codes for the shop's carriers. It knows no others. */
const deliveryCode: Record<string, string | undefined> = {
  CJ: '04',
  POST: '01',
  HANJIN: '05',
  LOTTE: '08',
  LOGEN: '06',
  CJHBL: '42',
  UPS: '14',
  CHUNIL: '17',
  KDEXP: '23',
  HDEXP: '32',
  KYOUNGDONG: '23',
  DAESIN: '22',
  NH_LOGIS: '53',
  DHL: '13',
  FEDEX: '21',
  ACI: '48',
  CU: '46',
  KUNYOUNG: '18',
  HONAM: '45',
  HANIPS: '16',
  IPARCEL: '34',
  SLX: '44',
  USPS: '26',
  WONDERS: '75',
  DODOFLEX: '104',
  GSI: '41',
};

/** The shop's further carriers, by name. Their parcels are asked for without a code. */
export const disabledDeliveryCode = {
  GTX: 'gtx로지스',
  KGB: 'kgb택배',
  KGL: 'KG로지스',
  INTRAS: 'INTRAS',
  ILYANG: '일양택배',
  POST_EMS: '우체국 EMS',
  CVS: 'CVS편의점택배',
  GSM: 'GSM국제택배',
  WARPEX: 'WarpEx',
  TNT: 'TNT',
  WIZWA: 'WIZWA',
  PANTOS: '범한판토스',
  CJ_INTERNATIONAL: 'CJ대한통운(국제택배)',
  LOTTE_INTERNATIONAL: '롯데택배(국제택배)',
  REGISTPOST: '우편등기',
  DHLDE: 'DHL(독일)',
  EZUSA: 'EZUSA',
  SWGEXP: '성원글로벌',
  DAEWOON: '대운글로벌',
  ETC: '기타',
};

const getBody = (code: string, invoice: string) =>
  Object.entries({ t_key: settings.TRACKER_API_KEY, t_code: code, t_invoice: invoice })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/** The request for a parcel's page; none when nothing is known of the parcel. */
export function trackingPage(invoice: string, companyType: string) {
  const code = deliveryCode[companyType] ?? '';
  if (!invoice && !code) return undefined;
  return { uri: `${settings.TRACKER_URL}/tracking/${TEMPLATE_NO}`, form: getBody(code, invoice) };
}
