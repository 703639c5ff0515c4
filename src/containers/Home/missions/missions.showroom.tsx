/*
 * Puts the mission cards, the animations and four popups on one page for viewing by eye. The state
 * holds the name of the popup that was asked for, or undefined, so at most one is asked for at a
 * time.
 */
import { useState } from 'react';
import { Grid } from '@/components/Layout';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { VectorAnimation } from '@/components/VectorAnimation';
import { MissionSuccessDay } from '@/entities/mission/home/successPopups';
import { lottieSources } from '@/entities/mission/lottieSources';
import CompletedCard from '@/entities/mission/onboarding/CompletedCard';
import { getProductImgUri } from '@/store/urls/content';
import { bg, unit2x } from '@/theme';
import { NewUserCosmeticMatchingGuide, NewUserSkinMatchingGuide } from './newUserGuides';
import { Giveaway, OnBoardingDailyCheck, Quest } from './statusCards';

export const title = '미션 카드와 축하';

/**
 * The tuple gives both the press rows and the type of the state. A new name gets its row by
 * itself, but its popup needs its own line at the end of the page.
 */
const popups = [
  'MissionSuccessDay',
  'CompletedCard',
  'NewUserSkinMatchingGuide',
  'NewUserCosmeticMatchingGuide',
] as const;
const tile = [bg.gray_150, { width: unit2x(66), height: unit2x(66) }];

export function Content() {
  const [shown, setShown] = useState<(typeof popups)[number]>();
  // Only the first two popups receive this. The two guides take no callback and hide through their
  // own red-dot flags, so pressing a row shows a guide only while its flag is on.
  const close = () => setShown(undefined);
  return (
    <Page>
      <Shelf name="Giveaway, OnBoardingDailyCheck, Quest">
        <Giveaway image={{ uri: getProductImgUri(10, 10154) }} name="틴트로지 촉촉한 과즙 틴트" />
        <OnBoardingDailyCheck />
        <Quest name="오늘의 미션" />
      </Shelf>
      <Shelf name="lottieSources">
        <Grid
          items={Object.values(lottieSources)}
          lineLimit={5}
          renderItem={(source) => <VectorAnimation source={source} autoPlay loop style={tile} />}
        />
      </Shelf>
      {popups.map((name) => (
        <PressRow key={name} text={name} onPress={() => setShown(name)} />
      ))}
      <MissionSuccessDay isVisible={shown === 'MissionSuccessDay'} onClick={close} />
      {shown === 'CompletedCard' && <CompletedCard matchType="faceMatch" onClose={close} />}
      {shown === 'NewUserSkinMatchingGuide' && <NewUserSkinMatchingGuide />}
      {shown === 'NewUserCosmeticMatchingGuide' && <NewUserCosmeticMatchingGuide />}
    </Page>
  );
}
