import type { ComponentType } from 'react';
import { lists } from './lists';
import { sharing } from './sharing';

export const families: Record<string, Record<string, ComponentType>> = {
  列表: lists,
  分享: sharing,
};
