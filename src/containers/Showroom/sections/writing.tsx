/*
 * Brings together ways to choose and to write: an action sheet, a share popup, a text that can be
 * cut short and a bar that adds to an input. The action sheet and the share handlers write into
 * one `chosen` state, so the line on the first shelf shows whichever came last. The input and the
 * heart button likewise share `text`.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';
import { showActionSheet } from '@/components/ActionSheet';
import { KeyboardBar } from '@/components/Layout';
import { SocialSharePopup } from '@/components/Popup/SocialSharePopup';
import { PressRow } from '@/components/PressRow';
import { ReadMoreText } from '@/components/ReadMore';
import { Page, Shelf } from '@/components/Shelf';
import { bg, c, font, line2x, unit2x } from '@/theme';

export const title = '쓰고 고르기';

/**
 * The position matters: `choose` uses the answer as an index, and `destructiveButtonIndex: 3`
 * points at the last label. Reordering the labels means changing that number too.
 */
const options = ['취소', '사진 찍기', '앨범에서 고르기', '사진 빼기'];
/**
 * The trailing space separates the sentences when the text is repeated six times.
 */
const SENTENCE = '아침에 바르면 저녁까지 촉촉하고 색도 그대로예요. ';

export function Content() {
  // Undefined until something is picked, which is shown as "없음".
  const [chosen, setChosen] = useState<string>();
  const [isSharing, setSharing] = useState(false);
  const [text, setText] = useState('');
  // Waits for the index and stores its label, so 2 gives "앨범에서 고르기". Index 0 stores "취소" like any
  // other label, and an index outside the list would give undefined.
  const choose = async () =>
    setChosen(options[await showActionSheet({ title: '프로필 사진', options, destructiveButtonIndex: 3 })]);
  return (
    <>
      <Page>
        <Shelf name="showActionSheet, SocialSharePopup">
          <PressRow text="사진 바꾸기" onPress={() => void choose()} />
          <PressRow text="공유하기" onPress={() => setSharing(true)} />
          <Text style={[font.baseR24, c.gray_400]}>고른 것: {chosen ?? '없음'}</Text>
        </Shelf>
        <Shelf name="ReadMoreText">
          {[1, 6].map((times) => (
            <ReadMoreText
              key={times}
              owner={times}
              numberOfLines={2}
              style={[font.baseR28, line2x(20), c.black3]}
            >
              {SENTENCE.repeat(times)}
            </ReadMoreText>
          ))}
        </Shelf>
        <Shelf name="KeyboardBar">
          <TextInput
            placeholder="한 줄 리뷰"
            value={text}
            onChangeText={setText}
            style={[font.baseR28, bg.gray_50, styles.input]}
          />
        </Shelf>
      </Page>
      <KeyboardBar style={[bg.pink2, styles.bar]}>
        <PressRow text="하트 넣기" onPress={() => setText(`${text}♥`)} />
      </KeyboardBar>
      {isSharing && (
        <SocialSharePopup
          onClosePopup={() => setSharing(false)}
          shareKakaoFeed={() => setChosen('shareKakaoFeed')}
          shareFacebookFeed={() => setChosen('shareFacebookFeed')}
          shareFacebookMessenger={() => setChosen('shareFacebookMessenger')}
          shareSystemPopup={() => setChosen('shareSystemPopup')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  input: { padding: unit2x(12), borderRadius: unit2x(12) },
  bar: { paddingTop: unit2x(8), paddingHorizontal: unit2x(15) },
});
