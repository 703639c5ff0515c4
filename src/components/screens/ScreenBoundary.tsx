/*
 * Catches errors that its children throw while rendering, logs them under the screen's name and
 * draws ScreenFailed in their place. A retry clears the flag, which mounts the children afresh
 * with new state.
 */
import { Component, type ReactNode } from 'react';
import { logError } from '@/api/logging/errors';
import { ScreenFailed } from './ScreenFailed';

type Props = { name: string; children: ReactNode };

/** Keeps a fault in one screen from taking the whole app with it. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * Must stay free of side effects, as React calls it during rendering; the logging waits for
   * componentDidCatch.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error) {
    logError(`screen_failure_${this.props.name}`, error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ScreenFailed onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
