import { Empty } from './Empty';
import { Screen } from './Screen';

/** For a page that has lost its parameters, as after a browser reload. */
export const ExpiredPage = ({ title }: { title?: string }) => (
  <Screen title={title}>
    <Empty message="页面已失效，请返回后重新进入" />
  </Screen>
);
