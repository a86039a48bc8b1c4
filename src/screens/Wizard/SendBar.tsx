import { emit } from '@/base/events';
import { layout } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Button } from '@/shell/Button';

const reload = () => emit('ReloadPackage');

/** Submit options. A package whose answer was lost may have been stored all the same. */
export const RELOAD_LISTS = { onSuccess: reload, onUnknownOutcome: reload };

interface Props {
  /** The titles of the two buttons. */
  save: string;
  publish: string;
  onSend: (isPublishing: boolean) => void;
}

export function SendBar({ save, publish, onSend }: Props) {
  const button = { size: 'large', style: layout.fill } as const;
  return (
    <BottomBar>
      <Button {...button} title={save} variant="muted" onPress={() => onSend(false)} />
      <Button {...button} title={publish} onPress={() => onSend(true)} />
    </BottomBar>
  );
}
