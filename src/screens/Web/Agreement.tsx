import { ScrollView, StyleSheet } from 'react-native';
import { Screen } from '@/components/Screen';
import { AutoHeightWebView } from '@/components/web/AutoHeightWebView';
import { getApiProtocolContent } from '@/services/basics';
import { Answered } from '@/shell/Answered';
import { Failure } from '@/shell/Failure';
import { useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';

export default function Agreement() {
  const { protocolId = '' } = useParams<'Agreement'>();
  const answer = useAnswer(() => getApiProtocolContent(protocolId), { key: protocolId });
  return (
    <Screen title="用户协议">
      <Answered answer={answer}>
        {(agreement) =>
          agreement?.content ? (
            <ScrollView contentContainerStyle={styles.text}>
              <AutoHeightWebView content={agreement.content} />
            </ScrollView>
          ) : (
            <Failure text="没有找到这份协议" />
          )
        }
      </Answered>
    </Screen>
  );
}

const styles = StyleSheet.create({
  text: { padding: 15, paddingBottom: 30 },
});
