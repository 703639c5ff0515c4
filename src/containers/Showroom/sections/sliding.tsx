/*
 * Presents two tabs: one with carousels and a horizontal scroll view, the other with a masonry
 * list that can be refreshed by pulling. The tab index lives in `Content`, which passes it to the
 * tab view and picks the scene by route key. Inside the first tab, the looping carousel reports
 * its index upwards, and the dots and the caption are drawn from that number. The second tab
 * imitates a reload with a timer and keeps its posts unchanged.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Carousel, PageDots, type CarouselRef } from '@/components/Carousel';
import { MasonryList } from '@/components/MasonryList';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { TabView, type TabBarProps } from '@/components/TabView';
import { bg, c, font, layout, unit2x } from '@/theme';

export const title = '넘겨 보기';

/**
 * The names double as React keys in the horizontal scroll view, so they have to stay distinct.
 */
const seasons = [
  { name: '봄', backgroundColor: '#ffe3d3' },
  { name: '여름', backgroundColor: '#dcecff' },
  { name: '가을', backgroundColor: '#f0dcc0' },
  { name: '겨울', backgroundColor: '#e6dcff' },
];

/**
 * The card has `flex: 1` and no size of its own, so it takes its room from the parent, such as a
 * `tile`. A `name` written after the spread wins over the one in the data, which is how the scroll
 * view shows "봄 팔레트" in place of "봄".
 */
const Card = ({ name, backgroundColor }: (typeof seasons)[number]) => (
  <View style={[styles.card, { backgroundColor }]}>
    <Text style={[font.baseB28, c.black3]}>{name}</Text>
  </View>
);

/**
 * The `index` state mirrors the first carousel through `onIndexChange` and is zero-based, so the
 * caption adds 1. The row below goes the other way: it asks the carousel through the ref to scroll
 * to index 0, and does not set `index` itself.
 */
function Carousels() {
  const carousel = useRef<CarouselRef>(null);
  const [index, setIndex] = useState(0);
  const [presses, setPresses] = useState(0);
  return (
    <Page>
      <Shelf name="Carousel loop, PageDots">
        <Carousel
          ref={carousel}
          data={seasons}
          width={unit2x(330)}
          height={unit2x(100)}
          loop
          onIndexChange={setIndex}
          renderItem={({ item }) => (
            <Pressable role="button" style={layout.flex} onPress={() => setPresses(presses + 1)}>
              <Card {...item} />
            </Pressable>
          )}
        />
        <PageDots count={seasons.length} index={index} style={styles.dots} />
        <Text style={[font.baseR24, c.gray_400]}>{`${index + 1}번째 장, ${presses}번 눌렀어요`}</Text>
      </Shelf>
      <PressRow text="첫 장으로" onPress={() => carousel.current?.scrollTo({ index: 0, animated: true })} />
      <Shelf name="Carousel layout, autoplayInterval" isWide>
        <Carousel
          data={seasons}
          width={unit2x(360)}
          height={unit2x(120)}
          loop
          autoplayInterval={2000}
          layout={{ type: 'parallax', offset: unit2x(100), scale: 0.8, adjacentScale: 0.65 }}
          renderItem={({ item }) => <Card {...item} />}
        />
      </Shelf>
      <Shelf name="Carousel vertical">
        <Carousel
          data={seasons}
          width={unit2x(330)}
          height={unit2x(20)}
          vertical
          loop
          scrollEnabled={false}
          autoplayInterval={1000}
          renderItem={({ item }) => (
            <Pressable role="link">
              <Text style={[font.baseB28, c.primary_pink]}>{item.name}의 색</Text>
            </Pressable>
          )}
        />
      </Shelf>
      <Shelf name="ScrollView horizontal" isWide>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {seasons.map((season) => (
            <View key={season.name} style={styles.tile}>
              <Card {...season} name={`${season.name} 팔레트`} />
            </View>
          ))}
        </ScrollView>
      </Shelf>
    </Page>
  );
}

/**
 * Heights are computed and not random, so the layout is the same on each run. The remainder lies
 * between 0 and 109, which gives 90 to 199 before `unit2x`: id 0 gives 90, id 1 gives 143, id 2
 * gives 196, and id 3 wraps round (159 % 110 = 49) to 139.
 */
const posts = Array.from({ length: 200 }, (_, id) => ({ id, height: unit2x(90 + ((id * 53) % 110)) }));

function Columns() {
  const [refreshes, setRefreshes] = useState(0);
  const [refreshing, setRefreshing] = useState(false);
  // Raises the flag at once and lowers it after 600 ms, when the counter goes up as well. The
  // counter uses an updater because the callback runs later than the render that created it.
  function refresh() {
    setRefreshing(true);
    setTimeout(() => {
      setRefreshing(false);
      setRefreshes((count) => count + 1);
    }, 600);
  }
  return (
    <MasonryList
      data={posts}
      keyExtractor={({ id }) => String(id)}
      refreshing={refreshing}
      onRefresh={refresh}
      above={[
        <View key="head" style={styles.head}>
          <Text style={[font.baseR24, c.gray_400]}>{`당겨서 ${refreshes}번 새로 고쳤어요`}</Text>
        </View>,
      ]}
      renderItem={({ item }) => (
        <View style={[styles.post, bg.gray_50, { height: item.height }]}>
          <Text style={[font.baseR26, c.black3]}>{`글 ${item.id + 1}`}</Text>
        </View>
      )}
    />
  );
}

/**
 * `renderScene` compares the key with 'carousels' and sends other keys to `Columns`, so a third
 * route needs a branch of its own there.
 */
const routes = [
  { key: 'carousels', title: 'Carousel' },
  { key: 'columns', title: 'MasonryList' },
];

/**
 * Keeps no state: the selected tab is the one whose position equals `navigationState.index`, which
 * sets both the colour and `aria-selected`. A press passes the route's key, not its position, to
 * `jumpTo`.
 */
const Bar = ({ navigationState, jumpTo }: TabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {navigationState.routes.map((route, index) => (
      <Pressable
        key={route.key}
        role="tab"
        aria-selected={index === navigationState.index}
        style={styles.card}
        onPress={() => jumpTo(route.key)}
      >
        <Text style={[font.baseB28, index === navigationState.index ? c.black3 : c.gray6]}>
          {route.title}
        </Text>
      </Pressable>
    ))}
  </View>
);

/**
 * Owns the tab index. `routes` sits outside the component, so the same array is handed over on
 * each render while the index changes.
 */
export function Content() {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderTabBar={(bar) => <Bar {...bar} />}
      renderScene={({ route }) => (route.key === 'carousels' ? <Carousels /> : <Columns />)}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: unit2x(40) },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: unit2x(12) },
  dots: { marginVertical: unit2x(10) },
  tile: { width: unit2x(140), height: unit2x(60), marginLeft: unit2x(15) },
  head: { padding: unit2x(15) },
  post: { marginBottom: unit2x(14), padding: unit2x(12), borderRadius: unit2x(12) },
});
