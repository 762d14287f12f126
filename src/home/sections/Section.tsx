import { Component, type ReactNode } from 'react';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { LoadFailure } from '@/ui/loading/LoadFailure';

/** What one part of the home screen can't draw must not take the others with it. */
export class Section extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidCatch(errorObject: unknown) {
    captureErrorReport({ errorMessage: 'Error drawing a section @Home', errorObject });
  }

  render() {
    if (!this.state.isBroken) return this.props.children;
    return <LoadFailure onRetry={() => this.setState({ isBroken: false })} />;
  }
}
