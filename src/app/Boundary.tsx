import { Component, type PropsWithChildren } from 'react';
import { NavBar } from '@/components/NavBar';
import { Failure } from '@/shell/Failure';

/** Keeps a screen that crashes, or whose code fails to load, from taking the app down. */
export class Boundary extends Component<PropsWithChildren<{ isTab?: boolean }>> {
  state = { broken: false };

  static getDerivedStateFromError = () => ({ broken: true });

  render() {
    if (!this.state.broken) return this.props.children;
    return (
      <>
        {!this.props.isTab && <NavBar />}
        <Failure text="页面出错了，请重试" retry={() => this.setState({ broken: false })} />
      </>
    );
  }
}
