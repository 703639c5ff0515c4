/*
 * Maps each kind of matching to the box shown for it in the collection. The boxes for skin,
 * personal color and face show the person's result when there is one and an invitation otherwise,
 * while the cosmetic box is an invitation in both cases. A press on a result opens its page, and
 * the skin and personal color boxes look up the history row for that first.
 */
import { useQuery } from '@tanstack/react-query';
import type { ComponentType } from 'react';
import { getQueryOptions } from '@/entities/matching/predefinedQueries';
import { usePersonalColor } from '@/entities/personalColor/usePersonalColor';
import { useSkinType } from '@/entities/skinType/useSkinType';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { useFaceMatching } from '../face/latest';
import type { MatchingKind } from '../structure';
import { DefaultMatchingBox, MatchingBox } from './frames';

const from = { type: 'Collection' };

/**
 * The spread in Invitation passes these fields on as props, so their names must match those of
 * DefaultMatchingBox.
 */
const invitations = {
  cosmetic: { backgroundColor: '#7B80FF', handlePress: () => navigation.push('CosmeticMatching', from) },
  skin: { backgroundColor: '#6AC1FF', handlePress: () => navigation.push('SkinMatchingIntroduction', from) },
  personalColor: { backgroundColor: '#FF6AF0', handlePress: () => navigation.push('PersonalColor', from) },
  face: { backgroundColor: '#BE6AFF', handlePress: () => navigation.push('SelfieCamera', from) },
};

const Invitation = ({ kind, title }: { kind: MatchingKind; title?: string }) => (
  <DefaultMatchingBox
    {...invitations[kind]}
    title={title ?? t(`matching/collection/${kind}/title`)}
    text={t(`matching/collection/${kind}/desc`)}
  />
);

function CosmeticMatchingBox() {
  // Without a skin type the title is undefined, and Invitation falls back to the general one.
  const skinType = useSkinType();
  return (
    <Invitation
      kind="cosmetic"
      title={skinType ? t('matching/collection/cosmetic/myTitle', skinType.name) : undefined}
    />
  );
}

function SkinMatchingBox() {
  const skinType = useSkinType();
  const { data } = useQuery(getQueryOptions('스킨매칭히스토리', { limit: 10 }));
  // This return comes after both hooks, so their order holds when a skin type appears later.
  if (!skinType) return <Invitation kind="skin" />;

  // The id is made a number because === does not convert: an id of '3' finds the row whose
  // skinTypeNo is 3. Until the query has data there is no row, and a press leads to the
  // introduction instead.
  const row = data?.find(({ skinTypeNo }) => skinTypeNo === Number(skinType.id));
  const open = row
    ? () => navigation.push('SkinMatchingResult', { id: row.id })
    : invitations.skin.handlePress;
  return <MatchingBox title={t('skinType')} text={skinType.name} image={skinType.image} handlePress={open} />;
}

function PersonalColorMatchingBox() {
  const own = usePersonalColor();
  const { data } = useQuery(getQueryOptions('퍼컬히스토리', { limit: 10 }));
  if (!own) return <Invitation kind="personalColor" />;

  // Both sides are converted, so text and number forms of the same category match.
  const row = data?.find(({ colorCate }) => Number(colorCate) === Number(own.id));
  const open = row
    ? () => navigation.push('PersonalColorResult', { id: row.id })
    : invitations.personalColor.handlePress;
  return <MatchingBox title={t('personalColor')} text={own.name} image={own.image} handlePress={open} />;
}

function FaceMatchingBox() {
  const { data } = useFaceMatching();
  if (!data) return <Invitation kind="face" />;
  return (
    <MatchingBox
      title={t('face/matching')}
      text={data.name}
      image={data.image}
      handlePress={() => navigation.push('MatchResult')}
    />
  );
}

/**
 * The Record type makes a kind without a box a compile error.
 */
export const collectionOf: Record<MatchingKind, ComponentType> = {
  cosmetic: CosmeticMatchingBox,
  personalColor: PersonalColorMatchingBox,
  skin: SkinMatchingBox,
  face: FaceMatchingBox,
};
