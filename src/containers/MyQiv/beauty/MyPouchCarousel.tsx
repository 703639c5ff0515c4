/*
 * Shows four boxes of saved items side by side: cosmetics, products, videos and youtubers. Each
 * kind has its own hook, so a box fills as soon as its list and count arrive, without waiting for
 * the others. The lists are reduced to picture addresses, which pouchColumns arranges into cells,
 * and a press opens the pouch on the matching tab.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getYoutubeThumbnailUrl } from '@/store/urls/youtube';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { formatCount, pouchColumns } from './model';
import { useZZimCosmetics, useZZimProducts, useZZimVideo, useZZimYoutubers } from './savedItems';

interface PouchBoxProps {
  tab: 'cosmetics' | 'products' | 'video' | 'youtuber';
  uris?: string[];
  /** Nothing while it isn't known. */
  count?: number;
  /** The picture is wider than the box and shows whole. */
  isWide?: boolean;
}

/**
 * FAINT is declared further down, which works because it is read only on render, after the whole
 * module has run.
 */
const Plus = () => <Image source={images.icon_plus} tintColor={FAINT} style={styles.plus} />;

/**
 * An unknown count and a count of zero look different: unknown leaves a plain empty box, while
 * zero gives a dashed border and, with no pictures, the invitation to add.
 */
function PouchBox({ tab, uris = [], count, isWide }: PouchBoxProps) {
  // The cells come in columns, and a null cell is drawn as a plus. Cells are keyed by position,
  // since null can occur more than once.
  const columns = pouchColumns(uris);
  // Serves as both the visible caption and the accessible label. While the count is unknown, trim
  // removes the space left after the name.
  const caption = `${t(`myPouch/${tab}`)} ${count === undefined ? '' : formatCount(count)}`.trim();
  return (
    <Pressable role="link" aria-label={caption} onPress={() => navigation.navigate('MyPouch', { tab })}>
      <View style={[styles.box, count === 0 && styles.dashed]}>
        {columns.length === 0 && count === 0 && (
          <View style={styles.empty}>
            <Plus />
            <Text style={styles.add}>{t('add')}</Text>
          </View>
        )}
        {columns.map((cells, column) => (
          <View key={column} style={layout.flex}>
            {cells.map((uri, row) => (
              <View key={row} style={styles.cell}>
                {uri === null ? (
                  <Plus />
                ) : (
                  <CachedImage
                    source={{ uri }}
                    contentFit={isWide ? 'contain' : 'cover'}
                    style={StyleSheet.absoluteFill}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
      <Text style={styles.caption}>{caption}</Text>
    </Pressable>
  );
}

/**
 * A list that hasn't arrived stays undefined through ?. and becomes the box's empty default.
 * Products without a picture are dropped, as flatMap flattens the empty array away, so a box can
 * hold fewer pictures than its count says. Of the videos only the first gives a picture, which
 * fits the single wide view.
 */
export function MyPouchCarousel() {
  const { cosmetics, cosmeticsCount } = useZZimCosmetics();
  const { wishProducts, productCount } = useZZimProducts();
  const { video, videoCount } = useZZimVideo();
  const { youtubers, youtubersCount } = useZZimYoutubers();

  return (
    <View style={styles.pouch}>
      <Text role="heading" style={styles.title}>
        {t('myQiv/myPouch')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.boxes}>
        <PouchBox
          tab="cosmetics"
          uris={cosmetics?.map(({ thumbnail }) => thumbnail.uri)}
          count={cosmeticsCount}
        />
        <PouchBox
          tab="products"
          uris={wishProducts?.flatMap(({ thumbnail }) => thumbnail?.uri ?? [])}
          count={productCount}
        />
        <PouchBox
          isWide
          tab="video"
          uris={video?.slice(0, 1).map(({ C06 }) => getYoutubeThumbnailUrl(C06))}
          count={videoCount}
        />
        <PouchBox tab="youtuber" uris={youtubers?.map(({ C02 }) => C02)} count={youtubersCount} />
      </ScrollView>
    </View>
  );
}

/**
 * Has to stay above the styles, which read it while the module loads; moved below them, it would
 * throw.
 */
const FAINT = '#d8d8d8';

/**
 * The box hides its overflow so that pictures filling their cells are cut at the rounded corners.
 * The dashed style comes after the box style where both apply, so its border color wins.
 */
const styles = StyleSheet.create({
  pouch: { paddingVertical: unit2x(20), rowGap: unit2x(12) },
  title: { ...font.baseB32, marginHorizontal: unit2x(16), color: color.gray_800 },
  boxes: { columnGap: unit2x(8), paddingHorizontal: unit2x(16) },
  box: {
    flexDirection: 'row',
    width: unit2x(136),
    height: unit2x(136),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(10),
    overflow: 'hidden',
  },
  dashed: { borderStyle: 'dashed', borderColor: FAINT },
  cell: { ...layout.center, flex: 1, backgroundColor: color.gray_10 },
  empty: { ...layout.center, flex: 1, rowGap: unit2x(6) },
  plus: { width: unit2x(14), height: unit2x(14) },
  add: { ...font.baseR26, color: FAINT },
  caption: { ...font.baseM26, marginTop: unit2x(8), color: color.gray_800 },
});
