/** Splits "[a,b]name" into its tags and the name that people see. */
export function extractInquiryTag(name = '') {
  const block = /^\[.*\]/.exec(name)?.[0];
  return block
    ? { tags: block.replace(/[[\]]/g, '').split(','), text: name.slice(block.length) }
    : { tags: [], text: name };
}
