export type { CommonCodeRow } from './constants/codes';
