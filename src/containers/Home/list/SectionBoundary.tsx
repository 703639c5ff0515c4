import { Component, type ReactNode } from 'react';
import { homeCriticalError } from '@/api/logging/errors';
import type { HomeContentItem } from '../contents/assemble';

interface Props {
  item: HomeContentItem;
  onFailure: () => void;
  children: ReactNode;
}

interface State {
  item?: HomeContentItem;
  hasFailed: boolean;
}

/** Keeps a section that can't be drawn from taking the others with it. */
export class SectionBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  /** The list uses a row again for another section. */
  static getDerivedStateFromProps = ({ item }: Props, state: State) =>
    item === state.item ? null : { item, hasFailed: false };

  override componentDidCatch(error: Error) {
    homeCriticalError('HOME_DRAWING_ERROR', error);
    this.props.onFailure();
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
