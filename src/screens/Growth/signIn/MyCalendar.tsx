/*
 * Shows a month calendar with the signed days marked, and lets the user move from month to month.
 * The chosen month is the only input to the request: it gives the date of its first day, which is
 * both the argument and the key of the answer. The marks are then found by looking up each day's
 * date in the text of that answer. The streak in the summary is not loaded here but handed over by
 * the screen that opened this one.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { IconButton } from '@/components/IconButton';
import { Loading } from '@/components/Loading';
import { PicturePage } from '@/components/PicturePage';
import { RetryRow } from '@/components/RetryRow';
import { postSignInRecordList } from '@/services/signIn';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { addMonths, dayIn, monthGrid, monthOf } from './month';

/**
 * Weeks begin on Sunday (日), so `monthGrid` has to place its first day by the same rule.
 */
const WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];

/**
 * The circle is one accessible image whose label joins the day and its state, for example "3日已签到",
 * since colour alone would not tell a screen reader that the day is signed.
 */
const Day = ({ day, isSigned }: { day: number; isSigned: boolean }) => (
  <View
    accessible
    role="img"
    aria-label={`${day}日${isSigned ? '已签到' : ''}`}
    style={[styles.circle, isSigned && styles.signed]}
  >
    <Text style={[styles.day, isSigned && styles.signedDay]}>{day}</Text>
  </View>
);

/** The days on which the user signed in, month by month. */
export default function MyCalendar() {
  const { signInCount = 0 } = useParams<'MyCalendar'>();
  // The function form reads the clock only on the first render; later renders keep the month the
  // user has chosen.
  const [month, setMonth] = useState(() => monthOf(new Date()));
  // Turns true when the first request ends, whether it succeeded or failed, and is not set back.
  // The loading cover therefore appears only on opening, and stepping through the months does not
  // bring it up again.
  const [isSettled, setSettled] = useState(false);

  const firstDay = dayIn(month, 1);
  const records = useAnswer(() => postSignInRecordList(firstDay).finally(() => setSettled(true)), {
    key: firstDay,
    fallback: [],
  });
  // A failed load only adds a retry row under the grid; the month buttons go on working.
  const error = errorOf(records);
  // The records have no fixed fields: a day is signed if its date occurs anywhere in them.
  const signedDays = JSON.stringify(records.value ?? []);

  // Without an answer `signedDays` is "[]", in which no date occurs, so all days are drawn
  // unsigned. Cells with a number of 0 or less are blanks that push day 1 under its weekday. That
  // number is also the key, so the blanks need different numbers too.
  return (
    <PicturePage
      scrolls
      title="签到记录"
      picture={images.growth.calendar_page}
      height={px2dp(420)}
      background="#8FD2FF"
      footer={<Loading visible={!isSettled} />}
    >
      <View style={[styles.card, styles.summary]}>
        <Image source={images.growth.calendar} style={styles.picture} />
        <Text style={styles.title}>
          您已经连续签到<Text style={styles.streak}>{signInCount}</Text>天
        </Text>
      </View>
      <View style={styles.card}>
        <View style={styles.months}>
          <IconButton
            icon={images.growth.previous}
            label="上个月"
            size={18}
            repeatable
            onPress={() => setMonth(addMonths(month, -1))}
          />
          <Text style={[styles.title, styles.month]}>
            {month.year}年{month.month}月
          </Text>
          <IconButton
            icon={images.growth.next}
            label="下个月"
            size={18}
            repeatable
            onPress={() => setMonth(addMonths(month, 1))}
          />
        </View>
        <View style={styles.grid}>
          {WEEKDAYS.map((name) => (
            <View key={name} style={styles.cell}>
              <Text style={styles.weekday}>{name}</Text>
            </View>
          ))}
          {monthGrid(month).map((day) => (
            <View key={day} style={styles.cell}>
              {day > 0 && <Day day={day} isSigned={signedDays.includes(dayIn(month, day))} />}
            </View>
          ))}
        </View>
        {error !== undefined && <RetryRow message={error} style={styles.error} onRetry={records.reload} />}
      </View>
    </PicturePage>
  );
}

/**
 * Seven cells of 14.28% make 99.96%, so a week fits on one line and the eighth cell starts the
 * next. The weekday names use the same cells and so stand above their columns.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: px2dp(15),
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  summary: { ...layout.row, gap: 14, padding: 16 },
  picture: { width: 64, height: 64 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  streak: { ...Theme.Semibold, fontSize: 28, letterSpacing: 2, color: colors.blue },
  months: { ...layout.row, justifyContent: 'center' },
  month: { width: 130, textAlign: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { ...layout.centred, width: '14.28%', height: 44 },
  weekday: { fontSize: 13, color: colors.text },
  error: { marginVertical: 10 },
  circle: { ...layout.centred, width: 30, height: 30, borderRadius: 15 },
  signed: { backgroundColor: colors.blue },
  day: { fontSize: 14, color: colors.secondary },
  signedDay: { color: colors.white },
});
