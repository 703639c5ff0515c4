import type { RefCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Waiting } from '@/components/Page';
import type { FlashListRef, RecyclingListProps } from '@/components/RecyclingList';
import { vh } from '@/theme';

export type ListHandle = Pick<FlashListRef<unknown>, 'scrollToOffset'>;

/** A profile scrolls as one list: its page lends the tab what stands above the rows. */
export interface ListFrame extends Pick<RecyclingListProps<unknown>, 'above' | 'pinned' | 'onScroll'> {
  ref?: RefCallback<ListHandle>;
}

export const ListWaiting = (props: { error: boolean; onRetry: () => void }) => (
  <View style={styles.waiting}>
    <Waiting {...props} />
  </View>
);

const styles = StyleSheet.create({ waiting: { height: vh(60) } });
