import { Component, type PropsWithChildren } from 'react';
import { Failure } from '../shell/Failure';

/** A screen that breaks, or can't be fetched, leaves the rest of the app alone. */
export class Boundary extends Component<PropsWithChildren<{ retry: () => void }>> {
  state = { broken: false };

  static getDerivedStateFromError = () => ({ broken: true });

  retry = () => {
    this.props.retry();
    this.setState({ broken: false });
  };

  render() {
    return this.state.broken ? <Failure text="页面出错了，请重试" retry={this.retry} /> : this.props.children;
  }
}
