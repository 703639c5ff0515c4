import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { LoadingSpinner } from '@/components/Loading';
import { Waiting } from '@/components/Page';
import { PageFrame, type PageFrameProps } from '@/platform/pageFrame';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { actOnPageMessage, ownSites, readPageMessage, type WebViewerMessage } from './pageMessages';

interface LinkableWebViewProps extends Pick<PageFrameProps, 'ref' | 'css' | 'onNavigation'> {
  uri: string;
  /** Sees each message first; with false nothing of it is done. */
  accepts?: (message: WebViewerMessage) => boolean;
}

/** A web page that may drive the app through the screen that shows it, if it is one of the service's own. */
export function LinkableWebView({ uri, accepts, ...frame }: LinkableWebViewProps) {
  const navigation = useNavigation();
  const { key: routeKey } = useRoute();
  const auth = useAppSelector((state) => state.auth);
  const [failedUri, setFailedUri] = useState<string>();

  function onMessageFromWeb(text: string) {
    const message = readPageMessage(text);
    if (!message || accepts?.(message) === false) return;
    const state = navigation.getState();
    actOnPageMessage(message, {
      navigation,
      routeKey,
      stackKey: state?.type === 'stack' ? state.key : undefined,
      auth,
    });
  }

  if (failedUri === uri) return <Waiting error onRetry={() => setFailedUri(undefined)} />;
  return (
    <PageFrame
      {...frame}
      aria-label={t('webPage/label')}
      source={{ uri }}
      trustedSites={ownSites}
      cover={<LoadingSpinner />}
      onMessage={onMessageFromWeb}
      onError={() => setFailedUri(uri)}
    />
  );
}
