export { loadCommonCodes, requiredCommonCodes } from './commonCodes';
