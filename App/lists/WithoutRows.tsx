import type { ReactNode } from 'react';
import type { ListKind } from '../core/listKinds';
import { FailedView } from './FailedView';
import { LoadingView } from './LoadingView';
import { SignInPrompt } from './SignInPrompt';
import type { RowsView, TenderListView } from './tenderListView';

interface Props {
  readonly view: Exclude<TenderListView, RowsView>;
  readonly kind: ListKind;
  readonly onRetry: () => void;
  /** What an empty list says. */
  readonly empty: ReactNode;
}

/** Stands in place of a list that has no rows to show. */
export const WithoutRows = ({ view, kind, onRetry, empty }: Props): ReactNode => {
  switch (view.show) {
    case 'signIn':
      return <SignInPrompt kind={kind} />;
    case 'loading':
      return <LoadingView />;
    case 'empty':
      return empty;
    case 'failed':
      return <FailedView message={view.message} onRetry={onRetry} />;
  }
};
