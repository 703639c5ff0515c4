/*
 * Shows the search popup as a screen, filled from the route's parameters, and goes back once it is
 * closed or completed.
 */
import { useNavigation } from '@react-navigation/native';
import type { ScreenProps } from '@/components/screens';
import { SearchPopup } from '@/entities/cosmeticPicker/SearchPopup';

export default function SearchPopupScreen({ route: { params } }: ScreenProps<'SearchPopup'>) {
  const navigation = useNavigation();
  return (
    <SearchPopup
      {...params}
      onClose={() => {
        // These handlers stand after the spread and so replace the caller's, which must therefore
        // be called here.
        params?.onClose?.();
        navigation.goBack();
      }}
      onComplete={(items) => {
        params?.onComplete?.(items);
        navigation.goBack();
      }}
    />
  );
}
