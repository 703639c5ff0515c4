/*
 * Shows the popular cosmetics of one type at a time, with two rows of chips to choose the type.
 * The exported cards get the chip rows from a hook fed with the user's own type and pass them to
 * PopularCosmetics. There the chosen chip becomes cateId, which drives the request, the
 * highlighted chip and the link to the rankings. The chips belong to the carousel's title, so they
 * stay usable while products load or after a failure.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View, type FlatList } from 'react-native';
import type { WidgetProduct } from '@/api/endpoints/widget';
import { Button } from '@/components/HomeBlock/Button';
import { LoadingSpinner } from '@/components/Loading';
import { usePersonalColor } from '@/entities/personalColor/usePersonalColor';
import { useSkinType } from '@/entities/skinType/useSkinType';
import { useAreCodesLoaded } from '@/store/hooks/useCodeRows';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { cardRequest, topicOf, useWidget, type CardProps, type Topic } from '../widget';
import type { ChipRows } from './chips';
import { DefaultCosmeticCard } from './DefaultCosmeticCard';
import { CommonCarousel, Title } from './parts';
import { usePopularCosmeticsByPersonalColor, usePopularCosmeticsBySkin } from './usePopularCosmetics';

const logProperty = { type: 'Popular' };

/**
 * The last item of the row, which opens the rankings at the type chosen in the chips. It is as
 * high as a product's picture, so the arrow lines up with the pictures and not with whole tiles.
 */
const ListFooterComponent = ({ cateId }: { cateId: string }) => (
  <Pressable
    role="button"
    hitSlop={layout.hitSlop}
    style={styles.more}
    onPress={() => navigation.navigate('Rank', { cateId })}
  >
    <View style={styles.circle}>
      <Image source={images.ic_12_next} style={styles.next} />
    </View>
    <Text style={styles.grey}>{t('readMore')}</Text>
  </Pressable>
);

/**
 * Takes the place of the products after a failure. It shares the waiting style with
 * LoadingComponent, so switching between the two on a retry doesn't change the card's height.
 */
const ReFetchingComponent = ({ refreshButton }: { refreshButton: () => void }) => (
  <View style={styles.waiting}>
    <Text style={styles.grey}>{t('matching/recent/popular/error')}</Text>
    <Button fill round containerStyle={styles.again} onPress={refreshButton}>
      <Image source={images.matching_reload} style={styles.reload} />
      <Text style={[font.baseM26, c.white]}>{t('새로고침')}</Text>
    </Button>
  </View>
);

const LoadingComponent = () => (
  <View style={styles.waiting}>
    <LoadingSpinner />
  </View>
);

