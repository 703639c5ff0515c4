/*
 * Shows the target banner on a small page, with a button that fills the slice the banner reads
 * from.
 */
import { StyleSheet, View } from 'react-native';
import { ActionTypes } from '@/store/actionTypes';
import { dispatchStore } from '@/store/rootStore';
import { unit2x } from '@/theme';
import { OutlinedButton } from '../like/LikeButton';
import { TargetBanner } from './TargetBanner';

export const title = '타깃 배너';

const open = () =>
  dispatchStore({ type: ActionTypes.LOAD_TARGET_BANNER, data: { isOpen: true, bannerImg: 'target.jpg' } });

export const Content = () => (
  <View style={styles.page}>
    <OutlinedButton label="배너 열기" onPress={open} />
    <TargetBanner />
  </View>
);

/**
 * The banner waits below the bottom edge of this box before it rises, and `overflow` keeps it out
 * of sight until then.
 */
const styles = StyleSheet.create({ page: { height: unit2x(520), overflow: 'hidden' } });
