/*
 * Draws the search icon of a header, in a light or a dark version, and pushes the search screen
 * through a debounced press.
 */
import { logEvent } from '@/api/logging/analytics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation, { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { images } from '@/theme/images';
import { HeaderIcon } from './buttons';

/** Opens the search from a header. */
export function SearchButton({ isDarkTheme = false }: { isDarkTheme?: boolean }) {
  // Read while rendering, because the press logs after its push, when a fresh read could already
  // name the search.
  const { currentRouteName } = getCurrentRouteName();
  const search = useDebouncedPress(() => {
    navigation.push('Search');
    logEvent('click_navi_search', { place: currentRouteName });
  }, debounceDefaultTime());

  return (
    <HeaderIcon
      source={isDarkTheme ? images.icon_search_dark : images.icon_search}
      label={t('header/search')}
      onPress={search}
    />
  );
}
