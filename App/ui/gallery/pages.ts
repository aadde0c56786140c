/*
 * Maps a page's name to the component that draws it.
 */
import type { ComponentType } from 'react';
import { DrawingsPage } from './DrawingsPage';
import { FieldsPage } from './FieldsPage';

export const pages: Readonly<Record<string, ComponentType>> = {
  Drawings: DrawingsPage,
  Fields: FieldsPage,
};
