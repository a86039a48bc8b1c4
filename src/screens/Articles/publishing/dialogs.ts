/*
 * Defines the dialogs of the publishing screens, each opened by its owner through a ref.
 */
import { notice } from '@/components/dialogs/notices/notices';

export const DRAFT_QUESTION = {
  title: '保存草稿箱',
  text: '您是否要将编辑的内容保存至草稿箱？',
  closable: false,
};

const OPTIONS = { fadeOut: 170 };

/**
 * Saving calls `onSave` alone; only cancelling calls `dismiss` here.
 */
export const SaveDraftModal = notice<{ onSave: () => void }>(OPTIONS, ({ onSave, dismiss }) => ({
  ...DRAFT_QUESTION,
  buttons: [
    { label: '取消', press: dismiss },
    { label: '保存', press: onSave },
  ],
}));

export const QuotaModal = notice<{ onTasks: () => void }>(OPTIONS, ({ onTasks, dismiss }) => ({
  title: '提示',
  text: '一键发布剩余次数不足！',
  buttons: [
    { label: '确定', press: dismiss },
    {
      label: '去做任务',
      // Dismisses first, so that the dialog isn't left open over the form when the user returns
      // from the tasks.
      press: () => {
        dismiss();
        onTasks();
      },
    },
  ],
}));

export const CoverNeededModal = notice(OPTIONS, ({ dismiss }) => ({
  closable: true,
  title: '提示',
  text: '该平台发表需要添加文章封面',
  buttons: [{ label: '确定', press: dismiss }],
}));
