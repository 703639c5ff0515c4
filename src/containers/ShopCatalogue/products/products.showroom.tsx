/*
 * Shows the product card and the category tab bar with sample data, each on its own shelf. Small
 * local states stand in for a caller, so that selecting works by hand.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Page, Shelf } from '@/components/Shelf';
import { getProductImgUri } from '@/store/urls/content';
import { unit2x } from '@/theme';
import { CategoryTabBar } from '../store/tabBars';
import { Product } from './Product';

export const title = '상품';

const image = getProductImgUri(10, 10154);
const named = {
  brand: '새벽이슬',
  name: '촉촉한 과즙 틴트 가을 한정 기획 세트 (4.5g + 미니 증정)',
  price: 18_000,
};

export function Content() {
  const [isSelected, setSelected] = useState(false);
  const [tab, setTab] = useState(0);
  // The card hands back originData, here the opposite of the present state, and setSelected stores
  // it. So each press toggles: false hands back true, and the next press false. Both cards share
  // this one state, but only the one in edit mode shows it.
  const card = { ...named, image, originData: !isSelected, onPress: setSelected };
  return (
    <Page>
      <Shelf name="Product">
        <View style={styles.row}>
          <Product {...card} />
          <Product {...card} editMode selected={isSelected} discount={{ rate: 20, price: 14_400 }} />
        </View>
      </Shelf>
      <Shelf name="CategoryTabBar" isWide>
        <CategoryTabBar
          isVisibleBottomBar
          names={['토너/패드', '크림/로션', '세럼/앰플', '마스크팩', '아이', '립']}
          selectedIndex={tab}
          onSelect={setTab}
        />
      </Shelf>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: unit2x(14) },
});
