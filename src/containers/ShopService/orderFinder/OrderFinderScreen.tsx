import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { orders } from '@/api/shop';
import { CheckBox } from '@/components/Form';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { HeaderIcon, NavigationTitleCenterWithButtons } from '@/components/Header';
import { Band } from '@/components/Layout';
import type { ScreenProps } from '@/components/screens';
import { OrderShippingProductItem } from '@/entities/order/OrderShippingProductItem';
import { getDotFormattedDate } from '@/store/dates';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Notice } from '../parts';
import { useShopPages } from '../useShopPages';
import { isSameLine, select, toOrderGroup, type OrderGroup, type OrderSelection } from './model';

interface ItemProps {
  orderGroup: OrderGroup;
  selection: OrderSelection;
  onPress: (pressed: OrderSelection) => void;
}

const Item = ({ orderGroup: { orderId, date, products }, selection, onPress }: ItemProps) => (
  <View style={styles.order}>
    <Pressable
      role="checkbox"
      aria-checked={selection.orderId === orderId}
      onPress={() => onPress({ orderId })}
      style={styles.row}
    >
      <CheckBox pink selected={selection.orderId === orderId} />
      <Text style={styles.number}>{orderId}</Text>
      <Text style={styles.date}>{getDotFormattedDate(date)}</Text>
    </Pressable>
    {products.map(({ productNo, optionNo, name, optionName, count, thumbnail }) => {
      const line = { orderId, productId: productNo, optionId: optionNo };
      const isSelected = isSameLine(selection, line);
      return (
        <Pressable
          key={`${productNo}_${optionNo}`}
          role="checkbox"
          aria-checked={isSelected}
          onPress={() => onPress(line)}
          style={[styles.row, styles.line]}
        >
          <CheckBox pink selected={isSelected} />
          <View style={layout.flex}>
            <OrderShippingProductItem
              isSmall
              optionUsed
              thumbnail={thumbnail}
              productName={name}
              productNameLines={2}
              optionName={optionName}
              orderCount={count}
            />
          </View>
        </Pressable>
      );
    })}
  </View>
);

export default function OrderFinderScreen({ route: { params } }: ScreenProps<'OrderFinder'>) {
  const navigation = useNavigation();
  const { onFindOrder, ...given } = params ?? {};
  const [selection, setSelection] = useState<OrderSelection>(given);
  const list = useShopPages({
    pageSize: 15,
    request: (pageNumber, pageSize) => orders({ pageNumber, pageSize }),
    convert: toOrderGroup,
    keyOf: ({ orderId }) => orderId,
  });
  const close = useDebouncedPress((found?: OrderSelection) => {
    if (found) onFindOrder?.(found);
    navigation.goBack();
  });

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
      <FlatList
        data={list.rows}
        extraData={selection}
        keyExtractor={list.keyExtractor}
        renderItem={({ item }) => (
          <Item
            orderGroup={item}
            selection={selection}
            onPress={(pressed) => setSelection(select(selection, pressed))}
          />
        )}
        ItemSeparatorComponent={Band}
        onEndReached={list.loadNextQuery}
      />
      <ButtonBar>
        <BarButton label={t('complete')} onPress={() => close(selection)} />
      </ButtonBar>
    </View>
  );
}

const styles = StyleSheet.create({
  order: { paddingHorizontal: unit2x(16) },
  row: { ...layout.flexRow, columnGap: unit2x(10), paddingVertical: unit2x(14) },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.gray_90 },
  number: { ...font.baseB28, flex: 1, color: color.gray_800 },
  date: { ...font.baseR26, color: color.gray_400 },
});
