import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

interface CheckBoxProps {
  selected?: boolean;
  size?: number;
  style?: StyleProp<ImageStyle>;
  pink?: boolean;
}

const mark = (selected: boolean, pink: boolean) => {
  if (!selected) return images.check_20_unselected;
  return pink ? images.check_20_unselected_pink : images.check_20_selected;
};

/** Only the mark: what takes the press, and says whether it is checked, is around it. */
export const CheckBox = ({ selected = false, size = unit2x(20), style, pink = false }: CheckBoxProps) => (
  <Image source={mark(selected, pink)} style={[{ width: size, height: size }, style]} />
);
