/*
 * Maps the names of the gallery's pages to the components that show them.
 */
import type { ComponentType } from 'react';
import { DrawingsPage } from './DrawingsPage';
import { EditorsPage } from './EditorsPage';
import { FieldsPage } from './FieldsPage';
import { FiltersPage } from './FiltersPage';
import { FormPage } from './FormPage';
import { OverlaysPage } from './OverlaysPage';
import { PiecesPage } from './PiecesPage';
import type { PageProps } from './pageProps';
import { WebPage } from './WebPage';

/**
 * A page may ignore PageProps, as WebPage does. Any string passes as a key, so an unknown name
 * type-checks and gives undefined.
 */
export const pages: Readonly<Record<string, ComponentType<PageProps>>> = {
  Drawings: DrawingsPage,
  Pieces: PiecesPage,
  Overlays: OverlaysPage,
  Editors: EditorsPage,
  Fields: FieldsPage,
  Filters: FiltersPage,
  Form: FormPage,
  'Web view': WebPage,
};
