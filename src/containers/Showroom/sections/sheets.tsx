import { useRef } from 'react';
import { Text, View } from 'react-native';
import { PrimaryColorLargeButton } from '@/components/Form';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { Page, Shelf } from '..';

export const title = '시트';

export function Content() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <Page>
      <Shelf name="CustomModalize">
        <PrimaryColorLargeButton text="열기" onPress={() => sheet.current?.open()} />
        <CustomModalize ref={sheet} aria-label="정렬">
          <View style={{ padding: 40 }}>
            <Text>안녕</Text>
          </View>
        </CustomModalize>
      </Shelf>
    </Page>
  );
}
