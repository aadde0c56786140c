import { Fragment, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';

const userCount = ({ login }: AppState): number => login.userCount;

/**
 * What its children hold in a state of their own is one person's: they start anew when that one signs
 * out, and when another account follows a session that the server has ended. Every screen stands in
 * one, unless its entry in the table of screens says otherwise.
 */
export const ForOnePerson = ({ children }: { readonly children: ReactNode }) => (
  <Fragment key={useSelector(userCount)}>{children}</Fragment>
);
