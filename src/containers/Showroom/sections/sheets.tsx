/*
 * Lays out rows that open seven sheets, together with the sheets themselves. The sheets are driven
 * through refs: a press calls `open` on the handle, so this component keeps no open or closed
 * flags. What it does keep is what the sheets report back, namely how often the sorting sheet
 * closed, the word typed in it and the address picked last. The sorting sheet also leads to two
 * others, one opened over it and one opened after it is told to close.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { AddressSearchSlidePopup } from '@/components/Form';
import { PressRow } from '@/components/PressRow';
import { BasicModalize, CustomModalize, SlidePopup, type SheetHandle } from '@/components/Sheet';
import { Page, Shelf } from '@/components/Shelf';
import { bd, c, color, font, unit2x } from '@/theme';

export const title = '시트';

/**
 * The leading number, 1 to 40, makes the strings distinct. Both the long list and the texts of the
 * `basic` sheet use the string itself as key, so a repeated shade would give duplicate keys.
 */
const shades = Array.from({ length: 40 }, (_, index) => `${index + 1}호 로즈 피치`);
/**
 * The item arrives as `unknown`, hence the `String` conversion before it is drawn. Being defined
 * outside the component, the function keeps one identity across renders.
 */
const drawShade = ({ item }: { item: unknown }) => (
  <Text style={[font.baseR30, styles.row]}>{String(item)}</Text>
);

/**
 * The `?.` on the refs turns a press into a no-op while a handle is not attached.
 */
export function Content() {
  const sort = useRef<SheetHandle>(null);
  const list = useRef<SheetHandle>(null);
  const above = useRef<SheetHandle>(null);
  const basic = useRef<SheetHandle>(null);
  const slow = useRef<SheetHandle>(null);
  const inside = useRef<SheetHandle>(null);
  const address = useRef<SheetHandle>(null);
  // Raised by `onClosed` of the sorting sheet with an updater function, so the new count builds on
  // the latest value and not on the one from an older render.
  const [closings, setClosings] = useState(0);
  // Held here and not inside the sheet, so the typed word does not depend on whether the sheet
  // keeps its content mounted.
  const [word, setWord] = useState('');
  const [found, setFound] = useState('아직 고르지 않았어요');

  return (
    <View style={styles.fill}>
      <Page>
        <Shelf name="CustomModalize">
          <PressRow text="정렬 고르기" onPress={() => sort.current?.open()} />
          <Text style={[font.baseR24, c.gray_400]}>{closings}번 닫혔어요</Text>
        </Shelf>
        <Shelf name="CustomModalize modalHeight flatListProps">
          <PressRow text="옵션 고르기" onPress={() => list.current?.open()} />
        </Shelf>
        <Shelf name="CustomModalize isUsingPortal={false}">
          <PressRow text="화면 안에서 열기" onPress={() => inside.current?.open()} />
        </Shelf>
        <Shelf name="BasicModalize scrollMaxHeight">
          <PressRow text="안내 읽기" onPress={() => basic.current?.open()} />
        </Shelf>
        <Shelf name="SlidePopup">
          <PressRow text="천천히 열기" onPress={() => slow.current?.open()} />
        </Shelf>
        <Shelf name="AddressSearchSlidePopup">
          <PressRow text="주소 찾기" onPress={() => address.current?.open()} />
          <Text style={[font.baseR24, c.gray_400]}>{found}</Text>
        </Shelf>
      </Page>

      <CustomModalize ref={sort} aria-label="정렬" onClosed={() => setClosings((count) => count + 1)}>
        <View style={styles.content}>
          <TextInput
            aria-label="검색어"
            placeholder="무엇을 찾으세요?"
            placeholderTextColor={color.placeholderDefaultColor}
            value={word}
            onChangeText={setWord}
            style={[font.baseM28, bd.gray_150, styles.input]}
          />
          <PressRow text="옵션도 고르기" onPress={() => above.current?.open()} />
          <PressRow
            text="닫고 안내 읽기"
            onPress={() => {
              // Both calls happen in one press and neither is awaited, so the second sheet is
              // asked to open without waiting for the first to finish closing. The row above
              // differs: it opens `above` and leaves `sort` open.
              sort.current?.close();
              basic.current?.open();
            }}
          />
        </View>
      </CustomModalize>
      <CustomModalize ref={above} aria-label="옵션">
        <View style={styles.content}>
          <PressRow text="닫기" onPress={() => above.current?.close()} />
        </View>
      </CustomModalize>
      <CustomModalize
        ref={list}
        aria-label="긴 목록"
        modalHeight={unit2x(400)}
        HeaderComponent={<Text style={[font.baseB32, styles.heading]}>옵션 선택</Text>}
        flatListProps={{ data: shades, renderItem: drawShade, keyExtractor: String }}
      />
      <CustomModalize ref={inside} aria-label="화면 안" isUsingPortal={false}>
        <Text style={[font.baseR30, styles.content]}>이 시트는 화면 안에 머물러요.</Text>
      </CustomModalize>
      <BasicModalize
        ref={basic}
        aria-label="안내"
        scrollMaxHeight={unit2x(300)}
        modalizeHeader={<Text style={[font.baseB36, styles.row]}>리뷰 포인트 안내</Text>}
        contents={shades.map((shade) => (
          <Text key={shade} style={[font.baseR28, styles.row]}>
            {shade} 리뷰를 쓰면 포인트를 드려요.
          </Text>
        ))}
      />
      <SlidePopup ref={slow} aria-label="쿠폰">
        <Text style={[font.baseR30, styles.content]}>끌어서 닫을 수 없는 시트예요.</Text>
      </SlidePopup>
      <AddressSearchSlidePopup
        ref={address}
        onSelectAddress={(zonecode, street, parcel) => {
          // Joins the three values into one line, so 12345, A and B become "(12345) A · B". The
          // text replaces the initial sentence on the shelf, and then the sheet is closed through
          // its ref.
          setFound(`(${zonecode}) ${street} · ${parcel}`);
          address.current?.close();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: unit2x(18), paddingTop: unit2x(32), paddingBottom: unit2x(24) },
  input: {
    height: unit2x(48),
    borderWidth: 1,
    borderRadius: unit2x(5),
    paddingHorizontal: unit2x(12),
    marginBottom: unit2x(12),
  },
  heading: { textAlign: 'center', paddingTop: unit2x(28), paddingBottom: unit2x(12) },
  row: { paddingHorizontal: unit2x(18), paddingVertical: unit2x(10) },
});
