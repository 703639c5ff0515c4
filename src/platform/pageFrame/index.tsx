import { WebView } from 'react-native-webview';
import type { PageFrameProps } from './contract';

const bridge = 'window.sendToApp = (text) => window.ReactNativeWebView.postMessage(text); true;';

export const PageFrame = ({ html, baseUrl, script, onMessage, ...view }: PageFrameProps) => (
  <WebView
    {...view}
    source={{ html, baseUrl }}
    originWhitelist={['*']}
    mixedContentMode="compatibility"
    injectedJavaScriptBeforeContentLoaded={bridge}
    injectedJavaScript={script}
    onMessage={({ nativeEvent }) => {
      // The page may have led to another one.
      if (nativeEvent.url.startsWith(baseUrl)) onMessage?.(nativeEvent.data);
    }}
  />
);
