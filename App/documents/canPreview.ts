import { buildSetting } from '../platform/device/buildSettings';

/** The address may come with a message from outside. A backend without TLS serves its files so, too. */
export const canPreview = (address: string, backend = buildSetting('API_URL')): boolean =>
  URL.canParse(address) &&
  ['https:', new URL(backend).protocol].includes(new URL(address).protocol);
