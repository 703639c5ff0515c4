import { useDeferredValue, useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { useRedDot } from '@/components/RedDot';
import { getStatusBarHeight } from '@/theme';
import { RankTutorialContext, useRankStorage } from './firstVisit/useRankStorage';
import { Rank } from './Rank';
import { RankHeader } from './RankHeader';

/** The tab's icon shows this dot until the rankings were seen once. */
const RED_DOT = 'personal_color_rank';

export default function RankWrapper() {
  const { isInit, rankStorage, handleRankStorage } = useRankStorage();
  const [hasRedDot, setRedDot] = useRedDot(RED_DOT, true);
  useEffect(() => {
    if (hasRedDot) setRedDot(false);
  });

  const { isShowMotionExample, isShowTutorial } = rankStorage;
  const tutorial = useMemo(
    () => ({ isShowMotionExample, isShowTutorial, handleRankStorage }),
    [isShowMotionExample, isShowTutorial, handleRankStorage],
  );

  // The header answers the press; the list takes longer to draw.
  if (!useDeferredValue(isInit, false))
    return (
      <View style={{ marginTop: getStatusBarHeight() }}>
        <RankHeader />
      </View>
    );
  return (
    <RankTutorialContext value={tutorial}>
      <Rank rankStorage={rankStorage} handleRankStorage={handleRankStorage} />
    </RankTutorialContext>
  );
}
