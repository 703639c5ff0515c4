/*
 * Provides the page that lists all results of one kind, and the row that such pages share.
 * FullResults turns the given searchPage into a paginated query for the keyword and leaves the
 * drawing of each item to renderRow, so it knows nothing of an item but its numeric id.
 * LargeResult is the usual body of a renderRow: a round picture beside a name, with optional lines
 * below.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { HeaderIcon, HomeButton } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import { CachedImage, type CachedImageProps } from '@/components/Pictures';
import { RecyclingList } from '@/components/RecyclingList';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { defaultQuorvelFilters, type SearchPage } from '../model/shareSearch';
import { Tap } from '../parts/Tap';
import { SearchNotFound } from './SearchNotFound';

interface FullResultsProps<Item> {
  title: string;
  keyword: string | undefined;
  searchPage: SearchPage<Item>;
  renderRow: (item: Item) => ReactElement;
}

/** All of what a strip of the results shows ten of. */
export function FullResults<Item extends { id: number }>({
  title,
  keyword = '',
  searchPage,
  renderRow,
}: FullResultsProps<Item>) {
  // Sort and categories come from the fixed defaults, so the keyword is the part of the question
  // that varies, and it is what triggers a fresh search. A keyword of undefined has already become
  // '' in the parameters.
  const found = usePaginationQueryTemp((page) => searchPage({ ...defaultQuorvelFilters, keyword }, page), {
    refreshDependencies: [keyword],
  });
  // Debounced, so that quick repeated presses do not stack several search screens.
  const searchAnew = useDebouncedPress(() => navigation.push('Search'));

  // Data that is not there yet, or failed to come, shows Waiting with its retry. An empty array is
  // truthy, so a finished search without hits still reaches the list, whose ListEmptyComponent
  // then offers to report the keyword.
  return (
    <Page
      title={title}
      buttons={[
        <HeaderIcon
          key="search"
          source={images.icon_search}
          label={t('header/search')}
          onPress={searchAnew}
        />,
        <HomeButton key="home" />,
      ]}
    >
      {found.data ? (
        <RecyclingList
          pages={found}
          data={found.data}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => renderRow(item)}
          ListEmptyComponent={<SearchNotFound keyword={keyword} prevTab={t('searchText14')} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      ) : (
        <Waiting error={found.hasFailed} onRetry={found.retry} />
      )}
    </Page>
  );
}

interface LargeResultProps {
  source: CachedImageProps['source'];
  name: string;
  subText?: string;
  tags?: readonly string[];
  imageResizeMode?: CachedImageProps['contentFit'];
  onClick: () => void;
}

/**
 * The second circle view repeats the shape on top of the picture to carry the border, which the
 * picture would otherwise cover. The "!!" matters for a subText of '': the bare string would be
 * left outside a Text element, which React Native does not accept. The comparison on tags.length
 * avoids a stray 0 in the same way.
 */
export const LargeResult = ({
  source,
  name,
  subText,
  tags = [],
  imageResizeMode = 'cover',
  onClick,
}: LargeResultProps) => (
  <Tap role="link" onPress={onClick} style={styles.row}>
    <View style={styles.circle}>
      <CachedImage source={source} contentFit={imageResizeMode} style={StyleSheet.absoluteFill} />
      <View style={[styles.circle, layout.thumbBorder]} />
    </View>
    <View style={layout.flex}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {!!subText && (
        <Text numberOfLines={1} style={styles.subText}>
          {subText}
        </Text>
      )}
      {tags.length > 0 && (
        <Text numberOfLines={1} style={styles.tags}>
          {tags.join(' ')}
        </Text>
      )}
    </View>
  </Tap>
);

const styles = StyleSheet.create({
  list: { paddingTop: unit2x(12), paddingBottom: unit2x(12) + bottomSpace },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(10),
    paddingVertical: unit2x(8),
    paddingLeft: unit2x(12),
    paddingRight: unit2x(28),
  },
  circle: { width: unit2x(60), height: unit2x(60), borderRadius: unit2x(30), overflow: 'hidden' },
  name: { ...font.baseM30, color: color.black3 },
  subText: { ...font.baseR26, color: color.gray_400 },
  tags: { ...font.baseR26, marginTop: unit2x(4), color: color.gray_400 },
});
