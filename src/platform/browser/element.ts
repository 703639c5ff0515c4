type Tags = HTMLElementTagNameMap;

/** Makes an element with its properties and content. Texts stay texts, whatever they hold. */
export function element<Tag extends keyof Tags>(
  tag: Tag,
  properties: Partial<Tags[Tag]> = {},
  ...content: (Node | string)[]
): Tags[Tag] {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...content);
  return made;
}

export const button = (text: string, onclick: () => void, className = '') =>
  element('button', { type: 'button', className, onclick }, text);
