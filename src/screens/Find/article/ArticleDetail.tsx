/*
 * Loads one article by its id and shows it with its author, body, questions, hot labels, related
 * content and comments. The outer component fetches and hands over an article only once it has a
 * title; the inner one holds the comment and collection state, which the page's body and its
 * bottom bar share. The sections below the body mount later than the body itself, and their own
 * requests start only then. The share sheet and the score dialog are opened through refs, by the
 * bar's buttons and by a scored quiz.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { RelatedView } from '@/components/adverts/RelatedView';
import { useRelated } from '@/components/adverts/useRelated';
import { Author, Avatar } from '@/components/Avatar';
import { SectionHead } from '@/components/cells/SectionHead';
import { CommentBar } from '@/components/comments/CommentBar';
import { Comments } from '@/components/comments/Comments';
import { useComments } from '@/components/comments/useComments';
import { CoverRow } from '@/components/Cover';
import { SecurityModal } from '@/components/dialogs/cards/cards';
import { Screen } from '@/components/Screen';
import { Share, type ShareSubject, type Sharing } from '@/components/sharing/Share';
import { useCollect } from '@/components/useCollect';
import { AutoHeightWebView } from '@/components/web/AutoHeightWebView';
import { getInformationDetails, type InformationDetails, POST_TYPE } from '@/services/information';
import { getLabelHotRecommend } from '@/services/label';
import { passes } from '@/shell/access';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { openContent } from '@/shell/content';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { Questions } from './Questions';

/**
 * Draws nothing while loading, after a failure without a value, or for an empty list, so no lone
 * heading appears. Labels fill half the width each, two to a row, so the odd indexes 1, 3 and so
 * on are the right-hand ones and get the divider. The name serves as key and must not repeat.
 */
function HotLabels() {
  const { value } = useAnswer(getLabelHotRecommend);
  if (!value?.length) return null;
  return (
    <View style={styles.section}>
      <SectionHead title="热门推荐" />
      <View style={styles.labels}>
        {value.map((name, index) => (
          <Touch key={name} style={styles.label} onPress={() => go.open('SearchListView', { name })}>
            {index % 2 > 0 && <View style={styles.divider} />}
            <Text numberOfLines={1} style={styles.labelText}>
              {name}
            </Text>
          </Touch>
        ))}
      </View>
    </View>
  );
}

/** The courses linked by the author, then the recommendations. */
function Related({ id }: { id: Code }) {
  const related = useRelated(id, 3);
  // Leaves out both the courses and the recommendations until there is an answer. The course block
  // is also skipped when its list is missing or empty.
  if (!related) return null;
  const { relationInfo } = related;
  return (
    <>
      {!!relationInfo?.length && (
        <View>
          <SectionHead title="关联课程" />
          <View style={styles.courses}>
            {relationInfo.map((course) => (
              <Touch noFeedback key={course.goodsId} onPress={() => openContent('course', course.goodsId)}>
                <CoverRow
                  url={course.picUrlList?.[0]}
                  style={styles.cover}
                  title={course.goodsName}
                  lines={2}
                >
                  <Author of={course} />
                </CoverRow>
              </Touch>
            ))}
          </View>
        </View>
      )}
      <RelatedView {...related} source="资讯" />
    </>
  );
}

/** A picture that never loads must not keep the comments away. */
const LONGEST_WAIT = 3000;

/**
 * Expects an article with a title, which the caller's check ensures. The same comments object goes
 * to the scroll view, the list and the bottom bar, so a reply begun by tapping a comment in the
 * list is written in the bar. The collected state starts from the loaded article and must follow
 * it when a reload brings another user's value.
 */
