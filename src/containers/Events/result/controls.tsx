/*
 * Draws the controls around an event's result: an outlined button, a dark bar that asks for the
 * result, and the popup that tells it. No state is held here; visibility, outcome and handlers
 * arrive as props, and presses go straight back to the caller.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { OutlinePill } from '@/components/Choices/pills';
import { t } from '@/store/texts';
import { bg, c, font, isIPhoneX, layout, unit2x } from '@/theme';
import { OutcomePopup } from '../OutcomePopup';

export const GoToEventApplyButton = ({ onClick }: { onClick: () => void }) => (
  <OutlinePill label={t('apply/status/title')} onPress={onClick} />
);

export const EventResultCheckButton = ({ onClickButton }: { onClickButton: () => void }) => (
  <Pressable role="button" onPress={onClickButton} style={styles.check}>
    <Text style={[font.baseB32, c.white]}>{t('button/check/winningResult')}</Text>
  </Pressable>
);

interface PopupProps {
  isVisible: boolean;
  /** The person is among the winners. */
  resultStatus: boolean;
  onClose: () => void;
  onClickPrizeButton: () => void;
}

/**
 * The rest in `popup` is isVisible and onClose, so both outcomes show and close alike. The prize
 * button calls only onClickPrizeButton, so closing the popup after it is up to that handler.
 */
export const EventResultPopup = ({ resultStatus, onClickPrizeButton, ...popup }: PopupProps) =>
  resultStatus ? (
    <OutcomePopup {...popup} isGood title={t('popup/winner/title')} text={t('popup/winner/subTitle')}>
      <Pressable role="button" onPress={onClickPrizeButton} style={styles.prize}>
        <Text style={[font.baseB30, c.white]}>{t('popup/button/text/showPrize')}</Text>
      </Pressable>
      <Pressable role="button" hitSlop={layout.hitSlop} onPress={popup.onClose}>
        <Text style={[font.baseM28, c.gray_400]}>{t('confirm')}</Text>
      </Pressable>
    </OutcomePopup>
  ) : (
    <OutcomePopup
      {...popup}
      isGood={false}
      title={t('popup/unWinnable/title')}
      text={t('popup/unWinnable/subTitle')}
    />
  );

/**
 * Worked out once, at load. With a notch the bar is 70 + 20 = 90 units high with 20 of padding
 * below, so the label stays centred in the upper 70.
 */
const notch = isIPhoneX() ? unit2x(20) : 0;

const styles = StyleSheet.create({
  check: { ...layout.center, ...bg.gray_850, height: unit2x(70) + notch, paddingBottom: notch },
  prize: {
    ...layout.center,
    ...bg.primary_pink,
    width: unit2x(180),
    height: unit2x(44),
    borderRadius: unit2x(22),
  },
});
