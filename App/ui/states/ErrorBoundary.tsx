import { Component, type ReactNode } from 'react';
import { reportError } from '../../platform/services/crashReporting';

interface Props {
  /** Drawn in place of the children once one of them has failed; the step draws them anew. */
  readonly whenFailed: (retry: () => void) => ReactNode;
  readonly children: ReactNode;
}

/** Keeps what fails inside from taking the rest of the app along. */
export class ErrorBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    reportError(error);
  }

  private readonly retry = (): void => this.setState({ hasFailed: false });

  override render(): ReactNode {
    return this.state.hasFailed ? this.props.whenFailed(this.retry) : this.props.children;
  }
}
