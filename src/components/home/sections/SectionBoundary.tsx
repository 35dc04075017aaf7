import { Component, type PropsWithChildren } from 'react';
import { CommonBugFender } from '@/platform/logging';

/** A section that fails is missing from the page; the others go on. */
export class SectionBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    void CommonBugFender('HomeScreen_section', error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
