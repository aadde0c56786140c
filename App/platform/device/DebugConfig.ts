import { isIos } from './deviceInfo';

export const DebugConfig = {
  /** Paints two colours so that they catch the eye. */
  useFixtures: false,
  /** Lets a development build look into the store. */
  useInspector: false,
  showRewardInfo: !isIos(),
};
