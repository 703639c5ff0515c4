import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isTrusted, isWebAddress, mayLoad, siteOf } from './addresses';
import type { PageFrameProps, PageSource, PageState } from './contract';
import { Cover } from './Cover';
import { readFont } from './font.web';
import { frameAddress } from './frameAddress';
import type { BridgeNote } from './scripts';

export type * from './contract';

const frameStyle = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;
const SANDBOX = 'allow-scripts allow-forms allow-modals';

/** A frame keeps its failures to itself, so the site is asked once more. Most sites only show that they are there. */
const isServed = (url: string) =>
  fetch(url, { method: 'HEAD' })
    .catch(() => fetch(url, { method: 'HEAD', mode: 'no-cors' }))
    .then(
      ({ status }) => status < 500,
      () => false,
    );

/** Another source begins another history. */
export const PageFrame = (props: PageFrameProps) => <Frame key={JSON.stringify(props.source)} {...props} />;

function Frame({
  ref,
  source,
  script,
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
  const frame = useRef<HTMLIFrameElement>(null);
  const [key] = useState(() => crypto.getRandomValues(new Uint32Array(4)).join('-'));
  const [hasLoaded, setLoaded] = useState(false);
  // Each page gets a frame of its own: steps within one would join the browser's history, the app's back key.
  const [visited, setVisited] = useState<PageSource[]>([]);
  const shown = visited.at(-1) ?? source;
  const url = 'uri' in shown ? shown.uri : 'about:blank';
  const isRefused = 'uri' in source && !isWebAddress(source.uri);
  useImperativeHandle(ref, () => ({ goBack: () => setVisited((pages) => pages.slice(0, -1)) }), []);

  const receive = useEffectEvent(
    ({ source: sender, origin, data }: MessageEvent<Partial<BridgeNote> | null>) => {
      if (!sender || sender !== frame.current?.contentWindow || typeof data?.text !== 'string') return;
      const { kind, text } = data;
      if (kind === 'message' && (data.key === key || isTrusted(origin, { source, trustedSites })))
        onMessage?.(text);
      // A blank page would be of the app's origin.
      if (
        kind === 'leave' &&
        mayLoad(text, {
          address: origin,
          isTapped: navigator.userActivation?.isActive ?? false,
          onShouldLoad,
          trustedSites,
        }) &&
        isWebAddress(text)
      ) {
        setVisited((pages) => [...pages, { uri: text }]);
      }
      // A redirect or a posted form can only be told of afterwards.
      if (kind === 'arrive' && text !== url && siteOf(text) === origin) onShouldLoad?.(text);
    },
  );
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const report = useEffectEvent((state: PageState) => onNavigation?.(state));
  useEffect(() => {
    if (!isRefused) report({ url, canGoBack: visited.length > 0 });
  }, [url, visited, isRefused]);

  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    let isOver = false;
    if (isRefused) fail();
    else if (isWebAddress(url)) void isServed(url).then((is) => is || isOver || fail());
    return () => void (isOver = true);
  }, [url, isRefused]);

  return (
    <View {...view} aria-label={undefined} style={[styles.frame, style]}>
      {!isRefused && (
        <iframe
          key={visited.length}
          ref={frame}
          title={view['aria-label']}
          // A page keeps its origin, by which it is known, unless that is the app's.
          sandbox={URL.parse(url)?.origin === location.origin ? SANDBOX : `${SANDBOX} allow-same-origin`}
          allow="autoplay"
          src={frameAddress(shown, { key, script, css })}
          onLoad={() => {
            const page = frame.current?.contentWindow;
            if (css) page?.postMessage({ css }, '*');
            if (css && 'html' in shown) void readFont().then((face) => page?.postMessage({ css: face }, '*'));
            setLoaded(true);
            onLoadEnd?.();
          }}
          style={frameStyle}
        />
      )}
      {!hasLoaded && !isRefused && <Cover>{cover}</Cover>}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1 } });
