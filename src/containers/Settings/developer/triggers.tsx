/*
 * Offers panels of buttons and readouts for trying out remote config, missions, trends, search and
 * notifications by hand. Each action runs through attempt, from TextButtons or directly, so its
 * failure shows nothing. The request sequences also drop their answers, so their effect has to be
 * observed elsewhere.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import * as gateway from '@/api/gateway';
import { graphqlApi } from '@/api/graphql';
import { fetchRemoteConfig } from '@/api/remoteConfig';
import { useRedDot } from '@/components/RedDot/useRedDot';
import {
  actionTypes,
  clientAction,
  clientActionWithId,
  currentMissionContext,
} from '@/entities/mission/context';
import { saveMissionResult } from '@/store/actions';
import { useRemoteConfig, useUser } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import { emptyFunc } from '@/store/utils/navigation';
import { attempt, DevInput, Line, Strip, TextButtons } from './parts';
import { useCommentsSubscription } from './subscriptions';

const watched = ['judge', 'home_preview', 'user_input_tag', 'dev_tag'];

export function RemoteConfigMonitor() {
  // Only the watched keys are kept, and flat() joins the pairs into one list: [["judge", 1],
  // ["dev_tag", 2]] is shown as ["judge", 1, "dev_tag", 2].
  const shown = Object.entries(useRemoteConfig()).filter(([key]) => watched.includes(key));
  return (
    <Pressable role="button" onPress={attempt(fetchRemoteConfig)}>
      <Line>{JSON.stringify(shown.flat())}</Line>
    </Pressable>
  );
}

const onDay = () => dispatchStore(saveMissionResult('day'));
const onDone = () => dispatchStore(saveMissionResult('done'));
const onMissionFinal = () => clientAction(actionTypes.BEGINNER_CLASS_CHAPTER);

export function MissionTrigger() {
  // React calls the function once, for the first render. After that the line changes only through
  // setCurrent, not whenever the mission context does.
  const [current, setCurrent] = useState(currentMissionContext);
  const [actionId, setActionId] = useState(0);

  function onMissionAction() {
    clientActionWithId([actionId]);
    // The context is read again half a second after the action, which isn't awaited. A change that
    // takes longer shows up only after the next press of Action.
    setTimeout(() => setCurrent(currentMissionContext()), 500);
  }

  return (
    <>
      <Strip>
        <DevInput maxLength={20} onChangeText={(text) => setActionId(Number.parseInt(text, 10))} />
        <TextButtons
          actions={{
            Do: emptyFunc,
            Action: onMissionAction,
            Day: onDay,
            Done: onDone,
            Final: onMissionFinal,
          }}
        />
      </Strip>
      <Line>{JSON.stringify(current ?? null)}</Line>
    </>
  );
}

/**
 * The calls run one after another, and a rejected one keeps the rest from being sent. The last one
 * sends an application for trend 9, so it isn't a mere read.
 */
async function trends() {
  await graphqlApi.listTrends(1, 30);
  await graphqlApi.detailTrend(9);
  await graphqlApi.applyTrendTrial({
    trendId: 9,
    comment: '체험 신청 테스트',
    deliveryName: '테스터',
    deliveryPhone: '010-0000-0000',
    deliveryAddress: '테스트시 테스트로 1',
  });
}

async function searchCore() {
  const paging = { page: 1, size: 10, sort: 'new' };
  const brand = '테스트 브랜드';
  await gateway.coreSearchBrand('스킨', paging);
  await gateway.coreSearchVideo('신상 틴트 전색상 리뷰', paging);
  await gateway.coreCountBrandGoods(brand);
  await gateway.coreSearchBrandGoods(brand, paging);
  await gateway.coreSearchCreator('테스트 크리에이터', paging);
  // The later keys win, so this search sorts by "pop" while page 1 and size 10 still come from
  // paging.
  await gateway.coreSearchGoods(brand, { ...paging, sort: 'pop', filters: ['틴트'] });
}

export function SystemTrigger() {
  const [, setRedDot] = useRedDot('notification', true);
  // Focus decides only whether a toast is shown; the subscription stays open while this component
  // is mounted.
  useCommentsSubscription(useIsFocused());
  return (
    <Strip>
      <DevInput maxLength={200} />
      <TextButtons actions={{ trends, redDot: () => setRedDot(true), searchCore }} />
    </Strip>
  );
}

export function UserDataTrigger() {
  const [user] = useUser();
  return <TextButtons actions={{ redux: () => Object.entries(user) }} />;
}
