import { graphqlApi } from '@/api/graphql';
import { generateInviteCode } from './inviteCode';

/**
 * Names who invited the person, which counts once. Gives the code that the server holds by then: an earlier try may
 * have been taken though its answer was lost. '' when nobody has this code, and nothing when nobody can tell.
 */
export async function registerInviter(code: string): Promise<string | undefined> {
  const answer = await graphqlApi.setInviter(code);
  if (answer?.code === 0) return code;
  const inviter = await graphqlApi.getInviter();
  if (inviter) return generateInviteCode(inviter);
  return answer && inviter !== undefined ? '' : undefined;
}
