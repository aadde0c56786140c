import { appStore } from '../../core/store/processSlots';
import LoginActions from '../loginSlice';

/** Leaves a step that asks a new user for more, and those after it. The app has to work all the same. */
export const leaveStep = (close: () => void): void => {
  close();
  appStore().dispatch(LoginActions.postLoginHelper());
};

/** The way out of a step whose save has failed. */
export const skipStep = (close: () => void) => ({
  text: 'Skip Now',
  isOutlined: true,
  onPress: () => leaveStep(close),
});
