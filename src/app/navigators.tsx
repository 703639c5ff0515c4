import { lazy as lazyPart, Suspense, useEffect } from 'react';
import { graphqlClient } from '@/api/graphql/client';
import { lazy } from '@/components/screens';
import { loadMatching } from '@/containers/Matching/routes';
import { loadSocialLogin } from '@/containers/SignIn/routes';
import { IntroScreen } from '@/containers/StartUp/IntroScreen';
import { auth, type AuthUser } from '@/platform/auth';
import { useAppSelector } from '@/store/hooks/state';
import { yieldFor } from '@/store/utils/wait';
import { color } from '@/theme';
import { routes, type AppRoutes, type TabRoutes } from './routes';
import { screenLayout } from './screenLayout';
import { Stack } from './Stack';
import { stackRules } from './stackRules';

declare global {
  // React Navigation reads the routes that exist from this name.
  namespace ReactNavigation {
    interface RootParamList extends AppRoutes, TabRoutes {}
  }
}

const signedOut = [
  'SocialLogin',
  'SignUp',
  'SignIn',
  'ResetPassword',
  'CreateNick',
  'InviteCode',
  'WebViewer',
  'SignUpInput',
] as const satisfies (keyof AppRoutes)[];

const screenOptions = { headerShown: false, contentStyle: { backgroundColor: color.white } };

const signedOutScreens = signedOut.map((name) => (
  <Stack.Screen key={name} name={name} component={routes[name]} />
));

/** Whoever sees the app for the first time doesn't need the tabs yet. */
const TabNavigation = lazy(() => import('./tabs'));

/** Most people have agreed long ago, so the first load does without the question. On a broken line it comes later. */
async function loadRequiredTerms() {
  let part;
  while (!(part = await import('./RequiredTerms').catch(() => undefined))) await yieldFor(3000);
  return part;
}
const RequiredTerms = lazyPart(loadRequiredTerms);

const signedInScreens = [
  <Stack.Screen key="TabNavigation" name="TabNavigation" component={TabNavigation} />,
  ...Object.entries(routes).map(([name, component]) => (
    <Stack.Screen key={name} name={name} component={component} />
  )),
];

/** With the client of their first requests, which would else be fetched only after the token check. */
const loadTabs = () => Promise.all([TabNavigation.preload(), loadMatching(), graphqlClient()]);
const ignore = () => undefined;

/** The code of the screen that comes next arrives while the intro shows. */
const loadNext = (user: AuthUser | null) => void (user ? loadTabs() : loadSocialLogin()).catch(ignore);

function Intro() {
  useEffect(() => auth.onAuthStateChanged(loadNext), []);
  return <IntroScreen />;
}

export function RootNavigator() {
  const authState = useAppSelector((state) => state.navigation.authState);
  useEffect(() => {
    if (authState !== 'Unauthorized') return undefined;
    // Not at once, or it would slow the first screen.
    const timer = setTimeout(() => void loadTabs().catch(ignore), 1000);
    return () => clearTimeout(timer);
  }, [authState]);
  if (authState === 'Initialization') return <Intro />;
  return (
    <Stack.Navigator
      layout={({ state, children }) => (
        <>
          {children}
          {authState === 'Authorized' && (
            <Suspense>
              <RequiredTerms screen={state.routes[state.index]} />
            </Suspense>
          )}
        </>
      )}
      screenOptions={screenOptions}
      screenLayout={screenLayout}
      UNSTABLE_router={stackRules}
    >
      {/* The key closes what was open: some screens are on both sides of the sign-in. */}
      <Stack.Group navigationKey={authState}>
        {authState === 'Authorized' ? signedInScreens : signedOutScreens}
      </Stack.Group>
    </Stack.Navigator>
  );
}
