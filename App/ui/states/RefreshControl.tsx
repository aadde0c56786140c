/*
 * Wraps the platform's pull-to-refresh control with the accent colour as its default; a caller's
 * props are spread last, so they win over it.
 */
import type { ComponentProps } from 'react';
import { RefreshControl as PlatformRefreshControl } from '../../platform/views/refreshControl';
import { Colors } from '../../Themes/Colors';

const ANDROID_COLORS = [Colors.accentBlue];

/** Pull to refresh in the accent colour. */
export const RefreshControl = (props: ComponentProps<typeof PlatformRefreshControl>) => (
  <PlatformRefreshControl colors={ANDROID_COLORS} tintColor={Colors.accentBlue} {...props} />
);
