import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, type ComponentType } from 'react';
import { View } from 'react-native';
import type { CameraProps } from './contract';

/**
 * A covered screen's camera is off. Phones have one for the whole app, and a view that lets go of it takes it from
 * all others: the next screen's opens just after.
 */
export const whileShown = (Lens: ComponentType<CameraProps>) =>
  function Camera(props: CameraProps) {
    const isFocused = useIsFocused();
    const mayOpen = useDeferredValue(isFocused, false);
    if (isFocused && mayOpen) return <Lens {...props} />;
    return <View style={[{ backgroundColor: 'black' }, props.style]}>{props.children}</View>;
  };
