/*
 * Declares the notice dialogs as data. `notice` joins overlay options to a `describe` function,
 * and the card component, loaded on demand, draws what that function returns. Each `press` settles
 * for itself whether the dialog closes: some run the callback and then dismiss, some dismiss
 * first, and others leave closing to the screen. Screens may depend on that order, and the tests
 * beside this module fix it for several dialogs.
 */
import { images } from '@/base/images';
import { Theme } from '@/base/theme';
import { go } from '@/shell/go';
import { dialog, type Options, type Shown } from '@/shell/Overlay';
import type { Notice } from './NoticeCard';

/** `describe` builds the card from the dialog's props and the arguments of `show`. */
export const notice = <Props extends object, Args extends unknown[] = []>(
  options: Omit<Options, 'place'>,
  describe: (props: Props & Shown<Args>) => Notice,
) =>
  dialog<Props, Args, { describe: typeof describe }>(
    () => import('./NoticeCard'),
    { place: 'centre', ...options },
    { describe },
  );

export const SignoutModal = notice<{ onPress?: () => void }>(
  { fadeOut: 275, backdrop: Theme.black30 },
  ({ onPress, dismiss }) => ({
    title: '退出',
    text: '您是否要退出您当前的账户？',
    buttons: [
      { label: '取消', press: dismiss },
      {
        label: '确定',
        // Reports first and closes second; "取消" closes without reporting.
        press: () => {
          onPress?.();
          dismiss();
        },
      },
    ],
  }),
);

/** The screen closes it. */
export const SetMealModal = notice<{ cancelBtn?: () => void; quiteBtn?: () => void }>(
  { fadeOut: 170 },
  ({ cancelBtn, quiteBtn }) => ({
    title: '恭喜您！',
    text: '组合套餐成功，是否继续组合套餐？',
    buttons: [
      { label: '狠心离开', press: cancelBtn },
      { label: '继续发布', press: quiteBtn },
    ],
  }),
);

/**
 * The header is 330 high, so the card is at least that tall and its text lies over the picture.
 */
export const ExamineModal = notice<{ quite?: () => void }>({ fadeOut: 274 }, ({ quite, dismiss }) => ({
  head: images.base.examine_bg,
  headHeight: 330,
  title: '上传成功…等待平台审核',
  text: '预计在3个工作日内完成审核',
  buttons: [
    {
      label: '确定',
      // Closes before calling back, the reverse of `SignoutModal`, so `quite` runs when dismissal
      // has already begun.
      press: () => {
        dismiss();
        quite?.();
      },
    },
  ],
}));

/** Opens `BindPhone` itself. */
export const BindModal = notice<{ bindBtn?: () => void }>({ fadeOut: 274 }, ({ bindBtn, dismiss }) => ({
  text: '尊敬的用户，您的账号未绑定手机号，可能存在账号丢失的风险，建议您绑定手机号。',
  buttons: [
    { label: '暂不绑定', press: dismiss },
    {
      label: '立即绑定',
      // The order is close, `bindBtn`, then navigation. The screen should not open `BindPhone`
      // from `bindBtn` as well, or it would be opened twice.
      press: () => {
        dismiss();
        bindBtn?.();
        go.open('BindPhone');
      },
    },
  ],
  note: '如因未绑定手机号所产生的账号安全问题，本平台不予负责，望理解',
}));

/** Shown with what is to be published. The screen closes it when the user refuses. */
export const PostListModal = notice<
  { cancelBtn?: () => void; quiteBtn?(item: object | undefined): void },
  [item?: object]
>({ fadeOut: 170 }, ({ cancelBtn, quiteBtn, dismiss, args: [item] }) => ({
  title: '提示',
  text: '是否发布该套餐？',
  buttons: [
    { label: '狠心拒绝', press: cancelBtn },
    {
      label: '发布',
      // `item` is whatever this opening was given, and undefined when `show` was called without
      // it. Refusing only calls `cancelBtn`, so without that callback the dialog stays open.
      press: () => {
        quiteBtn?.(item);
        dismiss();
      },
    },
  ],
}));

/**
 * The link calls `openBtn` without dismissing, so the screen has to close the dialog when it
 * enters the mode. "知道了" just closes it.
 */
