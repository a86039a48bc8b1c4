import { layout } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Button } from '@/shell/Button';

interface Props {
  /** The titles of the two buttons. */
  save: string;
  publish: string;
  disabled: boolean;
  onSend: (isPublishing: boolean) => void;
}

export function SendBar({ save, publish, disabled, onSend }: Props) {
  const button = { size: 'large', disabled, style: layout.fill } as const;
  return (
    <BottomBar>
      <Button {...button} title={save} variant="muted" onPress={() => onSend(false)} />
      <Button {...button} title={publish} onPress={() => onSend(true)} />
    </BottomBar>
  );
}
