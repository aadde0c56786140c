import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { KeptView } from './keptView';

/**
 * The screens of a stack, one over the other. The phone's stack has a browser form too, but it
 * draws headers and measures frames of its own, which costs every start more than this does.
 */
const Stack = ({
  initialRouteName,
  children,
  screenOptions,
  screenLayout,
}: NativeStackNavigatorProps) => {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, { initialRouteName, children, screenOptions, screenLayout });
  return render(
    <View style={styles.stack}>
      {state.routes.map((route, index) => {
        const scene = descriptors[route.key];
        if (!scene) return null;
        const { options, navigation, render: draw } = scene;
        return (
          <KeptView isShown={index === state.index} key={route.key}>
            {options.headerShown && options.header?.({ options, route, navigation })}
            <View style={[styles.content, options.contentStyle]}>{draw()}</View>
          </KeptView>
        );
      })}
    </View>,
  );
};

export const createStack: typeof createNativeStackNavigator = createNavigatorFactory(Stack);

const styles = StyleSheet.create({
  stack: { flex: 1 },
  content: { flex: 1 },
});
