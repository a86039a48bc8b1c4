/*
 * Lists the complaints the user has filed, in tabs by status, and shows each as a card. TABS
 * supplies the status that both labels a tab, through STATES, and filters its request.
 * ComplaintCard uses the same STATES table for the heading, its colour and the verdict, so a
 * change there reaches tabs and cards together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors, Theme } from '@/base/theme';
import { REPORT_REASONS } from '@/components/comments/reportReasons';
import { Screen } from '@/components/Screen';
import { TabbedLists } from '@/components/tabs/TabbedLists';
import { getReportListPage, type ReportRecord } from '@/services/basics';
import { Text } from '@/shell/Text';

/**
 * Shared by statuses 2 and 4, which therefore read alike in the result line and differ in heading
 * and colour.
 */
const NOT_FOUND = '经平台核实未发现相关违规内容，感谢您的监督和支持';
const UPHELD = '经平台核实您的投诉内容属实，已对投诉内容进行删除处理，感谢您的监督和支持。';

/** By `reportStatus`. */
const STATES: Partial<Record<Code, { text: string; color: string; verdict?: string }>> = {
  1: { text: '已提交', color: colors.title },
  2: { text: '已撤销', color: colors.secondary, verdict: NOT_FOUND },
  3: { text: '审核通过', color: colors.deepBlue, verdict: UPHELD },
  4: { text: '审核驳回', color: colors.alarm, verdict: NOT_FOUND },
};

/** By `commentType`. */
const SUBJECTS: Partial<Record<Code, string>> = { 1: '课程', 2: '套餐', 3: '资讯' };

/**
 * The status of a complaint with no outcome yet; its card leaves out the result and the handling
 * time.
 */
const SUBMITTED = 1;

/** The `reportStatus` of each tab; the first shows all. */
const TABS = ['', '1', '3', '4'];

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{children}</Text>
  </View>
);

function ComplaintCard({ record }: { record: ReportRecord }) {
  // Object keys are strings, so a status of 3 and one of '3' find the same entry. An unlisted
  // status gives undefined, and the card then shows a blank heading rather than failing.
  const state = STATES[record.reportStatus];
  // For 1 the card reads "课程评论" and "课程名称". An unlisted type leaves the first value empty, and the
  // name label falls back to "资讯名称".
  const subject = SUBJECTS[record.commentType];
  // reportType counts from 1 while the array counts from 0, so 2 reads REPORT_REASONS[1]. Report
  // sends the same numbering; reordering the reasons would relabel complaints already filed.
  return (
    <View style={styles.card}>
      <Text style={[styles.state, { color: state?.color }]}>{state?.text}</Text>
      <Line label="投诉类型">{subject && `${subject}评论`}</Line>
      <Line label={`${subject ?? '资讯'}名称`}>{record.goodsName}</Line>
      <Line label="投诉类别">{REPORT_REASONS[Number(record.reportType) - 1]}</Line>
      <Line label="投诉时间">{record.createTime}</Line>
      <Line label="投诉原因">{record.reportRemarks}</Line>
      {!sameCode(record.reportStatus, SUBMITTED) && (
        <>
          <Line label="处理结果">{state?.verdict}</Line>
          <Line label="处理时间">{record.handleTime}</Line>
        </>
      )}
    </View>
  );
}

/**
 * Status 2 has no tab of its own, so such complaints appear under the first tab alone.
 */
export default function ComplaintRecord() {
  return (
    <Screen title="投诉记录">
      <TabbedLists<ReportRecord>
        fixed
        tabs={TABS.map((status) => ({
          label: STATES[status]?.text ?? '全部',
          // The page size comes first here and the page second, the reverse of getNearbyListPage.
          fetch: (page) => getReportListPage(10, page, status),
          cell: (record) => <ComplaintCard record={record} />,
        }))}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginTop: 12,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  state: {
    ...Theme.Semibold,
    marginBottom: 4,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    fontSize: 15,
  },
  line: { flexDirection: 'row', gap: 16 },
  label: { lineHeight: 21, color: colors.secondary },
  value: { flex: 1, lineHeight: 21 },
});
