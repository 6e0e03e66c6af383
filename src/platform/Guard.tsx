import { Component, type ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Drawn in the place of children that broke, until they are tried again. */
  instead: (retry: () => void) => ReactNode;
}

/** What breaks while it draws takes nothing beside it along. New children are a new try. */
export class Guard extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidUpdate({ children }: Props) {
    if (this.state.isBroken && children !== this.props.children) this.retry();
  }

  private readonly retry = () => this.setState({ isBroken: false });

  override render() {
    return this.state.isBroken ? this.props.instead(this.retry) : this.props.children;
  }
}
