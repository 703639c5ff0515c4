import { StyleSheet, View } from 'react-native';
import { TabBar } from '@/components/TabBar';
import { unit2x } from '@/theme';
import { Page, Shelf } from '../Shelf';

export const title = '탭';

export const Content = () => (
  <Page>
    <Shelf name="TabBar">
      <View style={styles.wide}>
        <TabBar />
      </View>
    </Shelf>
    <Shelf name='TabBar theme="dark"'>
      <View style={styles.wide}>
        <TabBar theme="dark" />
      </View>
    </Shelf>
    <Shelf name="TabBar focusEnabled={false}">
      <View style={styles.wide}>
        <TabBar focusEnabled={false} />
      </View>
    </Shelf>
  </Page>
);

const styles = StyleSheet.create({ wide: { marginHorizontal: unit2x(-15) } });