function PopularCosmetics({
  topic,
  groupList,
  refreshing,
}: CardProps & { topic: Topic; groupList: ChipRows }) {
  // A choice holds for the rows in which it was made: new rows start from their first chip.
  const [choice, setChoice] = useState<{ id: string; groupList: ChipRows }>();
  // The rows are compared by identity, so whoever supplies groupList must return the same array
  // until its content really changes; a new array on each render would drop the choice at once.
  // Without a valid choice the first chip of the first row counts, and with no chip there the id
  // is an empty string, which means there is nothing to ask for.
  const cateId = choice?.groupList === groupList ? choice.id : (groupList[0][0]?.id ?? '');
  const row = useRef<FlatList<WidgetProduct>>(null);
  const areCodesLoaded = useAreCodesLoaded();

  // The chip's id is part of the request, so each type has its own answer. The request is held
  // back while there is no chip.
  const { data, isError, isFetching, refetch } = useWidget(
    {
      ...cardRequest(topic === 'skin' ? 'PopularCosmeticsSkin' : 'PopularCosmeticsPersonalColor'),
      option: cateId,
      topic: topicOf(topic),
      language: 'ko',
      method: 'RECOMMENDATION_BY_BEAUTY',
    },
    refreshing,
    { enabled: cateId !== '' },
  );
  // No chip can mean two things: the codes are still loading, which shows the spinner, or they are
  // there and yield none, which hides the card. The check stands below all the hooks so that their
  // order stays the same.
  if (!cateId) return areCodesLoaded ? null : <LoadingComponent />;

  // The rows are stored with the id so that the comparison above can tell when the choice is
  // outdated. The same list instance shows every type and would keep its offset, so it is scrolled
  // back to the start for the new products.
  function choose(chosen: string) {
    setChoice({ id: chosen, groupList });
    row.current?.scrollToOffset({ offset: 0, animated: true });
  }

  // The spinner or the retry button appears only while there is no data, so a failed refresh
  // leaves products already loaded in place. An error counts only once fetching has stopped; after
  // a press on the retry button the spinner therefore replaces the message.
  const head = (
    <>
      <Title text={t(`matching/recent/popular/title/${topic}`)} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View role="radiogroup" style={styles.rows}>
          {groupList.map((chips, place) => (
            <View key={place} style={styles.chips}>
              {chips.map((chip) => (
                <Pressable
                  key={chip.id}
                  role="radio"
                  aria-checked={chip.id === cateId}
                  style={[styles.chip, chip.id === cateId && styles.chosen]}
                  onPress={() => choose(chip.id)}
                >
                  <Text style={[font.baseM26, chip.id === cateId ? c.white : c.defaultFontColor]}>
                    {chip.name}
                  </Text>
                </Pressable>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      {!data &&
        (isError && !isFetching ? (
          <ReFetchingComponent refreshButton={() => void refetch()} />
        ) : (
          <LoadingComponent />
        ))}
    </>
  );

  // While data is undefined the list is simply empty below the head. The footer waits for at least
  // one product, otherwise the link to the rankings would stand alone under the spinner.
  return (
    <CommonCarousel
      ref={row}
      title={head}
      data={data?.productList}
      renderItem={({ item }) => <DefaultCosmeticCard data={item} logProperty={logProperty} />}
      ListFooterComponent={data?.productList?.length ? <ListFooterComponent cateId={cateId} /> : null}
    />
  );
}

/**
 * The own type may still be unknown here; the chips are then arranged without it, and one chosen
 * at random leads.
 */
export function PopularCosmeticsSkin(props: CardProps) {
  const { groupList } = usePopularCosmeticsBySkin({ matchingInfo: useSkinType() });
  return <PopularCosmetics {...props} topic="skin" groupList={groupList} />;
}

export function PopularCosmeticsPersonalColor(props: CardProps) {
  const { groupList } = usePopularCosmeticsByPersonalColor({ matchingInfo: usePersonalColor() });
  return <PopularCosmetics {...props} topic="personalColor" groupList={groupList} />;
}

const styles = StyleSheet.create({
  rows: { gap: unit2x(6), paddingHorizontal: unit2x(15), paddingBottom: unit2x(16) },
  chips: { flexDirection: 'row', gap: unit2x(6) },
  chip: {
    ...layout.center,
    height: unit2x(32),
    paddingHorizontal: unit2x(13),
    borderRadius: unit2x(16),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  chosen: { borderColor: color.gray_850, backgroundColor: color.gray_850 },
  waiting: { ...layout.center, height: unit2x(219), gap: unit2x(14) },
  again: { height: unit2x(36), paddingHorizontal: unit2x(16), gap: unit2x(4) },
  reload: { width: unit2x(16), height: unit2x(16) },
  more: { ...layout.center, width: unit2x(80), height: unit2x(136), gap: unit2x(8) },
  circle: {
    ...layout.center,
    width: unit2x(40),
    height: unit2x(40),
    borderRadius: unit2x(20),
    backgroundColor: color.gray_50,
  },
  next: { width: unit2x(12), height: unit2x(12) },
  grey: { ...font.baseR26, color: color.gray_400, textAlign: 'center' },
});
