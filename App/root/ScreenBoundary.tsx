import type { ReactNode } from 'react';
import { FailedView } from '../lists/FailedView';
import { rootNavigation } from '../navigation/rootNavigation';
import { TextLink } from '../ui/buttons/TextLink';
import { ErrorBoundary } from '../ui/states/ErrorBoundary';

interface Props {
  readonly canGoBack: boolean;
  readonly children: ReactNode;
}

/** A screen that didn't come or that failed leaves the others standing, and says how to go on. */
export const ScreenBoundary = ({ canGoBack, children }: Props) => (
  <ErrorBoundary
    whenFailed={(retry) => (
      <FailedView message="This page couldn't be shown." onRetry={retry}>
        {canGoBack && <TextLink onPress={() => rootNavigation.pop()} text="Go back" />}
      </FailedView>
    )}
  >
    {children}
  </ErrorBoundary>
);
