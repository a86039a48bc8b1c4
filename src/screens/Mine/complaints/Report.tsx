/*
 * Lets the user report a comment by picking a reason and adding remarks. The choice and the text
 * live in local state until send passes them to postBasicsReport through useSubmit, which also
 * drives the button's busy state. The screen closes after a success; a refusal leaves it open with
 * the input intact.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout } from '@/base/theme';
import { BarLink } from '@/components/BarLink';
import { REPORT_REASONS } from '@/components/comments/reportReasons';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check } from '@/components/forms/Check';
import { TextArea } from '@/components/forms/TextArea';
import { Screen } from '@/components/Screen';
import { postBasicsReport } from '@/services/basics';
import { Button } from '@/shell/Button';
import { go, useClose, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useSubmit } from '@/shell/useSubmit';

/**
 * Goes out as objType with each report, whatever objType the route was opened with.
 */
const COMMENT = 4;

/** The server expects a number, but a longer id would be rounded to another comment's. */
const wireId = (id: Code) => (Number.isSafeInteger(Number(id)) ? Number(id) : id);

export default function Report() {
  // The comment's id, kept as it came until sending.
  const { objId } = useParams<'Report'>();
  // Counts from 1, as the cards in ComplaintRecord expect. The first reason is selected from the
  // start, so a report always carries a valid one.
  const [reportType, setReportType] = useState(1);
  // Sent as an empty string when the user types nothing.
  const [reportRemarks, setReportRemarks] = useState('');
  const submit = useSubmit();
  // Called just when the screen is still mounted, so a late success does not close whatever the
  // user has opened since.
  const close = useClose();

  // wireId converts at the moment of sending: '42' goes out as the number 42, but
  // '9007199254740993' stays text, because it lies above the largest safe integer,
  // 9007199254740991.
  const send = () =>
    void submit(
      () => postBasicsReport({ objId: wireId(objId), objType: COMMENT, reportType, reportRemarks }),
      {
        done: '投诉成功',
        onSuccessIfMounted: close,
      },
    );

  // Taps are passed on while the keyboard is up, so picking a reason after typing takes one tap,
  // not a first one to dismiss the keyboard.
  return (
    <Screen
      title="评论举报"
      rightElement={
        <BarLink title="投诉记录" color={colors.secondary} onPress={() => go.open('ComplaintRecord')} />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <Text style={styles.strip}>
          <Text style={styles.star}>*</Text>请选择投诉类型
        </Text>
        {REPORT_REASONS.map((reason, index) => (
          <Check
            key={reason}
            radio
            label={reason}
            checked={reportType === index + 1}
            style={styles.reason}
            labelStyle={styles.reasonText}
            onPress={() => setReportType(index + 1)}
          />
        ))}
        <Text style={styles.strip}>原因描述</Text>
        <TextArea
          placeholder="请输入详细投诉理由帮助我们进行判断"
          autoCapitalize="none"
          value={reportRemarks}
          style={styles.remarks}
          onChangeText={setReportRemarks}
        />
      </ScrollView>
      <BottomBar>
        <Button title="提交" size="large" busy={submit.busy} style={layout.fill} onPress={send} />
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingHorizontal: 15,
    fontSize: 13,
    lineHeight: 40,
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
  star: { color: colors.alarm },
  reason: {
    flexDirection: 'row-reverse',
    height: 52,
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  reasonText: { flex: 1, fontSize: 15, color: colors.title },
  remarks: { margin: 15 },
});
