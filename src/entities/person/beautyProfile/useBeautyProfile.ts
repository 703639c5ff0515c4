/*
 * Loads the user's tags from the server and turns them into a profile with readable names, next to
 * what has been picked in the form. `load` runs each time the screen is shown and can be called
 * again as `reload`. Which test results enter the profile depends on the saved flag in the store
 * and on the `visited` marks, which the two `onGoTo` functions set. The full history is returned
 * separately, so a screen can tell that results exist even where the profile leaves them out.
 */
import { useCallback, useRef, useState } from 'react';
import { succeeded } from '@/api/graphql/answer';
import { queryWrapper } from '@/api/graphql/client';
import { graphqlDocuments } from '@/api/graphql/documents';
import { logEvent } from '@/api/logging/analytics';
import { contentCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { useOnShow } from '@/store/hooks/useOnShow';
import { getRootStoreState } from '@/store/rootStore';
import { t } from '@/store/texts';
import { getUserSkinTypeText } from '../../skinType/skinType';
import { personalTagCodeNumber, personalTagName, type BeautyProfileRecord, type UserTagPicks } from './model';

/**
 * Reads the code lists from the store at the moment of the call and doesn't subscribe to them.
 * Codes that arrive later show up only after the next `load`.
 */
function toProfile(
  birthYear: number,
  gender: string,
  personalColor: string,
  skinTypeId?: number,
): BeautyProfileRecord {
  const codes = getRootStoreState()?.commonCode;
  const skin = getUserSkinTypeText(
    codes?.[contentCode.skinType],
    skinTypeId,
    t('skinMatching/result/concernType'),
  );
  return {
    agePeriod: birthYear,
    gender,
    personalColor,
    personalColorName: personalTagName(codes?.[personalTagCodeNumber.personalColorCode], personalColor, true),
    skinTypeId,
    skinType: skin.userSkinType,
    skinConcern: skin.skinTypeDescription,
    logSkinTypeName: skin.logSkinTypeName,
  };
}

/**
 * The person's beauty profile, read anew whenever the screen is shown. Until it was saved once, the results of
 * earlier tests count only when the person has gone to that test from here.
 */
export function useBeautyProfile(logOnFocus = true) {
  const savedProfile = useAppSelector(({ auth }) => auth.savedProfile) ?? 'N';
  const [userProfile, setUserProfile] = useState(() => toProfile(0, '', ''));
  const [selectUserTags, setSelectUserTags] = useState<UserTagPicks>({ agePeriod: 0, gender: '' });
  // What the server knows of earlier tests, whether or not `userProfile` makes use of it.
  const [hasMatchHistoryUser, setHistory] = useState<{ personalColor?: string; skinType?: number }>({});
  const [status, setStatus] = useState({ loading: true, error: false, alreadyCompleted: false });
  // A ref, because marking a visit needs no new render and the memoised `load` must see the mark
  // as it is when it runs.
  const visited = useRef({ personalColor: false, skinType: false });

  /** Nothing when the server doesn't tell; what was read before then stays. */
  const load = useCallback(async () => {
    const answer = await queryWrapper(graphqlDocuments.USER_COLLECTION);
    if (!succeeded(answer)) {
      setStatus((old) => ({ ...old, error: true }));
      return undefined;
    }
    const tags = answer.userTags;
    // Taken straight from the store, since `load` is made once with no dependencies and would
    // otherwise keep the `savedProfile` of the first render.
    const saved = getRootStoreState()?.auth.savedProfile === 'Y';
    const history = {
      personalColor: tags?.personalColor ?? undefined,
      skinType: tags?.skinMatch ?? undefined,
    };
    // Judged for each test by itself: somebody who went only to the colour test gets that colour,
    // while an old skin type stays out until the profile is saved.
    const accepts = (test: keyof typeof history) => saved || visited.current[test];
    // A missing year becomes 0, which also keeps the picks below untouched.
    const birthYear = Number(tags?.birthYy ?? 0);
    const profile = toProfile(
      birthYear,
      tags?.gender ?? '',
      (accepts('personalColor') && history.personalColor) || '',
      accepts('skinType') ? history.skinType : undefined,
    );

    // Set unfiltered, unlike the profile, where a result that isn't accepted is left empty.
    setHistory(history);
    setUserProfile(profile);
    // A year that was picked by hand is a text, and not saved yet.
    if (birthYear)
      setSelectUserTags((picks) =>
        typeof picks.agePeriod === 'string' ? picks : { ...picks, agePeriod: birthYear },
      );
    setStatus({ loading: false, error: false, alreadyCompleted: saved });
    return profile;
  }, []);

  useOnShow(() => {
    if (logOnFocus) logEvent('show_user_info');
    void load();
  });

  return {
    ...status,
    userProfile,
    hasMatchHistoryUser,
    selectUserTags,
    setSelectUserTags,
    savedProfile,
    reload: load,
    // Has to be called before the screen is left for the test, so that the `load` on return
    // accepts the new result. The mark lasts as long as the component stays mounted.
    onGoToPersonalColor: () => void (visited.current.personalColor = true),
    onGoToSkinType: () => void (visited.current.skinType = true),
  };
}
