import { StyleSheet, Text } from 'react-native';
import { isStaging } from '@/config/environment';
import { c, font, unit2x } from '@/theme';

/** Tells testers which record a card shows, in its upper left corner. Other builds show nothing. */
export const StagingLabel = ({ text }: { text: string }) =>
  isStaging() && <Text style={styles.label}>{text}</Text>;

const styles = StyleSheet.create({
  label: {
    ...font.baseB24,
    ...c.white,
    position: 'absolute',
    top: 0,
    left: 0,
    padding: unit2x(6),
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
});
