/*
 * Puts the app's routes on one native stack that starts at Home. Built screens come from a table
 * of functions by route name, while all planned routes share PlannedScreen and differ by name and
 * title. Headers are off for the whole stack; a screen that wants one spreads HEADER into its
 * options and adds a title, which StackHeader then reads from those options.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Account } from '../accounts/Account';
import { ChangeMobileNumber } from '../accounts/changeMobile/ChangeMobileNumber';
import { DeleteAccount } from '../accounts/deleteAccount/DeleteAccount';
import { LoginScreen } from '../accounts/signIn/LoginScreen';
import { Detail } from '../detail/Detail';
import { Search } from '../lists/search/Search';
import { TermsOfUse } from '../support/TermsOfUse';
import { Colors } from '../Themes/Colors';
import { AppUpdate } from './AppUpdate';
import { PlannedScreen } from './PlannedScreen';
import { PLANNED_NAMES, type PlannedRoute, plannedRoutes } from './plannedRoutes';
import type { RootParams, RouteName } from './routes';
import { StackHeader } from './StackHeader';
import { TabHolder } from './TabHolder';

/**
 * The screens that stand, each loaded when it first opens. A route is either here or planned; the
 * compiler knows if it is neither.
 */
const screens: { readonly [Name in Exclude<RouteName, PlannedRoute>]: () => ComponentType } = {
  // The value is a function that returns the component itself, not an element. An entry here
  // registers nothing: the route also needs its own Stack.Screen below, and the compiler doesn't
  // notice if that is left out.
  Home: () => TabHolder,
  AppUpdate: () => AppUpdate,
  LoginFlow: () => LoginScreen,
  TermsOfUse: () => TermsOfUse,
  Account: () => Account,
  ChangeMobileNumber: () => ChangeMobileNumber,
  DeleteAccount: () => DeleteAccount,
  Search: () => Search,
  Detail: () => Detail,
};

/**
 * Spread into a screen's own options, which win over the stack's screenOptions, so headerShown
 * turns the header back on there.
 */
const HEADER: NativeStackNavigationOptions = {
  headerShown: true,
  // Replaces the platform's native header, so StackHeader has to draw the title and the way back
  // itself.
  header: (props) => <StackHeader {...props} />,
  contentStyle: { backgroundColor: Colors.colorBackground },
};

/**
 * Made once, outside the component. A navigator created during a render would be a new component
 * type each time, and React would remount its screens.
 */
const Stack = createNativeStackNavigator<RootParams>();

export const AppNavigation = () => (
  <Stack.Navigator initialRouteName="Home" screenOptions={{ headerShown: false }}>
    <Stack.Screen getComponent={screens.Home} name="Home" />
    <Stack.Screen getComponent={screens.AppUpdate} name="AppUpdate" />
    <Stack.Screen getComponent={screens.LoginFlow} name="LoginFlow" />
    <Stack.Screen getComponent={screens.TermsOfUse} name="TermsOfUse" />
    <Stack.Screen getComponent={screens.DeleteAccount} name="DeleteAccount" />
    <Stack.Screen
      getComponent={screens.Account}
      name="Account"
      options={{ ...HEADER, title: 'Account' }}
    />
    <Stack.Screen
      getComponent={screens.ChangeMobileNumber}
      name="ChangeMobileNumber"
      options={{ ...HEADER, title: 'Change Mobile Number' }}
    />
    <Stack.Screen getComponent={screens.Search} name="Search" />
    <Stack.Screen
      getComponent={screens.Detail}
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
