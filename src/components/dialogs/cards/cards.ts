/*
 * Declares dialogs by pairing a lazily imported component with its display options and, for some,
 * fixed props. Screens render the resulting component and open it through a ref, and the arguments
 * of `show` reach the content as `args`. Small factories cover the families that differ just in
 * texts or pictures, so several dialogs share `HtmlCard` or `NoteCard`.
 */
import type { ImageSourcePropType } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { Theme } from '@/base/theme';
import { dialog, type Options } from '@/shell/Overlay';

/**
 * `satisfies` checks the object yet keeps 'centre' as a literal type, so it can be passed or
 * spread where `Options` is expected.
 */
const centre = { place: 'centre', fadeOut: 200 } satisfies Options;

/** Shown with the rules. */
const rules = (title: string, options: Partial<Options> = {}) =>
  dialog<object, [content?: string], { title: string }>(
    () => import('./HtmlCard'),
    { ...centre, ...options },
    { title },
  );

export const RuleModal = rules('任务规则');
export const ShareRuleModal = rules('分享规则');
/**
 * The extra option is merged over `centre`, so the place and the fade stay the same.
 */
export const SignRuleModal = rules('签到规则', { rank: 'sheet' });

/**
 * Like `rules`, but with a picture for the head and a choice of height, both passed to the same
 * `HtmlCard`.
 */
const goldenRules = (title: string, head: ImageSourcePropType, isTall = false) =>
  dialog<object, [content?: string], { title: string; head: ImageSourcePropType; isTall: boolean }>(
    () => import('./HtmlCard'),
    centre,
    { title, head, isTall },
  );

export const MedalRuleModal = goldenRules('勋章规则说明', images.mine.medal_top_icon);
/**
 * The one dialog of this family that asks for the tall form; the others keep the default of false.
 */
export const NewbieRuleModal = goldenRules('任务说明', images.mine.medal_top_icon, true);
export const SubsidyRuleModal = goldenRules('补贴规则说明', images.newmine.subsidy_rule_top);

/**
 * The text and the button's label are fixed at declaration, while `onPress` comes from the screen
 * that renders the dialog.
 */
const note = (text: string, button: string) =>
  dialog<{ onPress?: () => void }, [content?: string], { note: string; button: string }>(
    () => import('./NoteCard'),
    centre,
    { note: text, button },
  );

export const WrittenWordsModal = note(
  '“领取”后，将默认您领取了一套自己采购的课程，该套课程将存放至“我的课程“中供您观看',
  '确认观看',
);
/**
 * Pressing the button calls the screen's `onPress`; the dialog itself doesn't navigate.
 */
export const PackageModal = note('如需观看，请到“分享赚钱”-“赠送 课程”领取观看', '去领取');

/** Shown with the agreement, which can be confirmed once it is `unlocked`. */
export const TaskModal = dialog<{ unlocked?: boolean; quiteBtn?: () => void }, [content: string]>(
  () => import('./TaskCard'),
  { place: 'centre', fadeOut: 275, backdrop: Theme.black30 },
);

/** Shown with the distance of the control from the top of the screen. */
export const GuideModal = dialog<object, [top: number]>(() => import('./GuideLayer'), {
  place: 'full',
  fadeOut: 200,
});

/**
 * Has no arguments; `successProgress` is called when the simulated run reaches 100, not when the
 * layer is dismissed early.
 */
export const ProgressModal = dialog<{ successProgress?: () => void }>(() => import('./ProgressLayer'), {
  place: 'full',
  fadeOut: 200,
  belowTitle: true,
});

/**
 * A tap closes it, which matters because `SuccessLayer` has no button of its own.
 */
export const SuccessModal = dialog<object, [reward?: Code]>(() => import('./SuccessLayer'), {
  place: 'centre',
  fadeOut: 200,
  tap: 'close',
  belowTitle: true,
});

/** Shown with the score and the comment on it. */
export const SecurityModal = dialog<
  { type?: '文章答题'; total?: Code; dismissBtn?: () => void; againBtn?: () => void },
  [score: Code, speakContent?: string]
>(() => import('./ScoreCard'), { place: 'centre', fadeOut: 274 });
