import type { Question as Asked } from '../../src/api/endpoints/notices';

/** What somebody has asked of the operators. Type "S" asks to make the cosmetic `id1`, `id2` matchable. */
export type Question = Asked & { id: number; at: number };
