/*
 * Lists the creators found for the keyword in the route, with FullResults doing the paging and
 * searchCreator reading each page. The tags arrive with their "#" already set by parseTag, so the
 * row only joins them with spaces.
 */
import type { ScreenProps } from '@/components/screens';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { searchCreator } from '../model/shareSearch';
import { FullResults, LargeResult } from './FullResults';

export default function SearchCreator({ route }: ScreenProps<'SearchCreator'>) {
  return (
    <FullResults
      title={t('searchedCreator')}
      keyword={route.params?.keyword}
      searchPage={searchCreator}
      renderRow={({ id, name, image, tags }) => (
        <LargeResult
          source={image}
          name={name}
          tags={tags}
          onClick={() => navigation.navigate('Channel', { bcId: id })}
        />
      )}
    />
  );
}
