/*
 * Lists the sign-in awards already received, each as a stamped card.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { ListScreen } from '@/components/lists/ListScreen';
import { getSignInRewardRecord } from '@/services/signIn';
import { asPage } from '@/shell/pageOf';
import { AwardCard } from './AwardCard';

/** The streak awards that the user has received. */
export default function SignCourse() {
  // `getSignInRewardRecord` takes no page number, so its whole answer is wrapped as a single page
  // and loading more is switched off.
  return (
    <ListScreen
      cover
      title="领取记录"
      fetch={() => asPage(getSignInRewardRecord())}
      enableLoadMore={false}
      cell={(award) => <AwardCard received award={award} />}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { backgroundColor: colors.ground } });
