import { StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { efficacyDict } from '@/entities/cosmetic/efficacy';
import { getSkinMatchingEfficacyImage } from '@/store/urls/media';
import { c, color, unit2x } from '@/theme';
import { look } from '../../parts';

export const Title = ({ children }: { children: string }) => (
  <Text role="heading" style={look.title}>
    {children}
  </Text>
);

export const Nothing = ({ children }: { children: string }) => (
  <View style={[boxes.panel, styles.nothing]}>
    <Text style={[look.text, look.centred, c.gray_400]}>{children}</Text>
  </View>
);

export const Badges = ({ ids }: { ids: readonly number[] }) => (
  <View style={boxes.pairs}>
    {ids.map((id) => (
      <CachedImage
        key={id}
        role="img"
        aria-label={efficacyDict[id]?.efficacyName}
        source={{ uri: getSkinMatchingEfficacyImage(`${id}w`) }}
        style={styles.badge}
      />
    ))}
  </View>
);

export const boxes = StyleSheet.create({
  panel: { rowGap: unit2x(10), padding: unit2x(15), borderRadius: unit2x(5), backgroundColor: color.gray_10 },
  pairs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: unit2x(10) },
});

const styles = StyleSheet.create({
  nothing: { height: unit2x(60), justifyContent: 'center' },
  badge: { width: unit2x(158), height: unit2x(40), borderRadius: unit2x(5) },
});
