import { useEffect, useMemo } from 'react';
import { useRedDot } from '@/components/RedDot';
import { RankTutorialContext, useRankStorage } from './firstVisit/useRankStorage';
import { Rank } from './Rank';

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

  if (!isInit) return null;
  return (
    <RankTutorialContext value={tutorial}>
      <Rank rankStorage={rankStorage} handleRankStorage={handleRankStorage} />
    </RankTutorialContext>
  );
}