export const TeenagersModal = notice<{ openBtn?: () => void }>({ fadeOut: 274 }, ({ openBtn, dismiss }) => ({
  head: images.teenagers.teenagers_bg,
  text: '为呵护未成年人健康成长，Quorilex特别推出青少年模式，该模式下部分功能无法使用。请监护人主动选择，并设置监护密码。',
  link: { label: '进入青少年模式', press: openBtn },
  buttons: [{ label: '知道了', press: dismiss }],
}));

/**
 * Takes no callbacks: the button and the close icon both simply dismiss it.
 */
export const ExpireMoadl = notice({ fadeOut: 170, tap: 'hideKeyboard' }, ({ dismiss }) => ({
  closable: true,
  title: '到期说明',
  text: '为了运营需要平台已将该产品作下架处理，自下架之日起用户可在到期之日前继续观看，到期计算规则请参见《Quorilex教育用户注册协议》。',
  buttons: [{ label: '知道了', press: dismiss }],
}));

// The screen closes the real-name dialogs from the callback of their button.
const realName = { fadeOut: 275, backdrop: 'rgba(46,46,46,0.3)' };
/**
 * Shared by the guide and first-time dialogs, so an edit changes both.
 */
const REAL_NAME_REASON =
  '根据相关法律规定，互联网用户需进行实名认证，您的证件信息我们将严格保密，认证成功后您可获赠一节免费安全课程！';

interface ReminderProps {
  /** Called when "不再提醒" changes; `kind` identifies the dialog. */
  remindBtn?: (kind: 1 | 2 | 3, isTicked: boolean) => void;
}

/**
 * Has no "不再提醒", unlike the first, success and failure dialogs. If `goRealName` is missing, the
 * button does nothing and the close icon is the way out.
 */
export const RealNameGuideModal = notice<{ goRealName?: () => void }>(realName, ({ goRealName }) => ({
  closable: true,
  head: images.base.top_bg,
  title: '评论成功～',
  text: REAL_NAME_REASON,
  buttons: [{ label: '去实名认证', press: goRealName }],
}));

/**
 * `remembers` keeps the card's tick between openings: closed while ticked, it reopens ticked.
 */
export const RealNameFirstModal = notice<ReminderProps & { goRealName?: () => void }>(
  { ...realName, remembers: true },
  ({ goRealName, remindBtn }) => ({
    closable: true,
    head: images.mine.mine_top_bg,
    title: '实名认证',
    text: REAL_NAME_REASON,
    // The 1 tells the screen which dialog was ticked; success passes 2 and failure 3, so one
    // handler can serve all three.
    remind: (isTicked) => remindBtn?.(1, isTicked),
    buttons: [{ label: '去实名认证', press: goRealName }],
  }),
);

/** `hidden` leaves out "不再提醒". */
export const RealNameSuccessModal = notice<ReminderProps & { goCourse?: () => void; hidden?: boolean }>(
  { ...realName, remembers: true },
  ({ goCourse, remindBtn, hidden }) => ({
    closable: true,
    head: images.base.success_bg,
    title: '恭喜您实名认证成功！',
    text: '特赠送您一节免费安全课程进行观看！',
    remind: hidden ? undefined : (isTicked) => remindBtn?.(2, isTicked),
    buttons: [{ label: '领取课程', press: goCourse }],
  }),
);

/**
 * Leaves out `remembers`, so each opening starts unticked even after an earlier tick. Without a
 * reason the text ends after its "失败原因：" label.
 */
export const RealNameFailModal = notice<
  ReminderProps & { goRealName?: () => void; attestationAuditReason?: string }
>(realName, ({ goRealName, remindBtn, attestationAuditReason = '' }) => ({
  closable: true,
  head: images.base.fail_bg,
  title: '实名认证失败！',
  text: `失败原因：${attestationAuditReason}`,
  remind: (isTicked) => remindBtn?.(3, isTicked),
  buttons: [{ label: '重新实名认证', press: goRealName }],
}));

/**
 * Uses `picture`, which takes up room in the card's flow, instead of a header behind the content,
 * and has no body text.
 */
export const ReceivedModal = notice<{ watchCourse?: () => void }>(realName, ({ watchCourse }) => ({
  closable: true,
  picture: images.base.prize_bg,
  title: '领取成功！',
  buttons: [{ label: '去观看', press: watchCourse }],
}));
