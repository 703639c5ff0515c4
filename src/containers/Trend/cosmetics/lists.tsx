/*
 * Lists cosmetics and opens the detail screen of the one pressed. Both exported lists pass their
 * goods through Rows, which adds separators and navigation, and differ in the row they let it
 * draw. A campaign shows a heading, option pictures and tags; a magazine shows brands and video
 * counts.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bd, c, font, layout, unit2x } from '@/theme';
import type { TrendGoods } from '../trend';
import { CampaignTag, CosmeticItem } from './CosmeticItem';
import { identityOf, isRecruitingCosmetics, optionKeyOf } from './goods';

interface ListProps {
  /**
   * Missing and empty differ by list: TrendCosmetics draws nothing for either, TrendVideoCosmetics
   * leaves out its block only when goods are missing.
   */
  goods?: readonly TrendGoods[];
  /** Runs before the cosmetic opens. */
  onClickCosmetic?: (entry: TrendGoods) => void;
}

/**
 * Hands renderRow a ready callback for opening, so the row itself needs to know nothing of
 * navigation.
 */
function Rows({
  goods = [],
  onClickCosmetic,
  renderRow,
}: ListProps & { renderRow: (entry: TrendGoods, open: () => void) => ReactNode }) {
  // One debounced handler serves all rows, rather than one for each.
  const open = useDebouncedPress((entry: TrendGoods) => {
    onClickCosmetic?.(entry);
    // The detail opens on the pressed option, or 0 without one. A count of 3 in rCount starts on
    // movTab; zero or a missing count starts on detailsTab.
    const start = {
      selectedOpt: entry.option ?? 0,
      activeTab: entry.rCount ? 'movTab' : 'detailsTab',
    } as const;
    // The route takes numbers, so the id is parsed: "12_345" becomes shopId 12 and goodsNo 345.
    navigation.push('CosmeticsDetail', { ...identityOf(entry), ...start });
  });
  // The key includes the option, since the same goods can be listed with several. A separator
  // precedes each row but the first, so none trails the list.
  return goods.map((entry, index) => (
    <Fragment key={optionKeyOf(entry)}>
      {index > 0 && <Separator />}
      {renderRow(entry, () => open(entry))}
    </Fragment>
  ));
}

/** What a campaign offers. */
export const TrendCosmetics = ({
  isVisibleRecruiting,
  trendType,
  ...list
}: ListProps & { isVisibleRecruiting: boolean; trendType: string }) =>
  !!list.goods?.length && (
    <View style={styles.block}>
      <Text role="heading" style={[font.baseB32, c.gray_800]}>
        {t('trend/cosmetics/title')}
      </Text>
      <Rows
        {...list}
        renderRow={(entry, open) => (
          <CosmeticItem
            goods={entry}
            onClickNavigate={open}
            showsOptionImage
            head={
              isVisibleRecruiting && isRecruitingCosmetics(entry) && <CampaignTag trendType={trendType} />
            }
          />
        )}
      />
    </View>
  );

/** What a magazine presents, each with the number of its videos. */
export const TrendVideoCosmetics = (list: ListProps) =>
  list.goods && (
    <View style={styles.block}>
      <Rows
        {...list}
        renderRow={(entry, open) => (
          <CosmeticItem
            goods={entry}
            onClickNavigate={open}
            isNameBold={false}
            head={<Text style={[font.baseB26, c.gray_800]}>{entry.brandName}</Text>}
          >
            <View style={styles.videos}>
              <Text style={[font.baseM22, c.primary_skyblue]}>{t('trend/videoCount')}</Text>
              <Text style={[font.numberB28, c.primary_skyblue]}>{entry.rCount ?? 0}</Text>
            </View>
          </CosmeticItem>
        )}
      />
    </View>
  );

const styles = StyleSheet.create({
  block: { gap: unit2x(14), paddingHorizontal: unit2x(12), paddingVertical: unit2x(24) },
  videos: {
    ...layout.center,
    ...bd.primary_skyblue,
    width: unit2x(56),
    height: unit2x(48),
    borderWidth: 1,
    borderRadius: unit2x(6),
  },
});
