import { Pressable, type PressableProps } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { debounceDefaultTime } from '@/store/utils/debounce';

interface TapProps extends Omit<PressableProps, 'onPress'> {
  onPress: (() => void) | undefined;
  /** Milliseconds until it takes the next press. */
  wait?: number;
}

/** What leads somewhere, and does so once however fast it is pressed. */
export function Tap({ onPress, wait = debounceDefaultTime(), ...props }: TapProps) {
  const press = useDebouncedPress(onPress, wait);
  return <Pressable role="button" {...props} onPress={() => press()} />;
}
