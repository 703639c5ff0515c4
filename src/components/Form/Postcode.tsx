import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { settings } from '@/config/settings';
import { PageFrame } from '@/platform/pageFrame';
import type { PageFrameProps } from '@/platform/pageFrame/contract';
import { t } from '@/store/texts';
import { safeJsonParse } from '@/store/utils/parse';
import { layout } from '@/theme';
import { Waiting } from '../Page';
import { postcodePage, startSearch, UNREACHABLE } from './postcodePage';

/** What the search service knows about the chosen address; more than this passes through unread. */
export interface PostcodeResult {
  zonecode: string;
  address: string;
  jibunAddress: string;
  /** Stands in where the service supplies the parcel-number address by itself. */
  autoJibunAddress: string;
}

interface PostcodeProps extends Omit<PageFrameProps, 'source' | 'script' | 'onMessage'> {
  jsOptions: object;
  onSelected?: (result: PostcodeResult) => void;
  /** Of the page, in points. */
  width: number;
}

/** The search for Korean postal addresses. */
export function Postcode({ jsOptions, onSelected, width, ...frame }: PostcodeProps) {
  const html = useMemo(() => postcodePage(width), [width]);
  const [isUnreachable, setUnreachable] = useState(false);
  if (isUnreachable)
    return (
      <View style={frame.style ?? layout.flex}>
        <Waiting error onRetry={() => setUnreachable(false)} />
      </View>
    );
  return (
    <PageFrame
      aria-label={t('payment/address/search')}
      {...frame}
      source={{ html, baseUrl: settings.POSTCODE_URL }}
      script={startSearch(jsOptions)}
      onMessage={(message) => {
        if (message === UNREACHABLE) {
          setUnreachable(true);
          return;
        }
        const result = safeJsonParse<PostcodeResult | undefined>(message);
        if (result) onSelected?.(result);
      }}
    />
  );
}
