import { useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { unit2x } from '@/theme';

/** What can tell where it lies: views and inputs. */
export type Place = Pick<View, 'measureInWindow'>;

const MARGIN = unit2x(100);

/** Scrolls to whatever lies in a scroll view, however deep. `content` is the one view in it that holds all others. */
export function useReveal() {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  function reveal(place: Place | null | undefined) {
    content.current?.measureInWindow((_left, top) =>
      place?.measureInWindow((_x, y) =>
        scroller.current?.scrollTo({ y: Math.max(0, y - top - MARGIN), animated: true }),
      ),
    );
  }
  return { scroller, content, reveal };
}
