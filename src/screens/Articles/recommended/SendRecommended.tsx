/*
 * Shows recommended articles in one tab per category and lets a creator have one rewritten by AI.
 * A request to rewrite travels from a list through submit to the server, and its success opens a
 * notice that leads on to the drafts. Categories and quota load separately, and only the
 * categories decide what Answered shows.
 */
import { useRef } from 'react';
import { emit } from '@/base/events';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { Screen } from '@/components/Screen';
import { UnderlineTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import type { RecommendedArticle } from '@/services/articles';
import { getLabelListNew, postAddArticle } from '@/services/information';
import { getAiUpdateSurplusNum } from '@/services/user';
import { Answered } from '@/shell/Answered';
import { useClose } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { dataOrThrow } from '@/shell/pageOf';
import { sendOnce } from '@/shell/sendOnce';
import { setValue } from '@/shell/traces';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { articleRecord } from '../publishing/articleRecord';
import { RELOAD_LISTS } from '../publishing/forReview';
import { RecommendedList } from './RecommendedList';
import { RewritingModal } from './RewritingModal';

const TITLE = '推荐发布';
/**
 * Put before the server's categories, so there is one tab even when their list is empty.
 */
const ALL = { categoryId: '', categoryName: '全部' };

function Recommendations() {
  const categories = useAnswer(getLabelListNew, { fallback: [] });
  const { value: quota } = useAnswer(getAiUpdateSurplusNum);
  const rewriting = useRef<Dialog>(null);
  const submit = useSubmit();
  const close = useClose();
  // Both numbers are 0 until the quota arrives, and Number also takes counts sent as strings.
  const rewrites = { used: Number(quota?.usedNum ?? 0), total: Number(quota?.totalNum ?? 0) };

  const rewrite = ({ title, content, labelName, categoryId, categoryName }: RecommendedArticle) => {
    const record = articleRecord({
      title,
      content,
      labelName,
      categoryId,
      categoryName,
      isOriginal: 0,
      isAiUpdate: 1,
    });
    void submit(() => sendOnce(postAddArticle, { publishArticleList: [record] }, usedRewrites), {
      spinner: true,
      ...RELOAD_LISTS,
      // The notice is part of this page, so it can only be shown while the page is mounted.
      onSuccessIfMounted: () => rewriting.current?.show(),
    });
  };
  const showDrafts = () => {
    // Listeners hear the event before this page starts to close.
    emit('ChangeInitialPage');
    close();
  };

  // Categories without a name are dropped, as the name is the tab's label: two named ones and a
  // nameless one give three tabs, ALL included.
  return (
    <Screen title={TITLE}>
      <Answered answer={categories}>
        {(list) => (
          <TabView
            fixed
            Bar={UnderlineTabBar}
            tabs={[ALL, ...list.filter(({ categoryName }) => categoryName)].map(
              ({ categoryId, categoryName }) => ({
                label: categoryName,
                page: <RecommendedList categoryId={categoryId} rewrites={rewrites} onRewrite={rewrite} />,
              }),
            )}
          />
        )}
      </Answered>
      <RewritingModal ref={rewriting} onDone={showDrafts} />
    </Screen>
  );
}

/**
 * Asks the server anew rather than using the quota the page loaded, which can be out of date by
 * then.
 */
const usedRewrites = setValue(async () => (await dataOrThrow(getAiUpdateSurplusNum())).usedNum);

/** Articles that a creator may repost, edit or have rewritten. */
export default function SendRecommended() {
  return (
    <CreatorsOnly title={TITLE}>
      <Recommendations />
    </CreatorsOnly>
  );
}
