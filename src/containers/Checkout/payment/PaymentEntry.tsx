import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/components/Animation/backHandler';
import { NavigationTitleCenter } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { PageFrame } from '@/platform/pageFrame';
import { t } from '@/store/texts';
import { bg, color, layout } from '@/theme';
import { usePayment } from './usePayment';

export default function PaymentEntry({ route }: ScreenProps<'Payment'>) {
  // Another reservation is another payment.
  return <Payment key={JSON.stringify(route.params?.orderSheet)} route={route} />;
}

function Payment({ route: { params } }: ScreenProps<'Payment'>) {
  const screen = useNavigation();
  const { html, stage, handleUrlChange, handleMessage } = usePayment(params?.orderSheet, params?.logContext);

  // Whoever has paid must not land on the order sheet again, as if they had not.
  const isPaid = stage === 'paid';
  useBackHandler(() => screen.isFocused(), isPaid);
  useEffect(() => screen.setOptions({ gestureEnabled: !isPaid }), [screen, isPaid]);

  return (
    <View style={[layout.flex, bg.white]}>
      <NavigationTitleCenter navigation={screen} title={t('payment')} showLeftButton={!isPaid} />
      <View style={layout.flex}>
        {html !== undefined && (
          <PageFrame
            aria-label={t('payment')}
            source={{ html }}
            onShouldLoad={handleUrlChange}
            onMessage={handleMessage}
          />
        )}
        {stage !== 'paying' && <LoadingSpinner customStyle={styles.cover} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: color.white } });
