/*
 * Shows one of the shop's terms as a web page inside the app. The term is fetched by its type, the
 * sellers' names are written into its HTML, and the result goes to the page frame. The frame
 * reports its navigation back, so the back button can first step through pages opened from the
 * term.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { getTerms } from '@/api/shop';
import { useBackHandler } from '@/components/Animation/backHandler';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { PageFrame, type PageFrameHandle } from '@/platform/pageFrame';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { withSellers } from './model';

/**
 * Makes the page as wide as the device; without it a mobile web view may lay it out wider and
 * shrink the text.
 */
const HEAD = '<meta name="viewport" content="width=device-width, initial-scale=1">';
const CSS =
  'body { margin: 0 16px; font: 14px/1.7 QuorvelText-Regular, sans-serif; color: #555; word-break: keep-all; } h3 { margin: 24px 0 4px; font-size: 15px; color: #1f1f1f; } p { margin: 0; }';

async function loadTerms(termsTypes: string, sellers: string[]) {
  try {
    const result = await getTerms({ termsTypes });
    // Only the first term of the answer is read. A refused request gives an empty list, so it ends
    // in the same error as an answer without terms.
    const [term] = result.isOk() ? Object.values(result.value()) : [];
    if (!term) throw new Error('no terms');
    return HEAD + withSellers(term.contents, sellers);
  } catch (error) {
    logError(error);
    // Thrown on after logging, so that the load counts as failed and the screen can offer a retry.
    throw error;
  }
}

export default function TermDetailScreen({ route }: ScreenProps<'TermDetail'>) {
  const { type, sellers } = route.params;
  const isFocused = useIsFocused();
  const { data: html, hasFailed, retry } = useLoad(() => loadTerms(type, sellers), type);
  const frame = useRef<PageFrameHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  // Returning true marks the press as handled, so the screen stays. The handler is on only while
  // the frame has a page to go back to, and only in focus, so that it does not take presses meant
  // for a screen on top.
  useBackHandler(() => {
    frame.current?.goBack();
    return true;
  }, canGoBack && isFocused);

  const title = t(`payment/Terms/${type}`);
  return (
    <Page title={title}>
      {html === undefined ? (
        <Waiting error={hasFailed} onRetry={retry} />
      ) : (
        <PageFrame
          ref={frame}
          source={{ html }}
          css={CSS}
          aria-label={title}
          onNavigation={(page) => setCanGoBack(page.canGoBack)}
        />
      )}
    </Page>
  );
}
