import { WebView } from 'react-native-webview';
import type { PageFrameProps } from './contract';

const bridge = 'window.sendToApp = (text) => window.ReactNativeWebView.postMessage(text); true;';

// The page may have led to another site. Older web views name no site at all for a page given as text.
const isFrom = (site: string, sender: string) =>
  sender === 'about:blank' || `${sender}/`.startsWith(`${new URL(site).origin}/`);

export const PageFrame = ({ html, baseUrl, script, onMessage, ...view }: PageFrameProps) => (
  <WebView
    {...view}
    source={{ html, baseUrl }}
    originWhitelist={['*']}
    mixedContentMode="compatibility"
    injectedJavaScriptBeforeContentLoaded={bridge}
    injectedJavaScript={script}
    onMessage={({ nativeEvent }) => {
      if (isFrom(baseUrl, nativeEvent.url)) onMessage?.(nativeEvent.data);
    }}
  />
);
