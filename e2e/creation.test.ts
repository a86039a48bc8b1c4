/*
 * Runs a creator's course form through its risky moments: leaving with unsaved changes, and an
 * upload that fails once. The tests act through the page, then look into the backend's records to
 * see what was really stored.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { type Journey, journey, openApp } from './journey';
import { openTab, pickFile, press } from './steps';

const VIDEO = 'video/fire.mp4';
const QUESTION = '是否保存编辑的内容？';

/**
 * Leaves the form with a change that isn't saved, which is what makes the app ask.
 */
async function editDraft(app: Journey) {
  const { page } = app;
  await openTab(app, '草稿');
  await page.getByRole('radio', { name: '课程' }).click();
  await page.getByText('夜间骑行怎样被看见').click();
  await page.getByPlaceholder('请填写课程介绍').fill('还没有保存');
}

journey('the arrow, the browser’s back and a reload all ask before a form is left', async (app) => {
  const { page, backend } = app;
  const question = page.getByText(QUESTION);
  const intro = page.getByPlaceholder('请填写课程介绍');
  const isSaved = () => backend.records.unlisted.courses.some(({ describes }) => describes === '还没有保存');
  await openApp(app, '', 'creator');
  await openTab(app, '创作中心');
  await editDraft(app);

  await press(app, '返回');
  // Closing the question is neither yes nor no: the form stays open with its text.
  await press(app, '关闭');
  await question.waitFor({ state: 'hidden' });

  const prompt = page.waitForEvent('dialog');
  // The delay lets `evaluate` return before the reload opens a dialog that would block it.
  await page.evaluate(() => void setTimeout(() => location.reload()));
  await (await prompt).dismiss();

  // Back opens the question and closes it again; the history must survive both.
  for (const state of ['visible', 'hidden', 'visible'] as const) {
    await page.evaluate(() => history.back());
    await question.waitFor({ state });
    // The address must still be the form's, even though the browser has gone back.
    await page.waitForURL(/NewReleaseCourse/);
  }
  assert.equal(await intro.inputValue(), '还没有保存');
  await press(app, '取消');
  await page.waitForURL(/CreationCenter/);
  // Cancelling leaves the form and drops the change; the second round below saves it instead.
  assert.ok(!isSaved());

  await editDraft(app);
  await page.evaluate(() => history.back());
  await press(app, '保存');
  await intro.waitFor({ state: 'detached' });
  await page.waitForURL(/CreationCenter/);
  assert.ok(isSaved());
});

journey('another user plays the file that was uploaded after a broken connection', async (app) => {
  const { page, backend } = app;
  const pickVideo = () => pickFile(app, '上传课程视频', VIDEO);
  await openApp(app, '/NewReleaseCourse?courseId=2902', 'creator');
  // Breaks only the first upload, so the second attempt gets through.
  await page.route('**/media/videos', (route) => route.abort(), { times: 1 });
  await pickVideo();
  await page.getByText('网络中断，视频上传失败').waitFor();
  // Nobody chooses a file as fast as this test, so its next tap would count as the second of a double tap.
  await page.waitForTimeout(500);
  await pickVideo();
  await page.getByText('视频上传成功').waitFor();
  await page.getByText('我已同意').click();
  await press(app, '下一步');
  await page.waitForURL(/EditQuestion/);

  // Sets the review time to the distant past, so the learner opens the course as already reviewed.
  backend.records.unlisted.courses.find(({ courseId }) => courseId === '2902')!.submission!.reviewedAt = 0;
  await openApp(app, '/VideoDetail?courseId=2902', 'learner');
  await press(app, '播放视频');
  // Waits for a time above zero, which shows that the video is playing and not just present.
  await page.waitForFunction(() => document.querySelector('video')?.currentTime);
  const played = await fetch(await page.evaluate(() => document.querySelector('video')!.currentSrc));
  // Compares all bytes, so a sample video played in place of the upload would fail.
  assert.ok(readFileSync(`backend/media/${VIDEO}`).equals(Buffer.from(await played.arrayBuffer())));
});
