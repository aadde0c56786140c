import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootParams, RouteName } from '../navigation/routes';
import { StackHeader } from '../navigation/StackHeader';
import { TabHolder } from '../navigation/TabHolder';
import { createStack } from '../platform/stack';
import { Colors } from '../Themes/Colors';
import { Spinner } from '../ui/Spinner';
import { PlannedScreen } from './PlannedScreen';
import { PLANNED_NAMES, type PlannedRoute, plannedRoutes } from './plannedRoutes';

/** A screen whose code comes when it first opens, so that the start doesn't wait for it. */
const later = (load: () => Promise<ComponentType>) => lazy(async () => ({ default: await load() }));

const accountScreens = () => import('../accounts/accountScreens');

/** The screens that stand. A route is either here or planned; the compiler knows if it is neither. */
const screens: { readonly [Name in Exclude<RouteName, PlannedRoute>]: ComponentType } = {
  Home: TabHolder,
  AppUpdate: later(async () => (await import('./appUpdate/AppUpdate')).AppUpdate),
  LoginFlow: later(async () => (await accountScreens()).LoginScreen),
  TermsOfUse: later(async () => (await import('../support/TermsOfUse')).TermsOfUse),
  Account: later(async () => (await accountScreens()).Account),
  ChangeMobileNumber: later(async () => (await accountScreens()).ChangeMobileNumber),
  DeleteAccount: later(async () => (await accountScreens()).DeleteAccount),
  Search: later(async () => (await import('../lists/searchBar/Search')).Search),
  Detail: later(async () => (await import('../detail/Detail')).Detail),
};

const Opening = () => (
  <View style={styles.opening}>
    <Spinner accessibilityLabel="Opening" />
  </View>
);

const HEADER: NativeStackNavigationOptions = {
  headerShown: true,
  header: (props) => <StackHeader {...props} />,
  contentStyle: { backgroundColor: Colors.colorBackground },
};

const Stack = createStack<RootParams>();

export const AppNavigation = () => (
  <Stack.Navigator
    initialRouteName="Home"
    screenLayout={({ children }) => <Suspense fallback={<Opening />}>{children}</Suspense>}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen component={screens.Home} name="Home" />
    <Stack.Screen component={screens.AppUpdate} name="AppUpdate" />
    <Stack.Screen component={screens.LoginFlow} name="LoginFlow" />
    <Stack.Screen component={screens.TermsOfUse} name="TermsOfUse" />
    <Stack.Screen component={screens.DeleteAccount} name="DeleteAccount" />
    <Stack.Screen
      component={screens.Account}
      name="Account"
      options={{ ...HEADER, title: 'Account' }}
    />
    <Stack.Screen
      component={screens.ChangeMobileNumber}
      name="ChangeMobileNumber"
      options={{ ...HEADER, title: 'Change Mobile Number' }}
    />
    <Stack.Screen component={screens.Search} name="Search" />
    <Stack.Screen
      component={screens.Detail}
      name="Detail"
      options={{ ...HEADER, title: 'Details' }}
    />
    {PLANNED_NAMES.map((name) => (
      <Stack.Screen
        component={PlannedScreen}
        key={name}
        name={name}
        options={{ ...HEADER, title: plannedRoutes[name] }}
      />
    ))}
  </Stack.Navigator>
);

const styles = StyleSheet.create({
  opening: { flex: 1, justifyContent: 'center', backgroundColor: Colors.colorBackground },
});
