import { View, type ModalProps } from 'react-native';
import { useIsShown } from '@/store/hooks/useIsShown';
import { layout } from '@/theme';
import { PressGuard } from '../Layout';
import { Modal } from '../Modal';

interface DimmedModalProps extends Pick<ModalProps, 'visible' | 'onRequestClose' | 'children'> {
  'aria-label': string;
  /** How dark the screen behind it turns, from 0 to 1. */
  dimming?: number;
}

/** Fades in over the whole screen, with its children in the middle. It goes and comes back with its screen. */
export const DimmedModal = ({ dimming = 0.7, visible = true, children, ...modal }: DimmedModalProps) => (
  <Modal transparent statusBarTranslucent animationType="fade" visible={useIsShown() && visible} {...modal}>
    <View style={[layout.flex, layout.center, { backgroundColor: `rgba(0, 0, 0, ${dimming})` }]}>
      {children}
      <PressGuard rise={300} />
    </View>
  </Modal>
);
