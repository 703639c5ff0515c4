import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { downloadJson } from '@/api/files';
import { graphqlApi } from '@/api/graphql';
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { usePopup, type PopupContent } from '@/components/Popup';
import { Below } from '@/components/Portal';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { toastRefusal } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { Cloudfront } from '@/store/urls/content';
import { oneButtonAlert } from '@/store/utils/alerts';
import { bottomSpace, layout } from '@/theme';

const couponResults = { issued: 0, soldOut: -1, failed: -2 } as const;

/** Where the person stands with the partner's coupon. */
export interface Coupon {
  isSoldOut: boolean;
  /** Empty while they have none. */
  alreadyReceivedCoupon: string;
  /** Their ID at the partner's service, as far as it is typed. */
  partnerId: string;
  setPartnerId: (text: string) => void;
  openSheet: () => void;
  submit: () => void;
  isSending: boolean;
}

export type PartnerProps<Settings> = { settings: Settings; coupon: Coupon };

/** All in which one partner's event differs from another's. */
export interface PartnerEvent<Settings extends { id: number }> {
  /** Its settings file on the content network, and where in it the settings stand. */
  file: string;
  read: (content: never) => Settings | undefined;
  /** Why the page can't be shown: then the coupon isn't even asked about. */
  obstacle?: (settings: Settings) => PopupContent | undefined;
  /** A failed load, or a status check that the server failed at, alerts and leaves. */
  leavesOnFailure?: boolean;
  /** The sheet opens by itself to say that the coupons are gone. */
  announcesSoldOut?: boolean;
  onIssued: (closeSheet: () => void) => void;
  Body: ComponentType<PartnerProps<Settings>>;
  Sheet: ComponentType<PartnerProps<Settings>>;
}

async function loadEvent<Settings extends { id: number }>({
  file,
  read,
  obstacle,
  leavesOnFailure,
}: PartnerEvent<Settings>) {
  const content = await downloadJson<never>(`${Cloudfront}${file}`);
  const settings = content === undefined ? undefined : read(content);
  if (!settings) throw new Error(`${file} is missing`);
  const notice = obstacle?.(settings);
  if (notice) return { notice };
  const status = await graphqlApi.checkEventCoupon(settings.id);
  if (!status || (leavesOnFailure && status.result === couponResults.failed))
    throw new Error('The coupon is unknown');
  return { settings, isSoldOut: status.result === couponResults.soldOut, code: status.coupon ?? '' };
}

/** After a missing answer: the coupon may be there. Nothing when nobody can tell. */
async function findCoupon(eventId: number) {
  const status = await graphqlApi.checkEventCoupon(eventId);
  if (status?.coupon) return { ...status, result: couponResults.issued };
  return status?.result === couponResults.soldOut
    ? status
    : status && { ...status, result: couponResults.failed };
}

/** A coupon event run with a partner: people leave their ID at the partner's service, and get a code for it. */
export function PartnerPage<Settings extends { id: number }>({ event }: { event: PartnerEvent<Settings> }) {
  const navigation = useNavigation();
  const screen = useScreen();
  const popup = usePopup();
  const sheet = useRef<SheetHandle>(null);
  const { data, hasFailed, retry } = useLoad(() => loadEvent(event));
  const [partnerId, setPartnerId] = useState('');
  const [issuedCode, setIssuedCode] = useState('');
  const [hasRunOut, setRunOut] = useState(false);
  const [isSheetOpen, setSheetOpen] = useState(false);

  function leave() {
    popup.hide();
    navigation.goBack();
  }
  const onLoaded = useEffectEvent(() => {
    if (hasFailed && event.leavesOnFailure) oneButtonAlert(t('alertError'), '', t('confirm'), leave);
    if (data?.notice) popup.show({ ...data.notice, onConfirm: leave });
    if (data?.isSoldOut && event.announcesSoldOut) sheet.current?.open();
  });
  useEffect(() => {
    if (data || hasFailed) onLoaded();
  }, [data, hasFailed]);

  const closeSheet = () => sheet.current?.close();
  const [isSending, apply] = useBusyCallback(async (eventId: number) => {
    if (partnerId.trim() === '') return;
    const answer = (await graphqlApi.applyEventCoupon(eventId, partnerId)) ?? (await findCoupon(eventId));
    if (answer?.coupon) setIssuedCode(answer.coupon);
    // The sheet says so, and asks for no ID any more.
    if (answer?.result === couponResults.soldOut) setRunOut(true);
    else if (answer?.result === couponResults.issued) screen.whenBack(() => event.onIssued(closeSheet));
    else toastRefusal(t(answer ? 'error/share' : 'error/unknown'));
  });

  if (!data?.settings)
    return <Page title={t('event')}>{!data && <Waiting error={hasFailed} onRetry={retry} />}</Page>;
  const { settings, code } = data;
  const coupon: Coupon = {
    isSoldOut: data.isSoldOut || hasRunOut,
    alreadyReceivedCoupon: code || issuedCode,
    partnerId,
    setPartnerId,
    openSheet: () => sheet.current?.open(),
    submit: () => void apply(settings.id),
    isSending,
  };
  return (
    <>
      <Below isCovered={isSheetOpen} style={layout.flex}>
        <Page title={t('event')}>
          <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
            <event.Body settings={settings} coupon={coupon} />
            <Blank size={bottomSpace} />
          </ScrollView>
        </Page>
      </Below>
      {/* Inside the screen: an agreement opens above it, and the sheet is still there afterwards. */}
      <CustomModalize
        ref={sheet}
        isUsingPortal={false}
        aria-label={t('event/partner/sheet')}
        onOpened={() => setSheetOpen(true)}
        onClosed={() => setSheetOpen(false)}
      >
        <event.Sheet settings={settings} coupon={coupon} />
      </CustomModalize>
    </>
  );
}
