import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { PageFrameProps } from './contract';

const bridge = `<script>window.sendToApp = (text) => parent.postMessage(text, '*');</script>`;
const frameStyle = { width: '100%', height: '100%', border: 0, display: 'block' };

export const PageFrame = ({ html, script, onMessage, ...view }: PageFrameProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View {...view}>
      <iframe
        ref={frame}
        title={view['aria-label']}
        // Without "allow-same-origin" the page has an origin of its own that nothing else shares.
        sandbox="allow-scripts"
        srcDoc={`${html.replace('<head>', () => `<head>${bridge}`)}<script>${script ?? ''}</script>`}
        style={frameStyle}
      />
    </View>
  );
};
