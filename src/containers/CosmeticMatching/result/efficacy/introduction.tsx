import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { GoodsPicture, IconButton, look } from '../../parts';
import type { Report } from '../analysis';
import { openCosmetic } from '../links';
import { Badges } from './parts';

interface MatchingCosmeticProps {
  cosmeticInfo: Report['info'];
  headerTitle: string;
  onClickInfoIcon: () => void;
}

export const MatchingCosmetic = ({
  cosmeticInfo: { cosmetic },
  headerTitle,
  onClickInfoIcon,
}: MatchingCosmeticProps) => (
  <View style={[look.sides, styles.cosmetic]}>
    <Pressable
      role="link"
      aria-label={cosmetic.goodsName}
      onPress={useDebouncedPress(() => openCosmetic(cosmetic, cosmetic.optionNo))}
    >
      <GoodsPicture cosmetic={cosmetic} size={80} />
    </Pressable>
    <RichText text={headerTitle} style={[look.headline, styles.kind]} />
    <IconButton
      source={images.ic_24_info}
      size={20}
      label={t('cosmeticsDetail/popup/ingredient/efficacy')}
      onPress={onClickInfoIcon}
    />
  </View>
);

export const MatchingDescription = ({
  title,
  usefulEfficacyList,
}: {
  title: string;
  usefulEfficacyList: number[];
}) => (
  <View style={[look.sides, styles.description]}>
    <Text style={[look.headline, styles.check]}>{t('check')}</Text>
    <RichText text={title} style={[look.title, look.centred]} />
    {usefulEfficacyList.length > 0 && (
      <>
        <Badges ids={usefulEfficacyList} />
        <Text style={look.note}>{t('cosmetic/matching/result/matched/notice/desc')}</Text>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  cosmetic: { alignItems: 'center', marginBottom: unit2x(30) },
  kind: { marginTop: unit2x(10), marginBottom: unit2x(6) },
  description: {
    rowGap: unit2x(12),
    paddingVertical: unit2x(30),
    marginBottom: unit2x(40),
    backgroundColor: color.gray_10,
  },
  check: { marginBottom: unit2x(8), color: color.matching_blue },
});
