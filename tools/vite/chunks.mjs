const familyOf = (file) => /\/src\/containers\/(\w+)\//.exec(file)?.[1];
const isShowroom = (file) => /\.showroom\.tsx$|\/Showroom\//.test(file);
const isOurs = (file) => file.includes('/src/') && !file.includes('/node_modules/');

/**
 * Left alone, the bundler writes a file for every set of screens that share something: some 660, most of them tiny.
 * A module goes, with all that it imports, to the first of these groups that wants it.
 */
const groups = [
  { name: 'start', tags: ['$initial'] },
  { name: 'welcome', test: /\/SocialLoginScreen\.tsx$/ },
  { name: 'toasts', test: /\/overlays\/Toasts\.tsx$/ },
  { name: 'tabs', test: /\/app\/tabs\.tsx$|\/Matching\/MatchingScreen\.tsx$/ },
  { name: 'showroom', test: isShowroom, includeDependenciesRecursively: false },
  { name: 'shared', test: (file) => isOurs(file) && !familyOf(file), minShareCount: 2 },
  { name: familyOf, test: (file) => !isShowroom(file), debugName: 'families' },
];

export const chunks = {
  codeSplitting: { groups },
  // A module runs when it is first imported, as on a phone, and not when the file that holds it arrives.
  strictExecutionOrder: true,
};

/** Expo calls this file free of effects, so it would be skipped; but it sets up the global that Expo's classes read. */
export const expoGlobal = {
  name: 'expo-global',
  transform: {
    filter: { id: /expo-modules-core\/src\/ensureNativeModulesAreInstalled/ },
    handler: () => ({ moduleSideEffects: true }),
  },
};
