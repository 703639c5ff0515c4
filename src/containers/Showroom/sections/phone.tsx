/*
 * Exercises device features: image zoom, view capture, contacts and text messages, keeping the
 * screen on, and volume. Zoom and volume report through callbacks into state, while capture and
 * messaging start from a press and store a result once their awaited calls finish. Two effects tie
 * the volume listener and the wake setting to the life of the page.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { ImageZoomViewer } from '@/components/Zoom/ImageZoomViewer';
import { captureView } from '@/platform/capture';
import { readContacts } from '@/platform/contacts';
import { keepAwake } from '@/platform/keepAwake';
import { composeSms } from '@/platform/sms';
import { onVolumeChange } from '@/platform/volume';
import { checkAndRequestPermission } from '@/store/utils/platform';
import { bg, c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const title = '휴대폰';

const note = [font.baseR24, c.gray_400];

export function Content() {
  // Points at the card parked off screen. collapsable={false} stops Android from flattening that
  // View away, which would leave no native view to capture.
  const card = useRef<View>(null);
  // Undefined until a capture returns, and the result Image is mounted only after that.
  const [captured, setCaptured] = useState<string>();
  const [scale, setScale] = useState(1);
  const [outcome, setOutcome] = useState('');
  const [isAwake, setAwake] = useState(false);
  // Undefined means no change has been reported yet and shows the prompt. Comparing with
  // undefined, not truthiness, lets a volume of 0 print as 0%, and 0.47 prints as 47%.
  const [volume, setVolume] = useState<number>();

  // The arrow hands the return value of onVolumeChange to React as the cleanup, so dropping the
  // concise body would lose it. The empty list subscribes once per mount.
  useEffect(() => onVolumeChange(setVolume), []);
  useEffect(() => {
    keepAwake(isAwake);
    // Runs before the effect repeats as well as on unmount, so leaving the page while the screen
    // is held on still releases it. Switching on calls keepAwake(false) and then keepAwake(true),
    // and the last call wins.
    return () => keepAwake(false);
  }, [isAwake]);

  // Stops without touching outcome when permission is refused. Contacts without numbers add
  // nothing to the flattened list, so the recipient is the first number found, not necessarily the
  // first contact's. With no numbers at all, the composer gets an empty list.
  async function writeToFirstContact() {
    if (!(await checkAndRequestPermission('READ_CONTACTS'))) return;
    const recipients = (await readContacts()).flatMap(({ phoneNumbers }) =>
      phoneNumbers.map(({ number }) => number),
    );
    const isSent = await composeSms({ recipients: recipients.slice(0, 1), body: '쿼벨에서 만나요!' });
    setOutcome(isSent ? '보냈어요' : '보내지 않았어요');
  }

  return (
    <Page>
      <Shelf name="ImageZoomViewer">
        <View role="img" aria-label="확대할 그림" style={[styles.zoom, bg.gray_50]}>
          <ImageZoomViewer width={unit2x(330)} viewStyle={layout.center} onScaleChange={setScale}>
            <Image source={images.error_image} style={styles.picture} />
          </ImageZoomViewer>
        </View>
        <Text style={note}>{`${scale}배`}</Text>
      </Shelf>
      <Shelf name="captureView">
        <View style={styles.unseen}>
          <View ref={card} collapsable={false} style={[layout.center, bg.gray_50]}>
            <Image source={images.personalColor_updating_icon} style={styles.picture} />
            <Text style={font.baseB28}>화면 밖의 카드</Text>
          </View>
        </View>
        <PressRow
          text="보이지 않는 카드 찍기"
          onPress={async () => setCaptured(await captureView(card.current))}
        />
        {captured !== undefined && (
          <Image
            role="img"
            aria-label="찍은 카드"
            source={{ uri: captured }}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
      </Shelf>
      <Shelf name="readContacts, composeSms">
        <PressRow text="첫 연락처에 문자 쓰기" onPress={writeToFirstContact} />
        <Text style={note}>{outcome}</Text>
      </Shelf>
      <Shelf name="keepAwake, onVolumeChange">
        <PressRow text={isAwake ? '화면 꺼지게 두기' : '화면 켜 두기'} onPress={() => setAwake(!isAwake)} />
        <Text style={note}>
          {volume === undefined ? '음량 키를 눌러보세요' : `음량 ${Math.round(volume * 100)}%`}
        </Text>
      </Shelf>
    </Page>
  );
}

/**
 * unseen shifts the card far to the left instead of hiding it, so it stays mounted and laid out
 * for the capture. Absolute positioning keeps it from taking room on the shelf.
 */
const styles = StyleSheet.create({
  zoom: { height: unit2x(160) },
  picture: { width: unit2x(120), height: unit2x(120) },
  unseen: { position: 'absolute', left: unit2x(-1000), width: unit2x(160) },
});
