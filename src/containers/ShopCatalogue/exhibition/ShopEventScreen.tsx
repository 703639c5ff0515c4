/*
 * Shows the exhibition named by the route as a screen of its own, with the share button in the
 * page's header once the detail is there.
 */
import { StyleSheet } from 'react-native';
import { AnimatedTopButton, ShareButton } from '@/components/Header';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { SCROLL_OFFSET, useTopButton } from '@/components/Scroll';
import { unit2x } from '@/theme';
import type { ShopEventRow } from './model';
import { ShopEventRenderer } from './ShopEventRenderer';
import { useShareShopEvent, useShopEvent } from './useShopEvent';

export default function ShopEventScreen({ route }: ScreenProps<'ShopEvent'>) {
  // Opened without params, the screen asks for number 0.
  const event = useShopEvent(route.params?.eventNo ?? 0);
  const share = useShareShopEvent(event.shopEventDetail);
  // Both halves must come from the same call, so that the button scrolls the list whose offset it
  // follows.
  const { list, button } = useTopButton<ShopEventRow>(SCROLL_OFFSET);
  return (
    <Page
      showHeaderBottom={false}
      buttons={event.shopEventDetail ? [<ShareButton key="share" onClickButton={share} />] : []}
    >
      <ShopEventRenderer {...event} {...list} />
      <AnimatedTopButton {...button} customButtonContainerStyle={styles.topButton} />
    </Page>
  );
}

const styles = StyleSheet.create({ topButton: { bottom: unit2x(35) } });
