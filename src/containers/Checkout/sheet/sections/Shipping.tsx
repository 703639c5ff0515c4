/*
 * Brings together the orderer and the delivery address, and lets the address take over the
 * orderer's name and phone. Both records live with the caller, and a partial change is completed
 * here before it goes up. The one state of its own is isCopied, the tick that says receiver and
 * orderer agree, and the change handlers clear it when that may no longer hold.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/components/Layout';
import navigation from '@/store/navigation';
import { unit2x } from '@/theme';
import type { Orderer, SheetAddress, SwitchSpinner } from '../model/types';
import { OrderSheetAddressUI } from './Address';
import { OrderSheetOrdererUI } from './Orderer';
import { useVisit } from './useVisit';

interface ShippingProps {
  orderer: Orderer;
  address: SheetAddress;
  updateOrderer: (part: { orderer: Orderer }) => void;
  updateAddress: (part: { address: SheetAddress }) => void;
  onLoading: SwitchSpinner;
}

export function OrderSheetShippingUI({
  orderer,
  address,
  updateOrderer,
  updateAddress,
  onLoading,
}: ShippingProps) {
  const [isCopied, setCopied] = useState(false);
  const visit = useVisit();
  // The address book and the memo sheet answer later, with the handler of an earlier render.
  const latest = useRef(address);
  // Has no dependency list, so it runs after every render and the ref follows each new address.
  useEffect(() => {
    latest.current = address;
  });

  // Any change to the orderer clears the tick, even one to the email. The address keeps what was
  // copied before.
  function changeOrderer(part: Partial<Orderer>) {
    setCopied(false);
    updateOrderer({ orderer: { ...orderer, ...part } });
  }

  function changeAddress(part: Partial<SheetAddress>) {
    const next = { ...latest.current, ...part };
    // Only the two copied fields matter here: a new memo leaves the tick alone, another receiver
    // or number clears it.
    if (next.receiver !== latest.current.receiver || next.contactNumber !== latest.current.contactNumber)
      setCopied(false);
    updateAddress({ address: next });
  }

  // The order counts. Copying usually changes the receiver, which makes changeAddress set the tick
  // to false, so setCopied has to come last for true to win. Switching off leaves the copied
  // values in the address.
  function copyReceiver(isOn: boolean) {
    if (isOn) changeAddress({ receiver: orderer.ordererName, contactNumber: orderer.ordererContact ?? '' });
    setCopied(isOn);
  }

  // The handler travels as a screen parameter, so it can be called after this component has
  // rendered again; changeAddress therefore builds on the ref and not on the address prop.
  const moveToRecentAddress = () =>
    visit(() => navigation.push('RecentAddress', { updateAddress: changeAddress, isSelectable: true }));

  return (
    <View style={styles.blocks}>
      <OrderSheetOrdererUI orderer={orderer} onChangeOrderer={changeOrderer} onLoading={onLoading} />
      <Separator />
      <OrderSheetAddressUI
        address={address}
        isSelectedCopyOrderer={isCopied}
        onChangeAddress={changeAddress}
        onClickRecentAddress={moveToRecentAddress}
        onClickCopyOrderer={copyReceiver}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { rowGap: unit2x(24) },
});
