/*
 * Loads a cosmetic's detail and shows it under a header that leads to its main page. The chosen
 * option lives here, above Tabs, because the header's press needs it as well as the tabs. Until a
 * fitting answer is there, a waiting view takes the place of the tabs and offers a retry once
 * loading has ended.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { needed } from '@/api/graphql/answer';
import { goodsDetail } from '@/api/graphql/goods';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useReviewRevision } from '@/entities/review/useReviewRevision';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import app, { getCurrentRouteName } from '@/store/navigation';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { color } from '@/theme';
import { CosmeticsMultiTabHeader } from './bars';
import { Tabs } from './Tabs';

/** The dark page of a cosmetic: its videos, its reviews and its pictures, under one player. */
export default function CosmeticsMultiTab({ route: { params } }: ScreenProps<'CosmeticsMultiTab'>) {
  const { shopId, goodsNo } = params;
  const [optionId, setOptionId] = useState(params.optionId ?? 0);
  const navigation = useNavigation();
  const [revision] = useReviewRevision();
  // The revision is part of the key, so a change in the reviews asks for the detail again, just as
  // another cosmetic does.
  const {
    latest: detail,
    isLoading,
    retry,
  } = useLoad(() => needed(goodsDetail(shopId, goodsNo)), `${shopId}_${goodsNo}_${revision}`);
  // May be undefined at each step. Its shopId and goodsNo are compared with the route's below, so
  // an answer for another cosmetic is not drawn under this header.
  const cosmetic = detail?.detail?.info;

  const onClickGotoCosmetics = useDebouncedPress(() => {
    // The route is read at the press. Going back avoids stacking a second CosmeticsDetail on the
    // one beneath, but passes no option along; the push does.
    if (params.from && getCurrentRouteName().prevRouteName === 'CosmeticsDetail') navigation.goBack();
    else app.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: optionId });
  });

  return (
    <View style={styles.page}>
      <CosmeticsMultiTabHeader
        imageUri={makeGoodsDefaultRepImage(shopId, goodsNo)}
        onClickGotoCosmetics={onClickGotoCosmetics}
      />
      {detail && cosmetic?.shopId === shopId && cosmetic.goodsNo === goodsNo ? (
        <Tabs
          goodsDetailResult={detail}
          cosmetic={cosmetic}
          params={params}
          optionId={optionId}
          onChangeOption={setOptionId}
        />
      ) : (
        <Waiting isDark error={!isLoading} onRetry={retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.gray_850 } });
