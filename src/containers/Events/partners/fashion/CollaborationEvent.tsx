/*
 * Builds the fashion partner's event page out of a descriptor that tells the shared PartnerPage
 * which settings to load, what keeps a user out, and what to draw as body and sheet. The settings
 * carry a list of rows, and the type of a row picks the component that draws it. Rows and sheet
 * receive the same coupon object from PartnerPage, so what a row does with the coupon shows in the
 * sheet.
 */
import { StyleSheet } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { PopupProvider } from '@/components/Popup';
import { checkVersionForUpdate } from '@/shared/links';
import { t } from '@/store/texts';
import { font, layout, unit2x } from '@/theme';
import { PartnerPage, type Coupon, type PartnerEvent } from '../PartnerPage';
import { named, SoldOut, WideImage } from '../parts';
import { RecordUserIdModal } from './RecordUserIdModal';
import { CollaboratorCoupon, CollaboratorUserId, DynamicImage, EventProductList } from './rows';
import { checkExpirer, type FashionSettings, type Row } from './settings';

function EventRow({ row, coupon }: { row: Row; coupon: Coupon }) {
  switch (row.type) {
    case 'mainImage':
      return (
        <>
          <CachedImage source={named(row.headerImageUri)} style={styles.head} />
          <DynamicImage names={row.dynamicImageUris} />
        </>
      );
    case 'productList':
      return <EventProductList products={row} />;
    case 'usedId':
      return <CollaboratorUserId item={row} coupon={coupon} />;
    case 'couponZone':
      return <CollaboratorCoupon couponZoneItem={row} coupon={coupon} />;
    case 'image':
      return <WideImage name={row.imageUri} />;
    // Rows come from a JSON file that the type checker can't vouch for. An unknown type draws
    // nothing, and the other rows still show.
    default:
      return null;
  }
}

const fashionEvent: PartnerEvent<FashionSettings> = {
  file: '/settings/collaborationEvent.json',
  read: (settings: FashionSettings) => settings,
  obstacle({ expirerDate, expirerPopupTitle, version = '', versionPopup }) {
    // Expiry goes first: on an app that is also too old, a finished event shows the expiry popup
    // and doesn't ask for an update.
    if (checkExpirer(expirerDate)) return { title: expirerPopupTitle };
    if (!checkVersionForUpdate(version)) return undefined;
    return { title: versionPopup.mainTitle, titleStyle: font.baseB32, message: versionPopup.subTitle };
  },
  leavesOnFailure: true,
  onIssued: (closeSheet) => closeSheet(),
  Body: ({ settings, coupon }) =>
    settings.data.map((row) => <EventRow key={row.key} row={row} coupon={coupon} />),
  Sheet: (props) =>
    props.coupon.isSoldOut ? (
      <SoldOut title={t('event/partner/soldOut')} text={t('event/partner/soldOut/desc')} />
    ) : (
      <RecordUserIdModal {...props} />
    ),
};

/**
 * The provider has to wrap the page, because the rows inside it call usePopup for their notices.
 */
export default function CollaborationEvent() {
  return (
    <PopupProvider>
      <PartnerPage event={fashionEvent} />
    </PopupProvider>
  );
}

const styles = StyleSheet.create({
  head: { ...layout.overlapped, width: unit2x(360), height: unit2x(240) + 1 },
});
