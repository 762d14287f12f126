import { Component, type ErrorInfo, type ReactNode } from 'react';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { useAppSelector } from '@/store/hooks';
import { getError } from '@/store/slices/error';
import { GeneralError } from './GeneralError';

type Props = {
  /** Draws nothing in place of a broken screen: for what only lies over others. */
  isSilent?: boolean;
  children: ReactNode;
};

class RenderCatcher extends Component<Props, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(errorObject: unknown, { componentStack }: ErrorInfo) {
    captureErrorReport({
      errorMessage: 'Error drawing a screen',
      errorObject,
      captureContext: { extra: { componentStack } },
    });
  }

  render() {
    if (!this.state.hasError) return this.props.children;
    return this.props.isSilent ? null : <GeneralError defaultMessageOnly />;
  }
}

/** Shows the general error screen instead of a screen that fails to draw, and while the store holds an error. */
export const GeneralErrorCatcher = ({ isSilent, children }: Props) => {
  const error = useAppSelector((state) => getError(state.error));
  if (error) return isSilent ? null : <GeneralError error={error} />;
  return <RenderCatcher isSilent={isSilent}>{children}</RenderCatcher>;
};
