/*
 * Loads the person's social ids, collects edits to them and sends the changed ones. What is shown
 * is built from layers: loaded ids, then ids sent from here, then typed text. Comparing typed text
 * with the stored layers tells which services need a request.
 */
import { useState } from 'react';
import { updateMySns, userRelation } from '@/api/graphql/users';
import { profileChanged } from '@/entities/person/changes';
import { toSnsList, type SnsService } from '@/entities/profile/card/sns';
import { useLoad } from '@/store/hooks/useLoad';
import { removeSpace } from '@/store/utils/text';
import { isValidSnsId } from '../rules';

/** `defaultUri` only stands in front of the id; it is no part of it. */
export const USER_SNS_INFO: { snsName: SnsService; defaultUri: string }[] = [
  { snsName: 'instagram', defaultUri: 'instagram.com/' },
  { snsName: 'tiktok', defaultUri: 'tiktok.com/@' },
  { snsName: 'naver', defaultUri: 'blog.naver.com/' },
];

type SnsIds = Record<SnsService, string>;

export function useSNSAccount() {
  const { data: relation, hasFailed, retry } = useLoad(userRelation);
  const [typed, setTyped] = useState<Partial<SnsIds>>({});
  // Keeps what the server accepted since loading, as the loaded relation is not read again here.
  const [sent, setSent] = useState<Partial<SnsIds>>({});

  const loaded = toSnsList(relation);
  // Later entries win. With 'old' loaded and 'new' sent, the stored id is 'new', so a typed 'new'
  // no longer counts as changed.
  const stored: SnsIds = { instagram: '', tiktok: '', naver: '', ...Object.fromEntries(loaded), ...sent };
  const userSNSId = { ...stored, ...typed };
  const changed = USER_SNS_INFO.map(({ snsName }) => snsName).filter(
    (kind) => userSNSId[kind] !== stored[kind],
  );

  // A refused id is not recorded as sent, so it stays changed and goes out again at the next save.
  async function send(kind: SnsService) {
    const isSaved = await updateMySns(kind, userSNSId[kind]);
    if (isSaved) setSent((old) => ({ ...old, [kind]: userSNSId[kind] }));
    return isSaved;
  }

  return {
    userSNSId,
    hasSNSInfo: loaded.length > 0,
    /** There while the stored ids could not be read. */
    retry: hasFailed ? retry : undefined,
    isChanged: changed.length > 0,
    handleChangeUserSNS: (kind: SnsService, text: string) =>
      setTyped({ ...typed, [kind]: removeSpace(text) }),
    // Checks all three ids, also those not edited. An empty one passes.
    onValidationsSNSIds: () => Object.values(userSNSId).every(isValidSnsId),
    /** True when the server has taken every id that changed. */
    updateUserSNS: async () => {
      // With no changes the list is empty and `every` gives true. The change is announced even if
      // one id was refused, because others may have been stored.
      const answers = await Promise.all(changed.map(send));
      profileChanged();
      return answers.every(Boolean);
    },
  };
}

export type SnsForm = ReturnType<typeof useSNSAccount>;
