import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, type ReactElement } from 'react';
import { View } from 'react-native';
import { IntroScreen } from '@/containers/StartUp';
import { color } from '@/theme/colors';
import { useAppSelector } from '@/store/hooks/state';
import { routes, type AppRoutes } from './routes';
import { TabNavigation, type TabRoutes } from './tabs';

declare global {
  // React Navigation reads the routes that exist from this name.
  namespace ReactNavigation {
    interface RootParamList extends AppRoutes, TabRoutes {}
  }
}

const Stack = createNativeStackNavigator();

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

// A screen's code arrives when it opens; until then the page is as white as the screen will be.
const screenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<View style={{ flex: 1, backgroundColor: color.white }} />}>{children}</Suspense>
);

function LoginStack() {
  return (
    <Stack.Navigator screenOptions={screenOptions} screenLayout={screenLayout}>
      {signedOut.map((name) => (
        <Stack.Screen key={name} name={name} component={routes[name]} />
      ))}
    </Stack.Navigator>
  );
}

function MainStack() {
  return (
    <Stack.Navigator screenOptions={screenOptions} screenLayout={screenLayout}>
      <Stack.Screen name="TabNavigation" component={TabNavigation} />
      {Object.entries(routes).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}

const trees = { Initialization: IntroScreen, Unauthorized: LoginStack, Authorized: MainStack };

export function RootNavigator() {
  const Tree = trees[useAppSelector((state) => state.navigation.authState)];
  return <Tree />;
}
