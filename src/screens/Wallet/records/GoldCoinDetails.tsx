/*
 * Shows one fixed coin record, repeated by `SampleRecords`, under its title.
 */
import { SampleRecords } from './SampleRecords';

export default function GoldCoinDetails() {
  return (
    <SampleRecords
      title="Quoricoin明细"
      row={{ title: 'Quoricoin充值—微信', amount: '+100', time: '2024-03-11  14:12:12' }}
    />
  );
}
