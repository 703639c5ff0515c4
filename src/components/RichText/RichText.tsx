import { useEffect, useMemo } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { logError } from '@/api/logging/errors';
import { font } from '@/theme';
import { parseText, type RichNode, type RichTextMarkup, type TagNode } from './markup';

interface RichTextProps extends Omit<TextProps, 'children'> {
  text?: RichTextMarkup | null;
}

/** Draws a text with style markup in it, such as "[[color=#F917F9]]매칭템[[/color]]". */
export function RichText({ text, ...props }: RichTextProps) {
  const nodes = useMemo(() => read(text), [text]);

  useEffect(() => {
    if (!nodes) logError('tagParser_failure', { text });
  }, [nodes, text]);

  if (!text) return null;
  return <Text {...props}>{nodes ? nodes.map(draw) : text}</Text>;
}

function read(text: string | null | undefined) {
  try {
    return parseText(text);
  } catch {
    return undefined;
  }
}

// Each weight is a font of its own, and a browser would only smear the regular one.
const styleOf = ({ name, value }: TagNode): TextStyle =>
  name === 'fontWeight' && (value === 'bold' || Number(value) >= 600)
    ? { fontFamily: font.baseB28.fontFamily }
    : { [name]: value };

const Tagged = ({ tag }: { tag: TagNode }) => <Text style={styleOf(tag)}>{tag.children.map(draw)}</Text>;

// Runs have no identity but their place.
const draw = (node: RichNode, index: number) =>
  node.type === 'text' ? node.name : <Tagged key={index} tag={node} />;
