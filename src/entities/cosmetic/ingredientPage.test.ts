/*
 * Checks that names are escaped into numeric entities, and that an empty colour or one carrying
 * markup or further declarations leaves the style blank.
 */
import { toIngredientPage } from './ingredientPage';

test.each([
  [{ name: '판테놀', color: '#e8f0d8' }, '<p class="tag" style="background-color:#e8f0d8">판테놀</p>'],
  [{ name: '<b>&', color: '' }, '<p style="background-color:">&#60;b&#62;&#38;</p>'],
  [{ name: 'a', color: 'red"><img src=x>' }, '<p style="background-color:">a</p>'],
  [{ name: 'a', color: 'red;background:url(//x)' }, '<p style="background-color:">a</p>'],
])('%j is written as data', (tag, page) => expect(toIngredientPage([tag])).toBe(page));
