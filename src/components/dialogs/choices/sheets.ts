/*
 * Declares the app's bottom sheets as descriptions for `RowSheet`. `sheet` binds a `describe`
 * function to the lazily loaded component, and each description maps props and `show` arguments to
 * rows and a foot. Some sheets dismiss themselves in their handlers, others leave that to the
 * screen. Codes made by `numbered` follow the order of the labels, so reordering labels changes
 * what is reported. `ContentModal` numbers its rows before it cuts off the first one, so copying
 * stays '3' for someone else's comment.
 */
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { Theme } from '@/base/theme';
import { REPORT_REASONS } from '@/components/comments/reportReasons';
import { dialog, type Options, type Shown } from '@/shell/Overlay';
import { type PublicationAction, publicationActions } from './publicationActions';
import type { Choices } from './RowSheet';

const { modal_paly, modal_collect, modal_share, modal_news, modal_detail } = images.base;

/**
 * The same fade with two backdrops; a sheet can spread one of them to add options such as `tap`.
 */
const light = { fadeOut: 275, backdrop: Theme.black30 };
const grey = { fadeOut: 275, backdrop: 'rgba(46,46,46,0.3)' };

/** `describe` builds the sheet from the dialog's props and the arguments of `show`. */
export const sheet = <Props extends object, Args extends unknown[] = []>(
  options: Omit<Options, 'place'>,
  describe: (props: Props & Shown<Args>) => Choices,
) =>
  dialog<Props, Args, { describe: typeof describe }>(
    () => import('./RowSheet'),
    { place: 'bottom', ...options },
    { describe },
  );

/** Rows that report their position, counted from 1. */
const numbered = (labels: string[], choose: (number: number) => void) =>
  labels.map((label, index) => ({ label, press: () => choose(index + 1) }));

/**
 * Closes the sheet without calling any of the screen's callbacks.
 */
const cancel = (dismiss: () => void) => ({ label: '取消', press: dismiss });

/** The codes that `ContentModal` reports. */
export const COMMENT_ACTION = { delete: '1', forward: '2', copy: '3', report: '4' };

/** Shown with whether the comment is the user's own. The screen closes it. */
export const ContentModal = sheet<{ modalBtn?: (code: string) => void }, [isOwn: boolean]>(
  grey,
  ({ modalBtn, dismiss, args: [isOwn] }) => ({
    look: 'panel',
    rows: numbered(['删除', '转发', '复制', '投诉'], (code) => modalBtn?.(String(code))).slice(isOwn ? 0 : 1),
    foot: cancel(dismiss),
  }),
);

/** The screen closes it. */
export const ReportModal = sheet<{ reportModalBtn?: (code: string) => void }>(
  grey,
  ({ reportModalBtn, dismiss }) => ({
    look: 'list',
    rows: numbered(REPORT_REASONS, (code) => reportModalBtn?.(String(code))),
    foot: cancel(dismiss),
  }),
);

/**
 * `speed` is the value reported and compared, `label` just the text. A current speed that isn't in
 * this list gives an index of -1, so no box is marked.
 */
const SPEEDS = [
  { speed: 0.75, label: '0.75倍速' },
  { speed: 1, label: '正常倍速' },
  { speed: 1.25, label: '1.25倍速' },
  { speed: 1.5, label: '1.5倍速' },
  { speed: 2, label: '2.0倍速' },
];

/** Chooses the speed of a course's audio. */
export const SpeedModal = sheet<{ speed: number; onChoose: (speed: number) => void }>(
  { ...light, tap: 'close' },
  ({ speed: current, onChoose, dismiss }) => ({
    look: 'boxes',
    title: '倍速播放',
    selected: SPEEDS.findIndex(({ speed }) => speed === current),
    rows: SPEEDS.map(({ speed, label }) => ({
      label,
      // Reports the speed itself, not its position, and then closes the sheet.
      press: () => {
        onChoose(speed);
        dismiss();
      },
    })),
    foot: { label: '关闭', press: dismiss },
  }),
);

/**
 * The one field the sheet reads; the same object is handed back to `modalBtn`, so a screen can
 * pass a fuller one.
 */
interface Publication {
  isHide?: Code;
}

/** Shown with a publication of the user's own. The screen closes it. */
export const CententModal = sheet<
  { modalBtn?(action: PublicationAction, publication: Publication): void },
  [auditStatus: Code, publication: Publication, kind: Code]
>(grey, ({ modalBtn, dismiss, args: [auditStatus, publication, kind] }) => ({
  look: 'panel',
  rows: publicationActions(kind, auditStatus, publication.isHide).map(({ label, action }) => ({
    label,
    // Reports the action rather than the label, which can differ: "显示" is reported as "隐藏". The
    // sheet stays open until the screen dismisses it.
    press: () => modalBtn?.(action, publication),
  })),
  foot: cancel(dismiss),
}));

/**
 * An entry titled "取消" is taken out of the rows and becomes the foot, wherever it stands in the
 * list. Without one there is no foot.
 */
