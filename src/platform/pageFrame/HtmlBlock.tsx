import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { openPressed, TAP_LASTS } from './addresses';
import type { HtmlBlockProps } from './contract';
import { blockPage, fontFace } from './scripts';

// Packaged files can be had by pages that count as theirs.
const font = fontFace('fonts/QuorvelText-Regular.ttf');

const measure = `new ResizeObserver(() => window.ReactNativeWebView.postMessage(
  document.body.scrollWidth + ' ' + Math.ceil(document.documentElement.getBoundingClientRect().height)
)).observe(document.documentElement); true;`;

// Up to Android 9 a web view inside a scrolling page needs a layer of its own.
const androidLayerType = Platform.OS === 'android' && Platform.Version <= 28 ? 'hardware' : 'none';

export function HtmlBlock({ html, css = '', onSize, onLoad, style, ...view }: HtmlBlockProps) {
  const [contentHeight, setContentHeight] = useState(1);
  const [losses, setLosses] = useState(0);
  const touchedAt = useRef(0);
  return (
    <View
      {...view}
      style={[styles.block, { height: contentHeight }, style]}
      onTouchStart={() => (touchedAt.current = Date.now())}
    >
      <WebView
        key={losses}
        source={{ html: blockPage(html, font + css), baseUrl: 'file:///android_asset/' }}
        originWhitelist={['*']}
        mixedContentMode="compatibility"
        setSupportMultipleWindows={false}
        scrollEnabled={false}
        overScrollMode="never"
        androidLayerType={androidLayerType}
        showsVerticalScrollIndicator={false}
        injectedJavaScript={measure}
        onMessage={({ nativeEvent }) => {
          const [width = NaN, height = NaN] = nativeEvent.data.split(' ').map(Number);
          if (!(width >= 0 && height >= 0)) return;
          setContentHeight(height);
          onSize?.({ width, height });
        }}
        onShouldStartLoadWithRequest={({ url }) => {
          if (Date.now() - touchedAt.current < TAP_LASTS) openPressed(url);
          return url === 'about:blank';
        }}
        onLoadStart={({ nativeEvent: { url } }) => {
          // Android follows a link by itself when the app takes over 250 ms to refuse it.
          if (/^(?!about:|data:|file:)[a-z\d+.-]+:/i.test(url)) setLosses(losses + 1);
        }}
        onLoadEnd={() => onLoad?.()}
        style={styles.page}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: 1, overflow: 'hidden' },
  // Android's web view can crash a screen's transition while it is fully opaque.
  page: { opacity: 0.99, backgroundColor: 'transparent' },
});
