import { View } from 'react-native';
import { emptyFunc, getSectionScrollParam } from '@/store/utils/navigation';

interface ContentAnchorProps {
  keyName: string;
  onAnchor: (key: string, y: number) => void;
}

/** Marks a place in scrolled content and reports where it lies whenever that changes. */
export const ContentAnchor = ({ keyName, onAnchor }: ContentAnchorProps) => (
  <View key={keyName} onLayout={({ nativeEvent }) => onAnchor(keyName, nativeEvent.layout.y)} />
);

/** A recycling list, a plain scroll view, or a list in sections. */
type AnchorListKind = 'list' | 'scrollView' | 'sections';

/** What a list or scroll view offers of these; each kind of list has its own. */
interface Scroller {
  scrollToIndex?: (place: { index: number; animated: boolean }) => unknown;
  scrollToOffset?: (place: { offset: number; animated: boolean }) => unknown;
  scrollTo?: (place: { x: number; y: number; animated: boolean }) => unknown;
  scrollToLocation?: (place: {
    sectionIndex: number;
    itemIndex: number;
    viewOffset: number;
    animated: boolean;
  }) => unknown;
}

const animated = true;

function scroll(list: Scroller, position: number, kind: AnchorListKind | 'index') {
  if (kind === 'index') return list.scrollToIndex?.({ index: position, animated });
  if (kind === 'scrollView') return list.scrollTo?.({ x: 0, y: position, animated });
  if (kind === 'sections') {
    return list.scrollToLocation?.(getSectionScrollParam({ viewOffset: position, animated }));
  }
  return list.scrollToOffset?.({ offset: position, animated });
}

/** Remembers where the pieces of one screen's content lie, and scrolls to them. */
export class HomeAnchorHandler {
  private readonly anchorBank = new Map<string, { position: number; isPositionIndex: boolean }>();

  register = (key: string, position: number, isPositionIndex = false) => {
    this.anchorBank.set(key, { position, isPositionIndex });
  };

  position = (key: string) => this.anchorBank.get(key)?.position ?? 0;

  has = (key: string) => this.anchorBank.has(key);

  /** Does nothing when the anchor or the list isn't there. */
  scrollToAnchor = (key: string, list: Scroller | null | undefined, kind: AnchorListKind = 'list') => {
    const anchor = this.anchorBank.get(key);
    if (!anchor || !list) return;
    const isIndex = anchor.isPositionIndex || key.startsWith('#theme');
    // The list may have become shorter since the anchor was set. Some lists throw then, some reject.
    try {
      Promise.resolve(scroll(list, anchor.position, isIndex ? 'index' : kind)).catch(emptyFunc);
    } catch {}
  };
}
