import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openPressed } from './addresses';
import type { ContentSize, HtmlBlockProps } from './contract';
import { FONT_FILE } from './font.web';
import { blockPage, fontFace } from './scripts';

const frameStyle = { width: '100%', height: '100%', border: 0, pointerEvents: 'inherit' } as const;

function openOutside(event: MouseEvent) {
  const link = (event.target as Element).closest<HTMLAnchorElement | HTMLAreaElement>('a, area');
  if (!link) return;
  event.preventDefault();
  openPressed(link.href);
}

export function HtmlBlock({ html, css = '', onSize, onLoad, style, ...view }: HtmlBlockProps) {
  const [page, setPage] = useState<Document | null>(null);
  const [height, setHeight] = useState(1);

  const report = useEffectEvent((size: ContentSize) => {
    setHeight(size.height);
    onSize?.(size);
  });
  useEffect(() => {
    if (!page) return undefined;
    const { documentElement: root, body } = page;
    const watcher = new ResizeObserver(() => {
      // A screen that lies under another one has no size at all.
      if (root.offsetWidth > 0)
        report({ width: body.scrollWidth, height: Math.ceil(root.getBoundingClientRect().height) });
    });
    watcher.observe(root);
    page.addEventListener('click', openOutside);
    return () => watcher.disconnect();
  }, [page]);

  return (
    <View {...view} aria-label={undefined} style={[styles.block, { height }, style]}>
      <iframe
        // A frame that is given another page adds a step to the browser's history.
        key={html + css}
        title={view['aria-label']}
        // It can be measured because it shares the app's origin, so no script may ever run in it.
        sandbox="allow-same-origin"
        srcDoc={blockPage(html, fontFace(FONT_FILE) + css)}
        onLoad={({ currentTarget }) => {
          setPage(currentTarget.contentDocument);
          onLoad?.();
        }}
        style={frameStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { minHeight: 1, overflow: 'hidden' } });
