import type { ComponentType } from 'react';
import { DrawingsPage } from './DrawingsPage';

export const pages: Readonly<Record<string, ComponentType>> = {
  Drawings: DrawingsPage,
};
