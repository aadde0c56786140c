/*
 * Passes its props straight to React Native's own control, whose prop types it exports.
 */
import type { ComponentProps } from 'react';
import { RefreshControl as PhoneRefreshControl } from 'react-native';

export type RefreshControlProps = ComponentProps<typeof PhoneRefreshControl>;

export const RefreshControl = (props: RefreshControlProps) => <PhoneRefreshControl {...props} />;
