/*
 * Holds the ranking back until the stored flags and the category codes are ready, showing the
 * header in the meantime, and the loading view too while codes are awaited. After that Rank gets
 * the storage as props, and views further down get the tutorial's part of it by context. Drawing
 * this screen also clears the red dot.
 */
import { useDeferredValue, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRedDot } from '@/components/RedDot';
import { color, getStatusBarHeight } from '@/theme';
import { useHasRankCodes } from './categories/useRankCodes';
import { RankTutorialContext, useRankStorage } from './firstVisit/useRankStorage';
import { Rank } from './Rank';
import { RankHeader } from './RankHeader';
import { RankLoading } from './ranking/RankLoading';

/** The tab's icon shows this dot until the rankings were seen once. */
const RED_DOT = 'personal_color_rank';

export default function RankWrapper() {
  const { isInit, rankStorage, handleRankStorage } = useRankStorage();
  // Rank chooses its first category once, when it mounts. Drawn before the codes arrive and with
  // no category asked for, it would stay on the Pick.
  const hasCodes = useHasRankCodes();
  const [hasRedDot, setRedDot] = useRedDot(RED_DOT, true);
  // Runs after every render, as it has no dependency list; the check keeps it from setting a
  // cleared dot again and again.
  useEffect(() => {
    if (hasRedDot) setRedDot(false);
  });

  const { isShowMotionExample, isShowTutorial } = rankStorage;
  // A new object at each render would make all readers of the context draw again.
  const tutorial = useMemo(
    () => ({ isShowMotionExample, isShowTutorial, handleRankStorage }),
    [isShowMotionExample, isShowTutorial, handleRankStorage],
  );

  // The header answers the press; the list takes longer to draw.
  if (!useDeferredValue(isInit && hasCodes, false))
    return (
      <View style={styles.screen}>
        <RankHeader />
        {!hasCodes && <RankLoading />}
      </View>
    );
  return (
    <RankTutorialContext value={tutorial}>
      <Rank rankStorage={rankStorage} handleRankStorage={handleRankStorage} />
    </RankTutorialContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, marginTop: getStatusBarHeight(), backgroundColor: color.white },
});
