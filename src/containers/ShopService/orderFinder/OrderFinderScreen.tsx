/*
 * Lets the user pick an order, or one product line in it, and hands the choice to the screen that
 * opened this one. Orders are read page by page; the selection lives here, starts from the route's
 * params and changes through select with each press. Nothing is reported until the button at the
 * bottom is pressed, so closing by the header drops the changes.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { HeaderIcon, NavigationTitleCenterWithButtons } from '@/components/Header';
import { Band } from '@/components/Layout';
import { NothingHere } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Notice } from '../parts';
import { useShopPages } from '../useShopPages';
import { Item } from './Item';
import { getOrderGroups, select, type OrderSelection } from './model';

export default function OrderFinderScreen({ route: { params } }: ScreenProps<'OrderFinder'>) {
  const navigation = useNavigation();
  // The callback is split off so that what remains is just the selection handed in; without params
  // it is empty.
  const { onFindOrder, ...given } = params ?? {};
  const [selection, setSelection] = useState<OrderSelection>(given);
  const list = useShopPages({
    pageSize: 15,
    read: getOrderGroups,
    keyOf: ({ orderId }) => orderId,
  });
  // Both ways out share one debounced press, so a quick second tap does not go back twice. The
  // header icon passes nothing and skips the callback. The button passes the selection, and even
  // an empty {} counts as found, so the opener also learns that a choice was taken back.
  const close = useDebouncedPress((found?: OrderSelection) => {
    if (found) onFindOrder?.(found);
    navigation.goBack();
  });

  // A press changes no row's data, so the list gets the selection as extraData to know that its
  // rows must be drawn again. With product 7 of order A chosen, pressing that line again leaves A
  // alone chosen, and pressing A then leaves nothing.
  return (
    <View style={layout.safeArea}>
      <NavigationTitleCenterWithButtons
        navigation={navigation}
        title={t('orderFinder/title')}
        hideBackButton
        showHeaderBottom={false}
        buttons={[
          <HeaderIcon key="close" source={images.ic_24_close} label={t('close')} onPress={() => close()} />,
        ]}
      />
      <View style={styles.order}>
        <Notice isPink text={t('orderFinder/noti')} />
      </View>
      <View style={layout.flex}>
        <RecyclingList
          pages={list}
          data={list.data}
          extraData={selection}
          keyExtractor={list.keyExtractor}
          renderItem={({ item }) => (
            <Item
              orderGroup={item}
              isOrderSelected={item.orderId === selection.orderId}
              selectedProductId={selection.productId}
              selectedOptionId={selection.optionId}
              onClickOrder={() => setSelection(select(selection, { orderId: item.orderId }))}
              onClickProduct={(productId, optionId, productName) =>
                setSelection(select(selection, { orderId: item.orderId, productId, optionId, productName }))
              }
            />
          )}
          ItemSeparatorComponent={Band}
          ListEmptyComponent={<NothingHere title={t('orderFinder/empty')} />}
        />
      </View>
      <ButtonBar>
        <BarButton label={t('complete')} onPress={() => close(selection)} />
      </ButtonBar>
    </View>
  );
}

const styles = StyleSheet.create({
  order: { paddingHorizontal: unit2x(16) },
});
