import { StyleSheet } from 'react-native';
import { HtmlBlock } from '@/platform/pageFrame/HtmlBlock';
import { unit2x } from '@/theme';
import { toIngredientPage, type IngredientTag } from './ingredientPage';

interface TaggedIngredientsProps {
  tags: readonly IngredientTag[] | null | undefined;
  fontSize?: number;
  lineHeight?: number;
  gap?: number;
  tagPadding?: number;
  /** Never runs without tags. */
  onLoad?: () => void;
}

const unselectable = [
  '-webkit-touch-callout',
  '-webkit-user-select',
  '-khtml-user-select',
  '-moz-user-select',
  '-ms-user-select',
  'user-select',
]
  .map((property) => `${property}: none;`)
  .join(' ');

/** Names as running text, each on its colour if it has one. */
export function TaggedIngredients({
  tags,
  fontSize = unit2x(13),
  lineHeight = unit2x(25),
  gap = unit2x(4),
  tagPadding = unit2x(2),
  onLoad,
}: TaggedIngredientsProps) {
  if (!tags?.length) return null;
  const css = `html { ${unselectable} }
    p { display: inline; line-height: ${lineHeight}px; font-size: ${fontSize}px; margin-right: ${gap}px; }
    .tag { padding: ${tagPadding}px; }`;
  return (
    <HtmlBlock
      html={toIngredientPage(tags)}
      css={css}
      onLoad={onLoad}
      aria-label={tags.map(({ name }) => name).join(', ')}
      style={[styles.block, styles.protectWebviewCrash]}
    />
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', pointerEvents: 'none' },
  // Android's web view can crash when it is opaque and has no height.
  protectWebviewCrash: { opacity: 0.99, minHeight: 1, overflow: 'hidden' },
});
