/*
 * Draws one sample line for each key of `font`, so a font added to the theme appears here without
 * a change.
 */
import { Text } from 'react-native';
import { Page, Shelf } from '@/components/Shelf';
import { c, font, type FontName } from '@/theme';

export const title = '글자';

const sample = (name: FontName) => (name.startsWith('number') ? '12,900원  4.8' : '오늘 피부는 어때요?');

export const Content = () => (
  <Page>
    {(Object.keys(font) as FontName[]).map((name) => (
      <Shelf key={name} name={name}>
        <Text style={[font[name], c.black3]}>{sample(name)}</Text>
      </Shelf>
    ))}
  </Page>
);
