/*
 * Provides samples of the wheel pickers and the code-entry dialogs. Most are opened through a ref
 * by opened, with a toast for the chosen value. ProvinceCityArea takes its visibility as a prop
 * instead, so Region holds that state for it.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { layout } from '@/base/theme';
import {
  ActivationCodeModal,
  CalendarModal,
  CarNumberModal,
  ChildrenModal,
  ExchangeModal,
  MarriageModal,
  OccupationModal,
  ProvinceCityArea,
  TimeModal,
} from '@/components';
import { Text } from '@/shell/Text';
import { opened, toastCall } from '../opened';

const onPress = toastCall('onPress');
const successBtn = toastCall('successBtn');

function Region() {
  // Starts open, like the other samples. The picker's closeBtn must set this to false; otherwise
  // the prop would stay true and pressing 打开 would change nothing.
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <Pressable role="button" style={[layout.fill, layout.centred]} onPress={() => setOpen(true)}>
        <Text>打开</Text>
      </Pressable>
      <ProvinceCityArea
        openProvinceCityArea={isOpen}
        callback={toastCall('callback')}
        closeBtn={() => setOpen(false)}
      />
    </>
  );
}

/**
 * ProvinceCityArea is given as a component of its own because opened needs a dialog with a show
 * method.
 */
export const pickers = {
  CalendarModal: opened(CalendarModal, { onPress }),
  TimeModal: opened(TimeModal, { onPress }),
  MarriageModal: opened(MarriageModal, { onPress }),
  ChildrenModal: opened(ChildrenModal, { onPress }),
  OccupationModal: opened(OccupationModal, { onPress }),
  ProvinceCityArea: Region,
  ActivationCodeModal: opened(ActivationCodeModal, { successBtn }),
  ExchangeModal: opened(ExchangeModal, { successBtn }),
  CarNumberModal: opened(CarNumberModal, { successBtn }),
};
