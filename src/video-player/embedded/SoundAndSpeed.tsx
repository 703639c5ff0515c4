/*
 * Draws a row with a sound button and, while `showsSpeeds` is set, a button for each entry of
 * `speeds`. It holds no state: presses go out through the two callbacks, and the row looks
 * different only once new `mute` and `playbackRate` props come in.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { bg, c, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ControlButton } from '../controls/ControlButton';

const speeds = [0.5, 0.75, 1, 1.25, 1.5];

interface SoundAndSpeedProps {
  /**
   * The sound button shows the present state but names the action: while this is true the picture
   * is "sound off" and the label says unmute.
   */
  mute: boolean;
  onToggleVolume: () => void;
  playbackRate: number;
  onPlayBackRate: (rate: number) => void;
  showsSpeeds: boolean;
}

export const SoundAndSpeed = ({
  mute,
  onToggleVolume,
  playbackRate,
  onPlayBackRate,
  showsSpeeds,
}: SoundAndSpeedProps) => (
  <View style={styles.row}>
    <ControlButton
      source={mute ? images.icon_30_px_sound_off : images.icon_30_px_sound_on}
      label={t(mute ? 'player/unmute' : 'player/mute')}
      style={styles.sound}
      onPress={onToggleVolume}
    />
    {showsSpeeds &&
      speeds.map((rate) => {
        // The comparison is exact, so a rate outside `speeds`, such as 2, leaves no button marked.
        // A press on the active speed still calls `onPlayBackRate`.
        const isActive = rate === playbackRate;
        return (
          <Pressable
            key={rate}
            role="button"
            aria-pressed={isActive}
            aria-label={t('player/speed', { rate })}
            hitSlop={getHitslop(8, 2, 8, 2)}
            onPress={() => onPlayBackRate(rate)}
            style={[styles.speed, isActive ? bg.gray_850 : bg.gray_100]}
          >
            <Text style={isActive ? [font.baseB24, c.white] : [font.baseR24, c.gray_800]}>{rate}x</Text>
          </Pressable>
        );
      })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(6) },
  sound: { borderRadius: unit2x(15), backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  speed: {
    height: unit2x(24),
    minWidth: unit2x(40),
    paddingHorizontal: unit2x(7),
    borderRadius: unit2x(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
