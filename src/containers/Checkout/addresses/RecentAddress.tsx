/*
 * Lists the saved delivery addresses and lets the user add, change, delete or, if the opener asked
 * for it, choose one. The list is read under `addressesKey`, the same cache entry that the service
 * edits after a deletion, so the two must keep sharing that key. A chosen address goes back to the
 * opener through a callback in the route's params.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { MAX_ADDRESSES } from '@/api/shop';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { LoadingWindow } from '@/components/Loading';
import { NothingHere, Page, Waiting } from '@/components/Page';
import { BrokenOff } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { alertWithOK, selectionAlert } from '@/store/utils/alerts';
import { unit2x } from '@/theme';
import { AddressCard } from './AddressCard';
import { addressesKey, deleteDeliveryAddress, loadDeliveryAddresses } from './service';

const EmptyRecentAddress = () => <NothingHere title={t('empty/address/title')} />;

export default function RecentAddress({ route: { params } }: ScreenProps<'RecentAddress'>) {
  const screen = useNavigation();
  // Addresses and a failure can be there together: the old list then stays, with a notice below
  // it. Only without any list does the waiting view take over.
  const { data: addresses, hasFailed, reload } = useFreshRead(loadDeliveryAddresses, true, addressesKey);
  const count = addresses?.length ?? 0;

  const add = useDebouncedPress(() => {
    // Checked against the list as last read, before the form opens.
    if (count >= MAX_ADDRESSES)
      alertWithOK(t('alert/limit/address/title'), t('alert/limit/address/subTitle'));
    else navigation.push('RegistrationAddress');
  });

  const [isBusy, remove] = useBusyCallback(deleteDeliveryAddress);

  // The last address can't be deleted: at a count of 1 there is only an alert, from 2 on a
  // question comes first.
  function askToRemove(addressId: number) {
    if (count === 1) alertWithOK(t('delete/lastAddress'));
    else selectionAlert(t('delete/address'), '', t('cancel'), t('confirmed'), () => void remove(addressId));
  }

  return (
    <Page title={t('recentAddress/heading')}>
      {addresses ? (
        <>
          <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
            {count === 0 && <EmptyRecentAddress />}
            {addresses.map(({ addressId, ...address }, place) => (
              <AddressCard
                key={addressId ?? -place}
                deliveryAddress={address}
                selectable={params?.isSelectable}
                {...(addressId && {
                  // Without a usable `addressId` the spread adds nothing, and the card leaves out
                  // both buttons.
                  onClickUpdate: () => navigation.push('RegistrationAddress', { addressId }),
                  onClickDelete: () => askToRemove(addressId),
                })}
                onClickSelect={() => {
                  // The number was split off in the loop above, so it is put back here. The opener
                  // gets the address before this screen goes away.
                  params?.updateAddress?.({ ...address, addressId });
                  screen.goBack();
                }}
              />
            ))}
            {hasFailed && <BrokenOff isOld onRetry={reload} />}
          </ScrollView>
          <ButtonBar>
            <BarButton label={t('recentAddress/addButton')} onPress={add} />
          </ButtonBar>
        </>
      ) : (
        <Waiting error={hasFailed} onRetry={reload} />
      )}
      {isBusy && <LoadingWindow />}
    </Page>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, padding: unit2x(16), rowGap: unit2x(12) } });
