import type { ComponentProps } from 'react';
import { Panel, WalletPage } from '../parts/WalletPage';
import { RecordRow } from './RecordRow';

/** A mock-up of a record list: it sends no request. */
export const SampleRecords = ({ title, row }: { title: string; row: ComponentProps<typeof RecordRow> }) => (
  <WalletPage title={title}>
    <Panel flush>
      <RecordRow {...row} />
      <RecordRow {...row} />
      <RecordRow {...row} />
    </Panel>
  </WalletPage>
);
