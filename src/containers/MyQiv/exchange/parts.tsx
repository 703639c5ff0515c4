/*
 * Draws the pieces of the exchange screen: balance, amount field, button and finished popup. They
 * hold no state; values come in as props and taps or typing go back out through callbacks. The
 * amount travels as text, already formatted with separators, so field and popup show it as it is.
 */
import { Image, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { CheckBox } from '@/components/Form';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { KeyboardBar } from '@/components/Layout';
import { CommonCustomPopUp } from '@/components/Popup';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { QivPoint } from '../points/QivPoint';

/**
 * Icon and caption in one row, shared by the balance, the amount box and the popup.
 */
const Labelled = ({ icon, text }: { icon: PackagedImage; text: string }) => (
  <View style={styles.line}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.label}>{text}</Text>
  </View>
);

export const ExchangePointHeader = ({ qivPoint }: { qivPoint: number }) => (
  <View style={styles.header}>
    <Labelled icon={images.icon_30_px_point} text={t('userQivPoint', getNickname())} />
    <QivPoint point={qivPoint} textStyle={styles.balance} />
  </View>
);

interface ExchangePointInputProps {
  /**
   * The formatted text and not a number, so that an empty field can be told from a typed 0 and the
   * placeholder can show.
   */
  textValue: string;
  checked: boolean;
  onChangeText: (text: string) => void;
  onClickAllExchangeButton: () => void;
}

/**
 * The field is controlled: what is typed goes to onChangeText, and the text that comes back
 * through textValue is what stays visible. The whole row of box and caption is one pressable with
 * the checkbox role, so CheckBox itself gets no handler and only mirrors checked.
 */
export const ExchangePointInput = ({
  textValue,
  checked,
  onChangeText,
  onClickAllExchangeButton,
}: ExchangePointInputProps) => (
  <>
    <View style={styles.box}>
      <Labelled icon={images.icon_30_px_change} text={t('exchange/shoppingMoney')} />
      <TextInput
        aria-label={t('exchange/amount')}
        value={textValue}
        onChangeText={onChangeText}
        placeholder="0"
        placeholderTextColor={color.gray_c}
        keyboardType="number-pad"
        autoFocus
        style={styles.input}
      />
    </View>
    <View style={styles.spread}>
      <Text style={styles.notice}>{t('exchange/notice')}</Text>
      <Pressable
        role="checkbox"
        aria-checked={checked}
        hitSlop={layout.largeHitSlop}
        onPress={onClickAllExchangeButton}
        style={styles.line}
      >
        <CheckBox selected={checked} />
        <Text style={styles.label}>{t('exchange/all')}</Text>
      </Pressable>
    </View>
  </>
);

/**
 * Kept in a keyboard bar that is always visible, so the button can be reached both while the
 * number pad is open and after it has closed. It has no disabled look; an amount that breaks a
 * rule is answered after the press.
 */
export const ExchangePointButton = ({ onClickExchangeButton }: { onClickExchangeButton: () => void }) => (
  <KeyboardBar alwaysVisible>
    <ButtonBar>
      <BarButton label={t('exchange')} onPress={onClickExchangeButton} />
    </ButtonBar>
  </KeyboardBar>
);

interface ExchangePointPopupProps {
  isVisible: boolean;
  /**
   * Missing until an exchange has succeeded; the empty default keeps the price text from getting
   * undefined while the popup is hidden.
   */
  exchangePoint?: string;
  onClickClose: () => void;
}

/**
 * The titles and the button text are handed over as text keys, while the content is translated
 * here because it needs the amount. The coloured button is the one way to close that is wired up
 * here.
 */
export const ExchangePointPopup = ({
  isVisible,
  exchangePoint = '',
  onClickClose,
}: ExchangePointPopupProps) => (
  <CommonCustomPopUp
    isVisible={isVisible}
    mainTitle="popup/exchangePoint/title"
    mainTitleStyle={font.baseB36}
    subTitle="popup/exchangePoint/desc"
    contentComponent={
      <View style={[styles.spread, styles.received]}>
        <Labelled icon={images.icon_30_px_point} text={t('shoppingMoney')} />
        <Text numberOfLines={1} style={styles.amount}>
          {t('commerce/priceWon', exchangePoint)}
        </Text>
      </View>
    }
    colorButtonText="confirmed"
    onClickColorButton={onClickClose}
  />
);

/**
 * The spread row is used both under the amount field and in the popup, where received adds the box
 * around it and stretches it to the full width.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', rowGap: unit2x(4), paddingTop: unit2x(28), paddingBottom: unit2x(16) },
  line: { ...layout.flexRow, columnGap: unit2x(6) },
  spread: { ...layout.flexRow, justifyContent: 'space-between' },
  icon: { width: unit2x(22), height: unit2x(22) },
  label: { ...font.baseM28, color: color.gray_800 },
  balance: { ...font.baseB60, color: color.gray_800 },
  box: { padding: unit2x(16), rowGap: unit2x(8), borderRadius: unit2x(10), backgroundColor: color.gray_10 },
  input: { ...font.baseB48, height: unit2x(44), padding: 0, textAlign: 'right', color: color.primary_pink },
  notice: { ...font.baseR24, color: color.gray_400 },
  received: {
    alignSelf: 'stretch',
    marginTop: unit2x(20),
    padding: unit2x(16),
    borderRadius: unit2x(10),
    backgroundColor: color.gray_10,
  },
  amount: { ...font.baseB32, color: color.primary_pink },
});
