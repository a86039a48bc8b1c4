/*
 * Lets the user browse a list of medals in a carousel, with the details and buttons of the current
 * one below. SlideRow reports the slide it has settled on, which sets index, and from index follow
 * the medal in MedalFace and the buttons. During a drag or an animation they still belong to the
 * previous medal.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { px2dp } from '@/base/theme';
import type { Medal } from '@/services/userMedal';
import type { Shown } from '@/shell/Overlay';
import { MedalButton, MedalButtons, MedalCard } from './MedalCard';
import { MedalFace, MedalPicture } from './MedalFace';
import { SlideRow } from './SlideRow';

export interface MedalViewerProps {
  /** "people" shows another user's medals, without actions. */
  type?: 'people';
  /**
   * Serves both wearing and taking off: the handler has to read isWear to tell which was asked
   * for.
   */
  wearBtn?: (medal: Medal) => void;
  openShare?: (medal: Medal) => void;
  obtainBtn?: (medal: Medal) => void;
}

type Props = MedalViewerProps & Shown<[medals: Medal[], first: number]>;

export default function MedalViewer({ args: [medals, first], dismiss, ...props }: Props) {
  const { type, wearBtn, openShare, obtainBtn } = props;
  const [index, setIndex] = useState(first);
  // An index outside the list falls back to the first medal. The list itself mustn't be empty,
  // which ViewMedalModal ensures by not opening for one.
  const medal = medals[index] ?? medals[0]!;
  // A medal not yet obtained is dimmed to 0.3, on top of the row's own fading: beside the centre
  // it shows at 0.3 × 0.3 = 0.09.
  const slides = medals.map((one) => ({
    key: String(one.medalConfigId),
    label: one.medalName,
    slide: (
      <View style={sameCode(one.isHave, 0) && { opacity: 0.3 }}>
        <MedalPicture medal={one} />
      </View>
    ),
  }));
  return (
    <MedalCard
      height={type === 'people' ? 361 : 405}
      shine={images.base.ceshixunhuan}
      shineHeight={220}
      close={dismiss}
    >
      <MedalFace
        medal={medal}
        picture={
          <SlideRow step={px2dp(164)} height={px2dp(134)} first={first} slides={slides} onSettle={setIndex} />
        }
      />
      {type !== 'people' && (
        <MedalButtons>
          {sameCode(medal.isHave, 1) ? (
            <>
              <MedalButton
                plain
                label={sameCode(medal.isWear, 0) ? '佩戴勋章' : '取消佩戴'}
                onPress={() => wearBtn?.(medal)}
              />
              <MedalButton label="分享勋章" onPress={() => openShare?.(medal)} />
            </>
          ) : (
            <MedalButton label="去获得" onPress={() => obtainBtn?.(medal)} />
          )}
        </MedalButtons>
      )}
    </MedalCard>
  );
}
