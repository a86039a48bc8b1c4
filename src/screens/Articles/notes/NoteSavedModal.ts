/*
 * Builds the dialog that confirms a saved note and offers onOpen through its button.
 */
import { notice } from '@/components/dialogs/notices/notices';

export const NoteSavedModal = notice<{ onOpen: () => void }>(
  { fadeOut: 170, backdrop: 'rgba(0,0,0,0.5)' },
  ({ onOpen }) => ({
    closable: true,
    text: '已为您保存文稿至我的笔记，\n请点击查看',
    buttons: [{ label: '我的笔记', press: onOpen }],
  }),
);
