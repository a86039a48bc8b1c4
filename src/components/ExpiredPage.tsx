import { View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Empty } from './Empty';
import { NavBar } from './NavBar';

/** For a page that has lost its parameters, as after a browser reload. */
export const ExpiredPage = ({ title }: { title?: string }) => (
  <View style={[layout.fill, { backgroundColor: colors.white }]}>
    <NavBar title={title} />
    <Empty message="页面已失效，请返回后重新进入" />
  </View>
);
