import { buildSetting } from '../platform/device/buildSettings';

/** The web front end's base address; callers append a path that begins with "/". */
export const getFeUrl = (): string => buildSetting('FE_URL').replace(/\/$/, '');
