/*
 * Lays a picture guide over a screen while a mission's action is open and the screen has focus.
 * The mission's number and suffix form one key, which selects both the picture and its position.
 * Closing is remembered in the component's state, which outlasts a loss of focus and is cleared
 * once the action is no longer open.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PressGuard } from '@/components/Layout';
import { Modal } from '@/components/Modal';
import { CachedImage, DynamicHeightImage } from '@/components/Pictures';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { Cloudfront } from '@/store/urls/content';
import { isAndroid } from '@/store/utils/platform';
import { isIPhoneX, unit, windowH } from '@/theme';
import { availableActionWithMission } from './context';

const BASE = `${Cloudfront}/event/qivFan`;
/**
 * Worked out once, when the module loads. At a window height of 820 Android gets "short" and iOS
 * "long", whereas `box` changes over at 800 on both.
 */
const sizeClass = windowH() < (isAndroid() ? 850 : 800) ? 'short' : 'long';

const box = (width: number, shortTop: number, top: number, left: number) => ({
  width: unit(width),
  top: unit(windowH() < 800 ? shortTop : top),
  left: unit(left),
});

/**
 * Also the place of a guide whose key has no entry in the table.
 */
const usual = box(648, 34, 136, 36);
/**
 * Views are positioned relative to their place in the flow, so a negative top draws the picture
 * higher without moving the close button.
 */
const raised = box(648, -100, -100, 36);

/** Where a guide stands, by its mission's number and its suffix. */
const fanGuideLayouts: Record<string, typeof usual> = {
  '101_': box(582, 146, 146, 70),
  '102_': box(582, 100, 180, 72),
  '200_': box(720, 10, 100, 0),
  '201_': box(632, 140, 180, 22),
  '301_': usual,
  '301_main_': usual,
  '400_detail_': box(648, 42, 180, 36),
  '400_main_': box(648, 42, 160, 36),
  '500_': usual,
  '501_': usual,
  '601_': box(648, -80, -30, 36),
  '602_': raised,
  '602_main_': raised,
  '713_': box(648, -30, -30, 36),
  '713_sub_': box(648, -140, -140, 36),
  '713_main_': box(648, 0, 0, 36),
  '801_': raised,
  '801_main_': raised,
  '802_': raised,
};

interface ModalContentProps {
  version: number | string;
  missionId: string;
  args: string;
  onClose: () => void;
}

function ModalContent({ version, missionId, args, onClose }: ModalContentProps) {
  // "713" with "sub_" gives "713_sub_", and on a long window the file "full_713_sub_long.png".
  // Without a suffix the key is "713_".
  const key = `${missionId}_${args}`;
  return (
    <Pressable role="button" aria-label={t('close')} onPress={onClose} style={styles.backdrop}>
      <CachedImage source={{ uri: `${BASE}/button/fan_guide_close0.png` }} style={styles.close} />
      <View style={fanGuideLayouts[key] ?? usual}>
        <DynamicHeightImage uri={`${BASE}/FullModal/v${version}/full_${key}${sizeClass}.png`} />
      </View>
    </Pressable>
  );
}

interface FanGuideModalProps {
  missionId: string;
  /** The guide opens each time that this action of a mission becomes open. */
  actionString: string;
  /**
   * Ends in an underscore, as in "main_", because the size class follows it directly in the file
   * name.
   */
  args?: string;
  /** The screen's other guide. It waits until this one is closed. */
  children?: ReactNode;
}

/** Shows how a mission's step is done, on the screen where it can be done. Any tap closes it. */
export function FanGuideModal({ missionId, actionString, args = '', children }: FanGuideModalProps) {
  // Without open missions in the state no action is available, and the guide stays away.
  const { open = {}, ver = 5 } = useAppSelector((state) => state.mission);
  const isAvailable = availableActionWithMission(actionString, open);
  const isFocused = useIsFocused();
  const [isClosed, setClosed] = useState(false);
  // Setting state while rendering is allowed here because the condition turns false with it. React
  // renders again at once, and the guide can show when the action next opens.
  if (isClosed && !isAvailable) setClosed(false);

  const close = () => setClosed(true);
  return (
    <>
      {isAvailable && isFocused && (
        <Modal
          aria-label={t('dialog/guide')}
          transparent
          statusBarTranslucent
          visible={!isClosed}
          animationType="fade"
          onRequestClose={close}
        >
          <ModalContent version={ver} missionId={missionId} args={args} onClose={close} />
          <PressGuard rise={300} />
        </Modal>
      )}
      {/* Also while the screen is covered: it remembers whether it was closed. */}
      {(isClosed || !isAvailable) && children}
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, paddingTop: unit(isIPhoneX() ? 100 : 60), backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  close: { width: unit(100), height: unit(100), marginLeft: unit(598) },
});