interface Entry {
  title: string;
}

/** The entry "取消" only closes. */
export const ActionSheetModal = sheet<{ seleteBtn?(entry: Entry): void }, [entries: Entry[]]>(
  light,
  ({ seleteBtn, dismiss, args: [entries] }) => ({
    look: 'list',
    rows: entries
      .filter(({ title }) => title !== '取消')
      .map((entry) => ({
        label: entry.title,
        // Closes first, then hands back the very object that was passed to `show`, so extra fields
        // on an entry reach the callback.
        press: () => {
          dismiss();
          seleteBtn?.(entry);
        },
      })),
    foot: entries.some(({ title }) => title === '取消') ? cancel(dismiss) : undefined,
  }),
);

/**
 * The values passed to `onPress` by `BottomModal`. They don't follow the order of the rows, where
 * the default switch comes first.
 */
export const CARD_ACTION = { unbind: 1, toggleDefault: 2 };

/** What can be done with a bank card. */
export const BottomModal = sheet<{ onPress?: (action: number, isDefault: Code) => void }, [isDefault: Code]>(
  { fadeOut: 275 },
  ({ onPress, dismiss, args: [isDefault] }) => {
    // Builds a row that reports its action together with the card's present `isDefault`, so the
    // screen can tell which way to switch.
    const row = (label: string, action: number) => ({
      label,
      press: () => {
        onPress?.(action, isDefault);
        dismiss();
      },
    });
    return {
      look: 'list',
      rows: [
        row(sameCode(isDefault, 0) ? '设置默认提现' : '取消默认提现', CARD_ACTION.toggleDefault),
        row('解除绑定', CARD_ACTION.unbind),
      ],
      foot: cancel(dismiss),
    };
  },
);

/** Chooses the type of a question. */
export const ChooseModal = sheet<{ onPress?: (type: number) => void }>(
  { fadeOut: 170, tap: 'close' },
  ({ onPress, dismiss }) => ({
    look: 'list',
    rows: numbered(['单选', '多选', '填空'], (type) => {
      // 1 is single choice, 2 multiple choice and 3 fill in the blank, after the order of the
      // labels.
      onPress?.(type);
      dismiss();
    }),
    foot: cancel(dismiss),
  }),
);

/**
 * `picUrlList` may be missing, null or empty; the head then has no picture. A missing `isCollect`
 * counts as 0, not collected.
 */
interface Course {
  courseId: Code;
  courseName: string;
  picUrlList?: string[] | null;
  isCollect?: Code;
}

/**
 * These objects are also what `onPress` receives as `option`, and `collect` is recognised by
 * identity, so the rows must use these constants and not copies.
 */
const play = { name: '播放', icon: modal_paly };
/**
 * A collected course shows another label and icon, but the callback still gets this object with
 * the name "收藏".
 */
const collect = { name: '收藏', icon: modal_collect };
const share = { name: '分享', icon: modal_share };
const comment = { name: '评论', icon: modal_news };
const details = { name: '课程详情', icon: modal_detail };

/** What can be done with a course of a package; `type` 1 leaves out sharing. */
export const DetailModal = sheet<
  { type?: number; onPress?(option: typeof play, index: number, course: Course): void },
  [course: Course]
>({ fadeOut: 200 }, ({ type, onPress, dismiss, args: [course] }) => ({
  look: 'menu',
  title: course.courseName,
  picture: course.picUrlList?.[0],
  rows: (type === 1 ? [play, collect, comment, details] : [play, collect, share, comment, details]).map(
    (option, index) => ({
      ...(option === collect && !sameCode(course.isCollect ?? 0, 0)
        ? { label: '已收藏', icon: images.curriculum.blue_selete }
        : { label: option.name, icon: option.icon }),
      // `index` counts from 0 in the rows shown, so it depends on `type`: comments are at 3 with
      // sharing and at 2 without. `option` is the same in both cases.
      press: () => {
        onPress?.(option, index, course);
        dismiss();
      },
    }),
  ),
  foot: cancel(dismiss),
}));

/**
 * The name becomes the row's label and key, so the names must differ within one list.
 */
interface Template {
  comboTemplateName: string;
}

/** Chooses the template of a package; the selection is kept between openings. */
export const CourseModal = sheet<
  { chooseBtn?(template: Template): void; quiteBtn?: () => void },
  [templates: Template[]]
>({ ...light, remembers: true }, ({ chooseBtn, quiteBtn, dismiss, args: [templates] }) => ({
  look: 'boxes',
  title: '请选择您想要组合的套餐类型',
  closable: true,
  rows: templates.map((template) => ({
    label: template.comboTemplateName,
    // Reports the template but leaves the sheet open for the confirm button. The first box is
    // marked from the start without this being called.
    press: () => chooseBtn?.(template),
  })),
  foot: {
    label: '确定',
    // Passes no template; the screen has to keep the last one it got from `chooseBtn`.
    press: () => {
      quiteBtn?.();
      dismiss();
    },
  },
}));
