/*
 * Collects the sample families under the headings that the gallery displays.
 */
import type { ComponentType } from 'react';
import { adverts } from './adverts';
import { cards } from './cards';
import { cells } from './cells';
import { checkout } from './checkout';
import { choices } from './choices';
import { comments } from './comments';
import { forms } from './forms';
import { lists } from './lists';
import { notices } from './notices';
import { packages } from './packages';
import { pickers } from './pickers';
import { rewards } from './rewards';
import { screens } from './screens';
import { sharing } from './sharing';
import { writing } from './writing';

/**
 * Key order is display order, because the gallery walks these entries as they stand. It also
 * merges all members into one lookup by name, so a member name must be unique across families or
 * the later family's sample replaces the earlier one.
 */
export const families: Record<string, Record<string, ComponentType>> = {
  页面: screens,
  列表: lists,
  分享: sharing,
  广告与活动: adverts,
  评论: comments,
  奖励: rewards,
  单元: cells,
  选择: choices,
  提示: notices,
  滚轮与输入: pickers,
  卡片: cards,
  文字: writing,
  表单: forms,
  支付: checkout,
  购买数量: packages,
};