function Article({ id, article }: { id: Code; article: InformationDetails }) {
  const { informationName: name, informationType, content, picUrlList, shareLink, isCollect } = article;
  const comments = useComments({ kind: 'article', id, name });
  const { collected, toggle } = useCollect({ kind: 'article', id, name, collected: isCollect });
  // These two refs are filled once the sheet and the dialog at the end are mounted. The calls use
  // ?. because the ref is null before that.
  const share = useRef<Sharing>(null);
  const score = useRef<Dialog<[score: Code, speakContent?: string]>>(null);
  // The sections below wait for the body, so that they don't jump when it and its pictures get their height.
  const [bodyReady, setBodyReady] = useState(false);
  // The last of three ways to release the sections, next to the web view's load end and a body
  // taller than the screen. Whichever comes first wins, and nothing sets the flag back, so a later
  // reload of the article doesn't hide the sections. The cleanup stops the timer when the page
  // closes within the three seconds.
  useEffect(() => {
    const timer = setTimeout(() => setBodyReady(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  // The first picture doubles as the share image; a missing or empty list gives an empty string,
  // as the subject takes text here.
  const cover = picUrlList?.[0] ?? '';
  const subject: ShareSubject = { kind: 'article', id, title: name, description: '', cover, link: shareLink };

  // The bar stands outside the scroll view and so stays in place while the article scrolls. The
  // edit button is drawn for any reader unless the post is a note; the creator check runs on the
  // press, and the editor opens only if it passes.
  return (
    <>
      <ScrollView
        {...comments.scroll}
        keyboardShouldPersistTaps="handled"
        overScrollMode="never"
        style={layout.fill}
      >
        <Text role="heading" style={styles.title}>
          {name}
        </Text>
        <View style={styles.author}>
          <Touch
            aria-label={`${article.offerUserName ?? '作者'}的主页`}
            onPress={() => go.open('UserInformation', { userId: article.offerUserId })}
          >
            <Avatar url={article.offerPicUrl} size={36} />
          </Touch>
          <View style={layout.fill}>
            <Text numberOfLines={1} style={styles.name}>
              {article.offerUserName}
            </Text>
            <Text style={styles.time}>{article.createTime}</Text>
          </View>
          {!sameCode(informationType, POST_TYPE.note) && (
            <Button
              size="small"
              title="编辑"
              onPress={() => passes('creator') && go.open('EditArticle', { id, type: '普通' })}
            />
          )}
        </View>
        <View
          style={styles.body}
          // Then they begin below the screen, where nobody sees them move.
          onLayout={({ nativeEvent }) => nativeEvent.layout.height > Theme.screenHeight && setBodyReady(true)}
        >
          <AutoHeightWebView size={17} content={content ?? ''} onLoadEnd={() => setBodyReady(true)} />
        </View>
        {bodyReady && (
          <>
            <Questions
              id={id}
              onScored={({ score: points, speakContent }) => score.current?.show(points, speakContent)}
            />
            <HotLabels />
            <Related id={id} />
            <View style={styles.section}>
              <SectionHead title="看点评论" />
              <Comments of={comments} />
            </View>
          </>
        )}
      </ScrollView>
      <CommentBar of={comments} forward={(comment) => share.current?.forward(comment)}>
        <Touch aria-label={collected ? '取消收藏' : '收藏'} onPress={toggle}>
          <Image
            source={collected ? images.video.icon_collect_h : images.video.icon_collect}
            style={styles.icon}
          />
        </Touch>
        <Touch aria-label="分享" onPress={() => share.current?.show()}>
          <Image source={images.video.icon_share} style={styles.icon} />
        </Touch>
      </CommentBar>
      <Share ref={share} subject={subject} />
      <SecurityModal ref={score} type="文章答题" />
    </>
  );
}

export default function ArticleDetail() {
  const { comboId } = useParams<'ArticleDetail'>();
  // Keyed by the article's id, so another id means another answer. NewsRefresh loads it again, for
  // instance after a change of user, because the collected state depends on who is signed in.
  const answer = useAnswer(() => getInformationDetails(comboId), {
    key: comboId,
    // Details with a null or empty title count as a failure, and the failure view takes the
    // article's place. Other missing fields are let through, so the article view has to supply its
    // own fallbacks, such as 作者 for the name.
    requires: (article) => article.informationName,
    reloadOn: ['NewsRefresh'],
    keepOnError: true,
  });
  // The child function runs only with a loaded article, so the hooks inside it never meet a
  // missing one.
  return (
    <Screen title="看点">
      <Answered answer={answer}>{(article) => <Article id={comboId} article={article} />}</Answered>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: {
    ...Theme.Semibold,
    marginTop: 12,
    marginHorizontal: 15,
    fontSize: 22,
    lineHeight: 32,
    color: colors.title,
  },
  author: { ...layout.row, gap: 10, marginVertical: 15, marginHorizontal: 15 },
  name: { fontSize: 14, color: colors.title },
  time: { marginTop: 2, fontSize: 12, color: colors.secondary },
  body: { marginTop: 5, marginHorizontal: 15, marginBottom: 20 },
  section: { borderTopWidth: 8, borderTopColor: colors.ground },
  labels: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 15 },
  label: { ...layout.row, width: '50%', height: 36 },
  divider: { width: 1, height: 14, marginRight: 15, backgroundColor: colors.line },
  labelText: { flex: 1, fontSize: 14 },
  courses: { gap: 18, paddingHorizontal: 15, paddingBottom: 15 },
  cover: { width: 130, height: 72 },
  icon: { width: 24, height: 24 },
});
