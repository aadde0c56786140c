import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { TenderListScreen } from '../lists/TenderListScreen';
import { Colors } from '../Themes/Colors';
import { PlannedScreen } from './PlannedScreen';
import { plannedRoutes } from './plannedRoutes';
import type { RootParams, RouteName } from './routes';
import { StackHeader } from './StackHeader';

type Planned = (typeof plannedRoutes)[number];

/** The screens that stand. A route is either here or planned; the compiler knows if it is neither. */
const screens: { readonly [Name in Exclude<RouteName, Planned>]: ComponentType } = {
  Home: TenderListScreen,
};

const HEADER: NativeStackNavigationOptions = {
  headerShown: true,
  header: (props) => <StackHeader {...props} />,
  contentStyle: { backgroundColor: Colors.colorBackground },
};

const Stack = createNativeStackNavigator<RootParams>();

export const AppNavigation = () => (
  <Stack.Navigator initialRouteName="Home" screenOptions={{ headerShown: false }}>
    <Stack.Screen component={screens.Home} name="Home" />
    {plannedRoutes.map((name) => (
      <Stack.Screen component={PlannedScreen} key={name} name={name} options={HEADER} />
    ))}
  </Stack.Navigator>
);
