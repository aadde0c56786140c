/*
 * Stands in for the navigation container in tests by replacing its methods with Jest spies over
 * one state held in a closure. Dispatched actions run through the real stack router, so pushes and
 * pops change that state by the library's own rules, and the other spies read the result.
 */
import {
  CommonActions,
  StackActions,
  type StackActionType,
  StackRouter,
} from '@react-navigation/native';
import { navigationContainer } from './rootNavigation';

/**
 * The router refuses to push a name that isn't listed here, so a test that opens another screen
 * needs its name added.
 */
const ROUTES = { routeNames: ['Home', 'Detail', 'TenderBy', 'Account', 'Keywords', 'LoginFlow'] };

/** For tests: the root navigator without its screens. Gives the names of those that are open. */
export const startNavigator = (): (() => readonly string[]) => {
  const router = StackRouter({ initialRouteName: 'Home' });
  const options = { ...ROUTES, routeParamList: {}, routeGetIdList: {} };
  let state = router.getInitialState(options);
  const dispatch: typeof navigationContainer.dispatch = (request) => {
    const action = typeof request === 'function' ? request(state) : request;
    // It passes on what it doesn't know.
    const next = router.getStateForAction(state, action as StackActionType, options);
    // A null answer leaves the stack as it was. Any other may be partial, so it is completed
    // before it is kept.
    if (next) state = router.getRehydratedState(next, options);
  };
  jest.spyOn(navigationContainer, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationContainer, 'getRootState').mockImplementation(() => state as never);
  jest
    .spyOn(navigationContainer, 'getCurrentRoute')
    .mockImplementation(() => state.routes[state.index] as never);
  jest.spyOn(navigationContainer, 'canGoBack').mockImplementation(() => state.index > 0);
  jest.spyOn(navigationContainer, 'goBack').mockImplementation(() => dispatch(StackActions.pop()));
  jest.spyOn(navigationContainer, 'dispatch').mockImplementation(dispatch);
  dispatch(CommonActions.navigate('Home'));
  return () => state.routes.map(({ name }) => name);
};
