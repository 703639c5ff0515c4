import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { AboveKeyboard } from '../keyboard/AboveKeyboard';
import { isForApps, isHeard, isWebAddress, mayLoad, TAP_LASTS } from './addresses';
import type { PageFrameProps, PageSource } from './contract';
import { Cover } from './Cover';
import { injectStyle } from './scripts';

export type * from './contract';

const bridge = `window.sendToApp = (text) => window.ReactNativeWebView.postMessage(text);
window.leadTo = (url) => location.assign(url); true;`;

const toRequest = (source: PageSource) =>
  'html' in source || source.form === undefined
    ? source
    : { uri: source.uri, method: 'POST', body: source.form };

export function PageFrame({
  ref,
  source,
  script = '',
  css,
  cover,
  trustedSites,
  onMessage,
  onShouldLoad,
  onNavigation,
  onLoadEnd,
  onError,
  style,
  ...view
}: PageFrameProps) {
  const page = useRef<WebView>(null);
  // One with a size of its own is kept in view by what holds it, such as a sheet.
  const Frame = style ? View : AboveKeyboard;
  const address = useRef('');
  const touchedAt = useRef(0);
  const [hasLoaded, setLoaded] = useState(false);
  useImperativeHandle(ref, () => ({ goBack: () => page.current?.goBack() }), []);

  const isText = 'html' in source;
  const isRefused = !isText && !isWebAddress(source.uri);
  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (isRefused) fail();
  }, [isRefused]);

  // Android asks about links and redirects, never about posted forms: their pages are just there.
  const hearOf = (url: string) => isWebAddress(url) && onShouldLoad?.(url);

  return (
    <Frame {...view} style={[styles.frame, style]} onTouchStart={() => (touchedAt.current = Date.now())}>
      {!isRefused && (
        <WebView
          ref={page}
          source={toRequest(source)}
          originWhitelist={['*']}
          mixedContentMode="compatibility"
          // A new window would load without asking.
          setSupportMultipleWindows={false}
          allowsInlineMediaPlayback
          mediaPlaybackRequiresUserAction={false}
          showsVerticalScrollIndicator={false}
          injectedJavaScriptBeforeContentLoaded={bridge}
          injectedJavaScript={`${bridge}${css ? injectStyle(css) : ''}${isText ? script : ''}\ntrue;`}
          onMessage={({ nativeEvent: { url, data } }) => {
            if (isHeard(url, address.current, { source, trustedSites })) onMessage?.(data);
          }}
          onShouldStartLoadWithRequest={({ url }) =>
            mayLoad(url, {
              address: address.current,
              isTapped: Date.now() - touchedAt.current < TAP_LASTS,
              onShouldLoad,
              trustedSites,
            })
          }
          onLoadStart={({ nativeEvent }) => {
            // An error page took the place of the one that led there, and it may still have much to do.
            if (isForApps(nativeEvent.url)) page.current?.goBack();
          }}
          onNavigationStateChange={({ url, canGoBack }) => {
            address.current = url;
            hearOf(url);
            onNavigation?.({ url, canGoBack });
          }}
          onLoadEnd={() => {
            setLoaded(true);
            onLoadEnd?.();
          }}
          onError={(event) => {
            if (isForApps(event.nativeEvent.url)) event.preventDefault();
            else onError?.();
          }}
          onHttpError={({ nativeEvent: { url, statusCode } }) => {
            if (statusCode < 500) return;
            // It comes before the page, whose address may say more than its failure.
            hearOf(url);
            onError?.();
          }}
        />
      )}
      {!hasLoaded && !isRefused && <Cover>{cover}</Cover>}
    </Frame>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1 } });
