import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText/RichText';
import { getQueryOptions } from '@/entities/matching/predefinedQueries';
import { usePersonalColor } from '@/entities/personalColor/usePersonalColor';
import { useSkinType } from '@/entities/skinType/useSkinType';
import { useAppSelector } from '@/store/hooks/state';
import { layout, unit2x } from '@/theme';
import { useRefetch, type CardProps } from '../widget';
import { DefaultCosmeticCard } from './DefaultCosmeticCard';
import { cardStyles, CommonCarousel } from './parts';

// The leading blanks are part of the values that the analytics know.
const logProperties = {
  매칭2번카드: { category: ' UP', model: ' MP', type: ' Personal' },
  매칭5번카드: { category: ' UPP', context: ' Click', model: ' MP', type: ' Personal' },
  매칭8번카드: { type: 'Skinmatch_recommend' },
};

function Products({
  query,
  title,
  refreshing,
}: CardProps & { query: keyof typeof logProperties; title: ReactNode }) {
  const { data, error, refetch } = useQuery(getQueryOptions(query));
  useRefetch(refreshing, refetch);
  if (error || !data?.length) return null;
  return (
    <CommonCarousel
      title={title}
      data={data}
      renderItem={({ item }) => <DefaultCosmeticCard data={item} logProperty={logProperties[query]} />}
    />
  );
}

export function ForMyColor(props: CardProps) {
  const nickname = useAppSelector(({ auth }) => auth.nickname);
  const title = (
    <View role="heading" style={cardStyles.head}>
      <View style={styles.greeting}>
        <Text numberOfLines={1} style={[cardStyles.title, styles.nickname]}>
          {nickname}
        </Text>
        <Text style={cardStyles.title}>님이</Text>
      </View>
      <RichText text="[[color=#F917F9]]좋아할 매칭템[[/color]]" style={cardStyles.title} />
    </View>
  );
  return usePersonalColor()?.name ? <Products {...props} query="매칭2번카드" title={title} /> : null;
}

export const ClickedTogether = (props: CardProps) => (
  <Products {...props} query="매칭5번카드" title={'같은 제품을 클릭한 큅플의\n최근 관심 제품'} />
);

export function ForMySkin(props: CardProps) {
  const skinType = useSkinType();
  return skinType ? (
    <Products
      {...props}
      query="매칭8번카드"
      title={`[[color=#23B3FF]]${skinType.name}[[/color]] 피부타입 매칭템`}
    />
  ) : null;
}

const styles = StyleSheet.create({
  greeting: { ...layout.flexRow, paddingRight: unit2x(25) },
  nickname: { flexShrink: 1 },
});
