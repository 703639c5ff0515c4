import { useNavigation } from '@react-navigation/native';
import { t } from '@/store/texts';
import { ImageLabel } from './ImageLabel';

const guides = {
  cosmetic: { button: 'save/recent/carousel/empty/button/ranking', tab: 'Rank' },
  product: { button: 'save/recent/carousel/empty/button/shopping', tab: 'Store' },
} as const;

/** An empty list with the way to the tab that can fill it. */
export function NothingYet({ of, desc }: { of: keyof typeof guides; desc: string }) {
  const navigation = useNavigation();
  const { button, tab } = guides[of];
  return <ImageLabel desc={desc} buttonText={t(button)} onButtonPress={() => navigation.navigate(tab)} />;
}
