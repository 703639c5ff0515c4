/*
 * Draws the two cards of the pouch event: the list of applied goods and the answer to a press on
 * apply. Whether they show is decided by the caller, and closing the card or pressing its button
 * ends in the same callback. When an attendance event is open, the button of a finished
 * application also leads to its page.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { CardModal, Pill } from '@/entities/mission/CardModal';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import type { PouchPopup } from '@/entities/mission/settings/pouch';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { appliedGoods } from './model';

interface ListPopupProps {
  /**
   * Derived from appliedGoods, so the name may be an empty string and the option undefined; a row
   * without an option leaves out its second line.
   */
  goods: ReturnType<typeof appliedGoods>;
  /**
   * While false the goods are ignored and the empty text shows, even if some places of the pouch
   * are already filled.
   */
  applyStatus: boolean;
  onClickCloseButton: () => void;
}

export function DailyGoodsListPopup({ goods, applyStatus, onClickCloseButton }: ListPopupProps) {
  const title = t(applyStatus ? 'popup/pouch/completed/title' : 'popup/pouch/empty/title');
  return (
    <CardModal label={title} onClose={onClickCloseButton} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {applyStatus ? (
        <ScrollView role="list" style={styles.box}>
          {goods.map(({ name, option }, place) => (
            <View key={place} role="listitem" style={[styles.row, place > 0 && styles.separated]}>
              <View style={styles.line}>
                <Image source={images.ic_12_checkmark_pink} style={styles.mark} />
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
              </View>
              {!!option && (
                <Text numberOfLines={1} style={styles.option}>
                  {option}
                </Text>
              )}
            </View>
          ))}
        </ScrollView>
      ) : (
        <Text style={styles.text}>{t('popup/pouch/empty/desc')}</Text>
      )}
      <Pill text={t('confirm')} onPress={onClickCloseButton} style={styles.button} />
    </CardModal>
  );
}

interface CompletedPopupProps {
  /**
   * The caller chooses this by the same isFinished that it passes below, so the two have to agree.
   */
  popupInfo: PouchPopup;
  isFinished?: boolean;
  onClickCloseButton: () => void;
}

export function DailyGoodsCompletedPopup({
  popupInfo,
  isFinished = false,
  onClickCloseButton,
}: CompletedPopupProps) {
  // Read afresh on each render but not subscribed to, so a change shows only when something else
  // renders the popup again.
  const hasAttendance = Boolean(dailyCheckEvent.openedEvent());
  const press = useDebouncedPress(() => {
    // Needs both conditions: before completion, or without an attendance event, the button just
    // closes the card. Closing through the card itself skips this step.
    if (hasAttendance && isFinished) navigation.push('OnBoardingEventPage');
    onClickCloseButton();
  });
  return (
    <CardModal label={popupInfo.title} onClose={onClickCloseButton} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {popupInfo.title}
      </Text>
      <RichText text={popupInfo.subTitle} style={[styles.text, isFinished && font.baseB30]} />
      <Pill
        text={hasAttendance ? popupInfo.buttonText : popupInfo.defaultButtonText}
        onPress={press}
        style={[styles.button, hasAttendance && styles.wide, popupInfo.buttonStyle]}
      />
    </CardModal>
  );
}

/**
 * Three rows of 81 make 243, which leaves 2 of the box's 245 for its borders; flexGrow 0 keeps the
 * scroll view from stretching past that. The option's left margin of 22 is the mark's 12 plus the
 * gap of 10, which sets it under the name. In the completed popup the wide style overrides the
 * button's 160 with 250, and a buttonStyle from the settings is applied over both.
 */
const styles = StyleSheet.create({
  card: { rowGap: unit2x(16), paddingVertical: unit2x(30), paddingHorizontal: unit2x(20) },
  title: { ...font.baseB36, textAlign: 'center', color: color.black3 },
  text: { ...font.baseM30, lineHeight: unit2x(22), textAlign: 'center', color: color.gray_700 },
  box: {
    flexGrow: 0,
    width: unit2x(270),
    height: unit2x(245),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
  },
  // The three fill the box.
  row: { justifyContent: 'center', rowGap: unit2x(4), height: unit2x(81), paddingHorizontal: unit2x(14) },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.gray_100 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(10) },
  mark: { width: unit2x(12), height: unit2x(12) },
  name: { ...font.baseB28, flex: 1, color: color.black3 },
  option: { ...font.baseR26, marginLeft: unit2x(22), color: color.gray3 },
  button: { width: unit2x(160), height: unit2x(50), marginTop: unit2x(6) },
  wide: { width: unit2x(250) },
});
