/** Indents are a third of the documents' text, which the first screen loads. */
export const documents = {
  name: 'documents',
  enforce: 'pre',
  transform: {
    filter: { id: /\.docs\.ts$/ },
    handler: (source) => ({
      code: source.replace(/graphql\(\s*`[^`]*`/g, (document) => document.replace(/\s+/g, ' ')),
      map: null,
    }),
  },
};
