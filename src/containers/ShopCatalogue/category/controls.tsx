/*
 * Provides the controls of the category screen: a choice from a sheet, a check box with a text,
 * and a banner for coupons. The first two keep no choice; they draw what the parent passes and
 * report presses, so nothing changes on screen until the parent passes a new value. The banner
 * stands alone and reads its own count.
 */
import { useRef, type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { CheckBox } from '@/components/Form/CheckBox';
import { BasicModalize, type SheetHandle } from '@/components/Sheet';
import { COUPON_ZONE_EVENT_NO } from '@/entities/product/constants';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { getShopEventSummary } from '../exhibition/service';

interface SimpleSelectProps {
  /** What a screen reader calls its sheet. */
  label: string;
  /**
   * The key serves as React key, as mark of the selection and as the value reported, so it must be
   * unique within the list.
   */
  options: (readonly [key: string, label: string])[];
  /**
   * Compared strictly with the option keys, so ids must be passed as strings. A key that matches
   * none leaves all options unchecked.
   */
  selectedKey: string;
  onChange: (key: string) => void;
  children: ReactNode;
}

export function SimpleSelect({ label, options, selectedKey, onChange, children }: SimpleSelectProps) {
  const sheet = useRef<SheetHandle>(null);
  // Closes the sheet and then reports the key. Picking the option that is already chosen reports
  // it as well; for the main category that runs chooseMain again and so returns to "all" of that
  // category.
  function choose(key: string) {
    sheet.current?.close();
    onChange(key);
  }
  return (
    <>
      <Pressable
        role="button"
        hitSlop={layout.hitSlop}
        onPress={() => sheet.current?.open()}
        style={styles.row}
      >
        {children}
      </Pressable>
      <BasicModalize
        ref={sheet}
        aria-label={label}
        contents={options.map(([key, name], index) => (
          <Pressable
            key={key}
            role="radio"
            aria-checked={key === selectedKey}
            onPress={() => choose(key)}
            style={[styles.option, index === options.length - 1 && styles.last]}
          >
            {key === selectedKey && <Image source={images.ic_12_checkmark} style={styles.icon} />}
            <Text style={[key === selectedKey ? font.baseB32 : font.baseR32, c.defaultFontColor]}>
              {name}
            </Text>
          </Pressable>
        ))}
      />
    </>
  );
}

/**
 * The press only calls onPress; checked has to come back changed from the parent for the box to
 * change.
 */
export const StateButton = ({
  checked,
  text,
  onPress,
  pink,
}: {
  checked: boolean;
  text?: string;
  onPress: () => void;
  pink?: boolean;
}) => (
  <Pressable
    role="checkbox"
    aria-checked={checked}
    hitSlop={layout.hitSlop}
    onPress={onPress}
    style={styles.row}
  >
    <CheckBox selected={checked} pink={pink} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/** Leads to the coupon zone while there is something to get. */
export function CouponBanner() {
  // An answer without success gives undefined and not its count, so a refused read looks the same
  // as having no count.
  const { data: count } = useFreshRead(async () => {
    const { success, downloadableCouponCount } = await getShopEventSummary(COUPON_ZONE_EVENT_NO);
    return success ? downloadableCouponCount : undefined;
  });
  // Undefined and 0 both end here, so the banner takes no room unless there is a count. With 3
  // coupons to get, the text is built with 3.
  if (!count) return null;
  return (
    <Pressable
      role="link"
      onPress={() => navigation.navigate('ShopEvent', { eventNo: COUPON_ZONE_EVENT_NO })}
      style={styles.banner}
    >
      <Text style={styles.text}>{t('commerce/category/coupon', count)}</Text>
      <Image source={images.ic_12_next} style={styles.icon} />
    </Pressable>
  );
}

/**
 * The last option alone gets a bottom margin, which keeps it off the lower edge of the sheet.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(6) },
  text: { ...font.baseM26, color: color.gray_800 },
  icon: { width: unit2x(12), height: unit2x(12) },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: unit2x(8),
    height: unit2x(50),
  },
  last: { marginBottom: unit2x(20) },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: unit2x(44),
    marginHorizontal: unit2x(16),
    marginBottom: unit2x(16),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.pink3,
    backgroundColor: color.pink2,
  },
});
