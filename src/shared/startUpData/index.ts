export { loadCategoryKeywords } from './categoryKeywords';
export { loadCommonCodes, renewCommonCodes, requiredCommonCodes } from './commonCodes';
export { initialize } from './initialize';
export {
  serviceContents,
  setAutoCompleteKeywords,
  topPriorityKeywords,
  type AutoCompleteKeyword,
} from './searchKeywords';
