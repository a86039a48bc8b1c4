/*
 * Shows one fixed asset record, repeated by `SampleRecords`, under its title.
 */
import { SampleRecords } from './SampleRecords';

export default function AssetDetail() {
  return (
    <SampleRecords
      title="资产明细"
      row={{ title: '充值', amount: '+100', time: '2021-03-11', note: '钱包资产减少' }}
    />
  );
}
