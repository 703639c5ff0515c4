/*
 * Draws the top of a balance history: a caption with a guide icon beside it, and below them
 * whatever the caller passes as the balance. The icon only reports the tap, so opening the guide
 * stays with the screen.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import type { PackagedImage } from '@/theme/images';

interface BalanceHeaderProps {
  label: string;
  /**
   * Given by the caller, so each kind of balance can have its own icon.
   */
  guideIcon: PackagedImage;
  onClickGuideIcon: () => void;
  children: ReactNode;
}

export const BalanceHeader = ({ label, guideIcon, onClickGuideIcon, children }: BalanceHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.holding}>
      <Text style={styles.label}>{label}</Text>
      <Pressable
        role="button"
        aria-label={t('popup/qivpoint/title')}
        hitSlop={layout.largeHitSlop}
        onPress={onClickGuideIcon}
      >
        <Image source={guideIcon} style={styles.info} />
      </Pressable>
    </View>
    {children}
  </View>
);

/**
 * Exported because the amount is drawn by the callers as children, and sharing the style keeps the
 * balances alike.
 */
export const balanceText = { ...font.baseB56, color: color.primary_pink };

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: unit2x(16),
    paddingTop: unit2x(16),
    paddingBottom: unit2x(24),
    rowGap: unit2x(4),
  },
  holding: { ...layout.flexRow, columnGap: unit2x(4) },
  label: { ...font.baseM28, color: color.gray_800 },
  info: { width: unit2x(18), height: unit2x(18) },
});
