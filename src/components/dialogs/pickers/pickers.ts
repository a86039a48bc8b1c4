/*
 * Pairs wheel descriptions with one shared bottom sheet, which is imported only on demand. Each
 * exported dialog differs in its wheels, in the type of its `onPress` arguments and in whether it
 * remembers its rows.
 */
import { Theme } from '@/base/theme';
import { dialog } from '@/shell/Overlay';
import { calendar, period, texts, type Wheels } from './wheels';

interface PickerProps<Choice extends unknown[]> {
  onPress?: (...choice: Choice) => void;
}

/**
 * `Props` exists for the types alone; `wheels` is bound here, so callers don't pass it. Pickers
 * that leave `remembers` out start from their first text at each opening.
 */
const picker = <Props extends object>(wheels: Wheels, remembers = false) =>
  dialog<Props, [], { wheels: Wheels }>(
    () => import('./WheelSheet'),
    { place: 'bottom', fadeOut: 275, backdrop: Theme.black30, remembers },
    { wheels },
  );

/** `lastYear` is the current one unless given. */
export const CalendarModal = picker<PickerProps<[date: Date]> & { lastYear?: number }>(calendar, true);
/** The month is its number, or "全年". */
export const TimeModal = picker<PickerProps<[year: number, month: number | '全年']>>(period, true);
export const MarriageModal = picker<PickerProps<[text: string]>>(texts('婚姻情况', ['已婚', '未婚', '保密']));
export const ChildrenModal = picker<PickerProps<[text: string]>>(texts('子女情况', ['有', '无', '保密']));
export const OccupationModal = picker<PickerProps<[text: string]>>(
  texts('职业', [
    '学生',
    '自由职业',
    'IT/互联网/通信',
    '金融',
    '健康/医疗',
    '工业/制造业',
    '零售',
    '贸易',
    '教育/科研',
    '培训',
    '房地产/建筑',
    '文化/艺术',
    '影视/娱乐',
    '法律/会计/咨询',
    '媒体/广告/公关',
    '体育/健身',
    '国家机关单位',
  ]),
);
