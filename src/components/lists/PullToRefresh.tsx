/*
 * Tints the native refresh control blue, through `colors` on Android and `tintColor` on iOS.
 */
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { colors } from '@/base/theme';

export const PullToRefresh = (props: RefreshControlProps) => (
  <RefreshControl {...props} colors={[colors.blue]} tintColor={colors.blue} />
);
