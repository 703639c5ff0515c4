/** What the back key finds on the screen. It takes one layer away: the suggestions, the results, the screen. */
export function checkBackPressCase(hasResult: boolean, showAutoComplete: boolean) {
  if (hasResult)
    return showAutoComplete ? 'searchResult_WithAutoComplete' : 'searchResult_WithoutAutoComplete';
  return showAutoComplete ? 'noSearchResult_WithAutoComplete' : 'noSearchResult_WithoutAutoComplete';
}
