/*
 * Lets a user finish a login as a person or as an enterprise. The login record arrives in the
 * route's parameters, and the pressed choice passes it to `finishSignIn` with the identity.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { colors, layout } from '@/base/theme';
import { useClose, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { AccountPage } from './parts/AccountPage';
import { finishSignIn } from './parts/signIn';

/**
 * The keys are the button labels, shown in this order; the values are what `finishSignIn`
 * receives.
 */
const IDENTITIES = { 个人账号: 'person', 企业账号: 'enterprise' } as const;

/** Whoever also belongs to an enterprise says as whom he goes on. */
export default function ChooseLogin() {
  const { data } = useParams<'ChooseLogin'>();
  const close = useClose();
  // Without a dependency list this runs after every render. Until the page has closed, a press
  // does nothing, since the button checks `data` as well.
  useEffect(() => {
    // A reload forgets the login that the choice was about.
    if (!data) close();
  });
  return (
    <AccountPage heading="选择登录账号">
      {Object.entries(IDENTITIES).map(([label, identity]) => (
        <Pressable
          key={identity}
          role="button"
          style={styles.choice}
          onPress={() => data && finishSignIn(data, { identity })}
        >
          <Text style={styles.label}>{label}</Text>
        </Pressable>
      ))}
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  choice: {
    ...layout.centred,
    height: 56,
    marginBottom: 16,
    borderRadius: 12,
    backgroundColor: colors.ground,
  },
  label: { fontSize: 16, color: colors.title },
});
