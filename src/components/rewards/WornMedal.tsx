/*
 * Shows a single medal on a dark card, with one button that closes the card and opens the MyMedal
 * page.
 */
import { images } from '@/base/images';
import type { Medal } from '@/services/userMedal';
import { go } from '@/shell/go';
import type { Shown } from '@/shell/Overlay';
import { MedalButton, MedalButtons, MedalCard } from './MedalCard';
import { MedalFace } from './MedalFace';

export default function WornMedal({ args: [medal], dismiss }: Shown<[medal?: Medal]>) {
  const openMine = () => {
    dismiss();
    go.open('MyMedal');
  };
  // The assertion on medal holds because OtherMedalModal doesn't open without one.
  return (
    <MedalCard height={409} shine={images.base.ceshixunhuan} shineHeight={220} dark close={dismiss}>
      <MedalFace medal={medal!} />
      <MedalButtons>
        <MedalButton label="查看我的勋章" onPress={openMine} />
      </MedalButtons>
    </MedalCard>
  );
}
