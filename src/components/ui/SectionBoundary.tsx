import { Component, type PropsWithChildren } from 'react';
import { CommonBugFender } from '@/platform/logging';

type SectionBoundaryProps = PropsWithChildren<{
  /** The name under which a failure is reported. */
  label: string;
}>;

/** A section that fails is missing from the page; the others go on. */
export class SectionBoundary extends Component<SectionBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    void CommonBugFender(this.props.label, error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
