/*
 * Shows the parts that order forms are built from: inputs, large buttons, price lines, a card of
 * agreements, a dropdown and a separator. Most of them get fixed values, so that their states can
 * be compared side by side. Two things respond through state held here: the recipient's name and
 * the first agreement. The dropdown passes its own open state to its header, which changes its
 * wording to match.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import {
  Dropdown,
  Frame,
  PinkDefaultButton,
  SectionCard,
  SectionHeading,
  Separator,
} from '@/components/CommerceSection';
import {
  BasicInput,
  BasicInputWithLabel,
  CheckBox,
  DisabledTextInput,
  GradientLargeButton,
  NumberFormatWithLabel,
  PrimaryColorLargeButton,
} from '@/components/Form';
import { Blank } from '@/components/Layout';
import { Page, Shelf } from '@/components/Shelf';
import { c, font, unit2x } from '@/theme';

export const title = '주문 양식';

/**
 * The price parts get plain numbers along with a text key, and leave the wording to that key.
 * `numberValue` takes either one number, as for the delivery fee, or a list, as for the discount.
 */
export function Content() {
  // The input is controlled, so without `setName` in `onChange` typing would have no effect. The
  // delete button is shown while there is text, and sets the name back to empty.
  const [name, setName] = useState('');
  // The Pressable carries the checkbox role and the checked state, and the CheckBox inside draws
  // the same value; both must read `isAgreed` to stay in step. The other two boxes are fixed, one
  // ticked and one not, and the first agreement doesn't change them.
  const [isAgreed, setAgreed] = useState(false);
  return (
    <Page>
      <Shelf name="BasicInput, BasicInputWithLabel, DisabledTextInput">
        <View style={styles.fields}>
          <BasicInputWithLabel
            label="받는 분"
            placeholder="이름을 적어 주세요"
            value={name}
            onChange={setName}
            showDeleteButton={name !== ''}
            onDelete={() => setName('')}
          />
          <BasicInput value="고칠 수 없는 값" isEditalbe={false} aria-label="고정된 값" />
          <DisabledTextInput label="배송 메시지를 골라 주세요" />
        </View>
      </Shelf>
      <Shelf name="PrimaryColorLargeButton, GradientLargeButton">
        <View style={styles.fields}>
          <PrimaryColorLargeButton text="저장하기" />
          <PrimaryColorLargeButton text="저장하기" disabledButton />
          <GradientLargeButton numberText="payment/payButtonWithPrice" number={1234500} />
        </View>
      </Shelf>
      <Shelf name="NumberFormatWithLabel">
        <View style={styles.fields}>
          <NumberFormatWithLabel
            label="배송비"
            numberValue={3000}
            numberFormatText="commerce/priceWon"
            showIcon
          />
          <NumberFormatWithLabel
            label="할인"
            numberValue={[3000, 2500]}
            numberFormatText="commerce/minusWon"
          />
        </View>
      </Shelf>
      <Shelf name="SectionCard, SectionHeading, Frame, CheckBox">
        <SectionCard styles={styles.card}>
          <SectionHeading heading="약관 동의" />
          <Blank size={unit2x(12)} />
          <Pressable role="checkbox" aria-checked={isAgreed} onPress={() => setAgreed(!isAgreed)}>
            <Frame isFirstFrame>
              <Text style={[font.baseB28, c.gray_800]}>모두 동의하기</Text>
              <CheckBox selected={isAgreed} pink />
            </Frame>
          </Pressable>
          <Frame>
            <Text style={[font.baseR28, c.gray_800]}>구매 조건 확인</Text>
            <CheckBox selected />
          </Frame>
          <Frame isLastFrame>
            <Text style={[font.baseR28, c.gray_800]}>개인정보 제공</Text>
            <CheckBox />
          </Frame>
        </SectionCard>
      </Shelf>
      <Shelf name="Dropdown">
        <Dropdown
          header={({ isOpened }) => (
            <Text style={[font.baseB30, c.gray_800, styles.header]}>
              주문자 정보 {isOpened ? '접기' : '펼치기'}
            </Text>
          )}
          body={() => <Text style={[font.baseR28, c.gray_700]}>소연 · 010-0000-0000</Text>}
        />
      </Shelf>
      <Shelf name="PinkDefaultButton, Separator">
        <PinkDefaultButton label="주소 찾기" />
        <Separator customStyle={styles.band} />
      </Shelf>
    </Page>
  );
}

/**
 * `card` drops the side and top padding, leaving the spacing to what is inside. The negative
 * margin of `band` pulls the separator `unit2x(15)` to the left, past the edge of the other parts.
 */
const styles = StyleSheet.create({
  fields: { gap: unit2x(12) },
  card: { paddingHorizontal: 0, paddingTop: 0 },
  header: { paddingVertical: unit2x(12) },
  band: { marginLeft: unit2x(-15), marginTop: unit2x(16) },
});
