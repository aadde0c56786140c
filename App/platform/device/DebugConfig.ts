import { isIos } from './deviceInfo';

export const DebugConfig = {
  /** Paints two colours so that they catch the eye. */
  useFixtures: false,
  /** For a state inspector, which nobody has connected to the store yet. */
  useInspector: false,
  showRewardInfo: !isIos(),
};
