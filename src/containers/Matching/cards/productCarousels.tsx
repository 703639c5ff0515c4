/*
 * Builds the product carousels that rest on predefined queries. carouselOf joins a query name with
 * a hook that supplies the title and returns a component; Products is mounted only once that title
 * exists, and it fetches and draws the tiles. The query name also selects the properties that go
 * along to the product's page for analytics.
 */
import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText/RichText';
import { getQueryOptions } from '@/entities/matching/predefinedQueries';
import { usePersonalColor } from '@/entities/personalColor/usePersonalColor';
import { useSkinType } from '@/entities/skinType/useSkinType';
import { useAppSelector } from '@/store/hooks/state';
import { color, font, layout, unit2x } from '@/theme';
import { useRefetch, type CardProps } from '../widget';
import { DefaultCosmeticCard } from './DefaultCosmeticCard';
import { cardStyles, CommonCarousel } from './parts';

// The leading blanks are part of the values that the analytics know.
const logProperties = {
  매칭2번카드: { category: ' UP', model: ' MP', type: ' Personal' },
  매칭5번카드: { category: ' UPP', context: ' Click', model: ' MP', type: ' Personal' },
  매칭8번카드: { type: 'Skinmatch_recommend' },
};

/**
 * The query's type is limited to the keys of logProperties, so a new carousel needs an entry there
 * before it compiles.
 */
function Products({
  query,
  title,
  refreshing,
}: CardProps & { query: keyof typeof logProperties; title: ReactNode }) {
  const { data, error, refetch } = useQuery(getQueryOptions(query));
  // Connects the refreshing flag to this query, which is made here directly and not through
  // useWidget.
  useRefetch(refreshing, refetch);
  // TanStack Query keeps earlier data when a later fetch fails, but the error is checked first, so
  // the card disappears even then.
  if (error || !data?.length) return null;
  return (
    <CommonCarousel
      title={
        typeof title === 'string' ? (
          <RichText role="heading" text={title} style={[styles.title, cardStyles.head]} />
        ) : (
          title
        )
      }
      data={data}
      renderItem={({ item }) => <DefaultCosmeticCard data={item} logProperty={logProperties[query]} />}
    />
  );
}

/**
 * The nickname may shrink and is cut to one line, so a long one loses its end while 님이 after it
 * stays readable.
 */
function useColorTitle() {
  const nickname = useAppSelector(({ auth }) => auth.nickname);
  const title = (
    <View role="heading" style={cardStyles.head}>
      <View style={styles.greeting}>
        <Text numberOfLines={1} style={[styles.greets, styles.nickname]}>
          {nickname}
        </Text>
        <Text style={styles.greets}>님이</Text>
      </View>
      <RichText text="[[color=#F917F9]]좋아할 매칭템[[/color]]" style={styles.greets} />
    </View>
  );
  // The colour's name isn't part of the title; it only tells whether the user has a personal
  // colour. Without one the result is undefined and the card stays away.
  return usePersonalColor()?.name ? title : undefined;
}

/**
 * Returns markup as a string, which Products draws with RichText, or the empty value of the hook
 * when no skin type is known.
 */
function useSkinTitle() {
  const skinType = useSkinType();
  return skinType && `[[color=#23B3FF]]${skinType.name}[[/color]] 피부타입 매칭템`;
}

/** Without a title the card is not for this person, and asks for nothing. */
const carouselOf = (query: keyof typeof logProperties, useTitle: () => ReactNode) =>
  function ProductCarousel(props: CardProps) {
    // A hook despite being a parameter: each component keeps the one it was made with, so the
    // order of hooks never varies.
    const title = useTitle();
    return title ? <Products {...props} query={query} title={title} /> : null;
  };

/**
 * Made once at module level. A component created during rendering would be a new type each time,
 * and React would mount it afresh and lose its state.
 */
export const 나의퍼컬추천제품캐러셀 = carouselOf('매칭2번카드', useColorTitle);
/**
 * This title is fixed, so unlike its two neighbours the card doesn't wait for the user's type.
 */
export const 같은퍼컬제품클릭한유저의관심제품캐러셀 = carouselOf(
  '매칭5번카드',
  () => '같은 제품을 클릭한 큅플의\n최근 관심 제품',
);
export const 같은스킨제품클릭한유저의관심제품캐러셀 = carouselOf('매칭8번카드', useSkinTitle);

const styles = StyleSheet.create({
  title: { ...font.baseB36, lineHeight: unit2x(22), color: color.gray_850 },
  greets: { ...font.basePB36, lineHeight: unit2x(22), color: color.gray_900 },
  greeting: { ...layout.flexRow, paddingRight: unit2x(25) },
  nickname: { flexShrink: 1 },
});
