/*
 * A form for a new delivery address or, when the route carries an `addressId`, for changing a
 * stored one. The outer component loads the stored address and picks the function that saves. The
 * inner one keeps only what was typed, lays it over the defaults at each render, and validates and
 * saves the result. After a successful save the screen finishes, shows a toast and goes back.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { needed } from '@/api/graphql';
import { BasicInputWithLabel, PrimaryColorLargeButton } from '@/components/Form';
import { LoadingWindow } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { AddressFields } from '@/entities/order/AddressFields';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { showShortToast } from '@/shared/toasts';
import { PHONE_MAX_LENGTH } from '@/store/constants/app';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLoad } from '@/store/hooks/useLoad';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { hasChanges } from '@/store/utils/changes';
import { forceEnterNumber, withoutCountryCode } from '@/store/utils/text';
import { getBottomSpaceForIPhoneX, layout, unit2x } from '@/theme';
import { labelled } from '../fields';
import { generateDeliveryAddress, validateDeliveryAddress, type DeliveryAddress } from './address';
import {
  createAddressDraft,
  createDeliveryAddress,
  getDeliveryAddress,
  updateDeliveryAddress,
} from './service';

export default function RegistrationAddress({ route }: ScreenProps<'RegistrationAddress'>) {
  const addressId = route.params?.addressId;
  const isEdit = addressId !== undefined;
  // Passed as an initializer, so one draft lasts as long as the screen. A second try after a
  // failed save then works with the same record, and can find an address that the first try had
  // stored after all.
  const [draft] = useState(createAddressDraft);
  const { data, hasFailed, retry } = useLoad(() => needed(getDeliveryAddress(addressId)), isEdit);
  // An edit waits for the stored address before the form appears. Blank defaults would have no
  // `addressId`, and `updateDeliveryAddress` answers false without one.
  return (
    <Page title={t(isEdit ? 'submitAddress/heading/edit' : 'submitAddress/heading')} showHeaderBottom={false}>
      {isEdit && !data ? (
        <Waiting error={hasFailed} onRetry={retry} />
      ) : (
        <RegistrationAddressScreen
          defaultAddress={data}
          onSaveAddress={isEdit ? updateDeliveryAddress : (address) => createDeliveryAddress(address, draft)}
        />
      )}
    </Page>
  );
}

interface AddressFormProps {
  defaultAddress?: DeliveryAddress;
  onSaveAddress: (address: DeliveryAddress) => Promise<boolean>;
}

function RegistrationAddressScreen({
  defaultAddress = generateDeliveryAddress(),
  onSaveAddress,
}: AddressFormProps) {
  const screen = useScreen();
  // Holds the changed fields only; the merge lets them win over the defaults.
  const [typed, setTyped] = useState<Partial<DeliveryAddress>>({});
  const address = { ...defaultAddress, ...typed };
  // Builds on the previous state, so two updates in one batch both survive: `receiver` followed by
  // `zipCode` leaves both set.
  const updateAddress = (part: typeof typed) => setTyped((old) => ({ ...old, ...part }));
  const { isValid, message } = validateDeliveryAddress(address);

  const [isBusy, save] = useBusyCallback(async () => {
    // Stops an incomplete address even if a press gets past the button, and tells the first thing
    // that is wrong.
    if (!isValid) {
      alertWithOK(message);
      return;
    }
    // False means that it wasn't saved: the form stays open with the typed text for another try.
    if (!(await onSaveAddress(address))) return;
    // The typed values still differ from the defaults at this point, so the leave guard still sees
    // changes. That is why the screen is finished first and left afterwards.
    await screen.finish();
    showShortToast(t('toast/save/address'));
    screen.goBack();
  });
  useLeaveGuard(hasChanges(address, defaultAddress), { isSending: isBusy });

  return (
    <AboveKeyboard style={layout.flex}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <BasicInputWithLabel
          {...labelled('submitAddress/addressName')}
          value={address.addressName}
          onChange={(addressName) => updateAddress({ addressName })}
        />
        <BasicInputWithLabel
          {...labelled('payment/address/receiver')}
          value={address.receiver}
          onChange={(receiver) => updateAddress({ receiver })}
        />
        <BasicInputWithLabel
          {...labelled('payment/address/contactNumber')}
          keyboardType="numeric"
          value={address.contactNumber}
          onChange={(text) => {
            // The country code goes before the length is measured, so it doesn't count towards the
            // limit. Text that is still too long is ignored as a whole, not cut, and the field
            // keeps its old value.
            const number = withoutCountryCode(text);
            if (number.length <= PHONE_MAX_LENGTH) updateAddress({ contactNumber: forceEnterNumber(number) });
          }}
        />
        <AddressFields
          {...address}
          onSelectAddress={updateAddress}
          onChangeDetail={(detailAddress) => updateAddress({ detailAddress })}
        />
      </ScrollView>
      <View style={styles.foot}>
        <PrimaryColorLargeButton
          text={t('save/address')}
          disabledButton={!isValid}
          onPress={() => void save()}
        />
      </View>
      {isBusy && <LoadingWindow />}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  form: { padding: unit2x(16), rowGap: unit2x(24) },
  foot: { paddingTop: unit2x(12), paddingBottom: getBottomSpaceForIPhoneX(unit2x(15)) },
});
