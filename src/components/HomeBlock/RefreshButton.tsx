/*
 * Swaps the button's icon and label for a small spinner while a refresh runs. A press passes
 * through the debounced handler to `refresh`, which awaits `onRefresh` and then a short pause. The
 * flag from the same hook chooses what the button shows.
 */
import { Image, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { yieldFor } from '@/store/utils/wait';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { LoadingSpinner } from '../Loading';
import { Button } from './Button';

/** So that people see that something happened, however fast it went. */
const AFTERGLOW = 200;

interface RefreshButtonProps {
  label: string;
  onRefresh: () => void | Promise<void>;
  style?: StyleProp<ViewStyle>;
}

/** Fills a block with something new, and spins meanwhile. */
export function RefreshButton({ label, onRefresh, style }: RefreshButtonProps) {
  const [isBusy, refresh] = useBusyCallback(async () => {
    await onRefresh();
    // Awaited inside the busy callback, so the pause lengthens the run itself. If `onRefresh`
    // rejects, this line is not reached.
    await yieldFor(AFTERGLOW);
  });
  return (
    <Button onPress={useDebouncedPress(() => void refresh())} containerStyle={[styles.button, style]}>
      {isBusy ? (
        <LoadingSpinner size="small" />
      ) : (
        <>
          <Image source={images.icon_refresh} style={styles.icon} />
          <Text style={styles.label}>{label}</Text>
        </>
      )}
    </Button>
  );
}

/**
 * The small spinner is `unit2x(30)` high and fits the button's fixed `unit2x(34)`.
 */
const styles = StyleSheet.create({
  button: { height: unit2x(34) },
  icon: { width: unit2x(20), height: unit2x(20), marginRight: unit2x(4) },
  label: { ...font.baseR28, color: color.black3 },
});
