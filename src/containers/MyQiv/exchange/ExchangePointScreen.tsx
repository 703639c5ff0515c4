import { Image, Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { CheckBox } from '@/components/Form';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { KeyboardBar } from '@/components/Layout';
import { LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { pointText } from '../points/model';
import { usePointNotice } from '../points/notice';
import { useExchangePoint } from './useExchangePoint';

const Labelled = ({ icon, text }: { icon: PackagedImage; text: string }) => (
  <View style={styles.line}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.label}>{text}</Text>
  </View>
);

export default function ExchangePointScreen() {
  const exchange = useExchangePoint();
  usePointNotice();

  return (
    <Page title={t('exchange/shoppingMoney')} showHeaderBottom={false}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        <View style={styles.header}>
          <Labelled icon={images.icon_30_px_point} text={t('userQivPoint', getNickname())} />
          <Text style={styles.balance}>{pointText(exchange.qivPoint)}</Text>
        </View>
        <View style={styles.box}>
          <Labelled icon={images.icon_30_px_change} text={t('exchange/shoppingMoney')} />
          <TextInput
            aria-label={t('exchange/amount')}
            value={exchange.exchangePoint}
            onChangeText={exchange.handleChangePoint}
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
            aria-checked={exchange.allExchangePointCheck}
            hitSlop={layout.largeHitSlop}
            onPress={exchange.handleClickAllExchangePoints}
            style={styles.line}
          >
            <CheckBox selected={exchange.allExchangePointCheck} />
            <Text style={styles.label}>{t('exchange/all')}</Text>
          </Pressable>
        </View>
      </ScrollView>
      <KeyboardBar alwaysVisible>
        <ButtonBar>
          <BarButton label={t('exchange')} onPress={() => void exchange.handleClickExchangePoint()} />
        </ButtonBar>
      </KeyboardBar>
      {exchange.showLoadingSpinner && <LoadingWindow />}
      <CommonCustomPopUp
        isVisible={exchange.showCompletedPopup}
        mainTitle="popup/exchangePoint/title"
        mainTitleStyle={font.baseB36}
        subTitle="popup/exchangePoint/desc"
        contentComponent={
          <View style={[styles.spread, styles.received]}>
            <Labelled icon={images.icon_30_px_point} text={t('shoppingMoney')} />
            <Text numberOfLines={1} style={styles.amount}>
              {t('commerce/priceWon', exchange.exchanged ?? '')}
            </Text>
          </View>
        }
        colorButtonText="confirmed"
        onClickColorButton={exchange.handleClickClosePopup}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: unit2x(16), rowGap: unit2x(12) },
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
