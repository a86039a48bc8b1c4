/*
 * Shows two characters and nothing else, as a minimal lazy page.
 */
import { Text, View } from 'react-native';

export default function Page() {
  return (
    <View>
      <Text>空页</Text>
    </View>
  );
}
