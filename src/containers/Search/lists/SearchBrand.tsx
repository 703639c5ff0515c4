/*
 * Lists the brands found for the keyword in the route by giving FullResults the searchBrand reader
 * and a row that opens the brand. Route params may be missing, in which case FullResults searches
 * with an empty keyword.
 */
import type { ScreenProps } from '@/components/screens';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { searchBrand } from '../model/shareSearch';
import { FullResults, LargeResult } from './FullResults';

/**
 * The picture is fitted with "contain" so that it is shown whole, where LargeResult would by
 * default crop it to fill the circle.
 */
export default function SearchBrand({ route }: ScreenProps<'SearchBrand'>) {
  return (
    <FullResults
      title={t('brandList')}
      keyword={route.params?.keyword}
      searchPage={searchBrand}
      renderRow={({ id, name, image }) => (
        <LargeResult
          source={image}
          imageResizeMode="contain"
          name={name}
          onClick={() => navigation.push('Brand', { brandNo: id })}
        />
      )}
    />
  );
}
