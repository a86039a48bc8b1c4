/*
 * Drives the course page, the preview, the package player and the quiz through the rendered app
 * against a fake backend. Nothing really plays: tests push positions and ends into the fake
 * players, then check the screen and the requests that were sent. The backend and both lists of
 * players start afresh before each test, so an index such as sounds[0] counts from the start of
 * that test.
 */
import {
  type Backend,
  openApp,
  pass,
  press,
  requestsTo,
  run,
  stack,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { videos } from '@test/video';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type AudioStatus, createAudioPlayer } from 'expo-audio';
import { DeviceEventEmitter } from 'react-native';
import { emit } from '@/base/events';
import { copy } from '@/platform/clipboard';
import { orientation } from '@/platform/orientation';
import { go } from '@/shell/go';
import { useServerSettings } from '@/shell/user';

// Resolves to true, as for a copy that worked, and lets the sharing test read the copied text.
jest.mock('@/platform/clipboard', () => ({ copy: jest.fn(async () => true) }));

const RECORD = '/api/goods/look/addUserLookRecord';
const FINISH = '/api/goods/look/lookOver';

/**
 * Stands in for an expo-audio player. It records whether it plays, its speed and its position, and
 * keeps just the listener added last. Its time doesn't advance by itself; a test moves it with
 * emit.
 */
function fakeSound() {
  let listener: ((status: Partial<AudioStatus>) => void) | undefined;
  const sound = {
    isPlaying: false,
    speed: 1,
    play: () => (sound.isPlaying = true),
    pause: () => (sound.isPlaying = false),
    remove: () => {},
    position: 0,
    seekTo: async (seconds: number) => void (sound.position = seconds),
    setPlaybackRate: (speed: number) => (sound.speed = speed),
    addListener: (_: string, added: typeof listener) => {
      listener = added;
      return { remove: () => (listener = undefined) };
    },
    // Without other values a status means a loaded sound at 0 of 99.2 s. The act wrapper lets
    // React apply the changes before the test goes on; after the listener is removed, nothing
    // happens.
    emit: (status: Partial<AudioStatus>) =>
      act(() => listener?.({ isLoaded: true, currentTime: 0, duration: 99.2, ...status })),
  };
  return sound;
}

let backend: Backend;
let sounds: ReturnType<typeof fakeSound>[];
beforeEach(() => {
  backend = withBackend();
  // The popups of medals and tasks would cover the page.
  backend.records.medalProgress = { 10001: { 4: 1000 } };
  backend.faults.set('/user/task/completePopup', { nullData: true });
  // Emptied in place, because an imported binding can't be assigned a new array.
  videos.length = 0;
  sounds = [];
  // push returns the new length, so one less is the index of the sound just added: the first
  // player is sounds[0].
  jest.mocked(createAudioPlayer).mockImplementation(() => sounds[sounds.push(fakeSound()) - 1] as never);
});

/**
 * Looked up at each call, since a page can add a player while a test runs.
 */
const video = () => videos.at(-1)!;
const sent = (path: string) => requestsTo(path).map(({ body }) => body);
const openCourse = (courseId: string, playStatus?: 1) =>
  openApp({ as: 'learner', at: () => go.push('VideoDetail', { courseId, playStatus }) });

/**
 * The player is held in a variable because its end may bring a newer one. Position 1 is below the
 * trial limit of 10 s, so in a trial it is the end event that has to be handled, not the position.
 */
async function playToEnd() {
  const playing = video();
  playing.progressTo(1);
  playing.emit('playToEnd');
  await pass(20);
}

/**
 * The bar is given a width of 200, so a fraction of 0.615 touches it at 123. The layout comes
 * before the touch, as the bar needs its width to turn 123 back into a fraction.
 */
async function dragTo(fraction: number) {
  const bar = screen.getByRole('slider');
  const touch = { nativeEvent: { pageX: fraction * 200, locationX: fraction * 200 } };
  fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 200 } } });
  fireEvent(bar, 'responderGrant', touch);
  await run(() => fireEvent(bar, 'responderRelease', touch));
}

describe('the course page', () => {
  test('reports progress every 10 s, and the end with an invitation to the quiz', async () => {
    await openCourse('2102', 1);
    video().progressTo(0);
    await pass(10_000);
    // Ten seconds at position 0 send nothing.
    expect(sent(RECORD)).toEqual([]);
    video().progressTo(12.5);
    await pass(10_000);
    // The video's report gives the position and the length in seconds, as strings: 12.5 of 20.
    expect(sent(RECORD)).toEqual([{ lookId: '2102', lookTime: '12.5', sumTime: '20', lookType: 1, type: 1 }]);

    await playToEnd();
    // The last position was 1, yet the finish reports the full 20.
    expect(requestsTo(FINISH)).toMatchObject([
      { body: { lookTime: '20', sumTime: '20' }, returnCode: '0000' },
    ]);
    await press('去测一测');
    expect(stack().at(-1)).toBe('SecurityTest');
  });

  test('doesn’t repeat an old position under other screens, where the course may get further', async () => {
    await openCourse('2102', 1);
    video().progressTo(2);
    await run(() => go.push('VideoDetail', { courseId: '2102', playStatus: 1 }));
    await pass(10_000);
    await playToEnd();
    await pass(20_000);
    await run(go.back);
    await pass(10_000);
    // The first page reports its 2 only after the return. A 2 among the earlier entries would mean
    // that it went on reporting while covered, setting back what the second page had reached.
    expect(sent(RECORD)).toMatchObject([
      { lookTime: '20' },
      { lookTime: '20' },
      { lookTime: '20' },
      { lookTime: '2' },
    ]);
  });

  test('a trial is spent, survives a reload, stops at its limit and can be repeated', async () => {
    await openCourse('2205', 1);
    // No player is made before the trial starts.
    expect(videos).toEqual([]);
    screen.getByText('您当前拥有2次试看次数，点击可试看');
    await press('试看');
    // The reload comes in the middle of the trial, which must go on without being offered or spent
    // again.
    await run(() => emit('NewsRefresh'));
    video().progressTo(9.9);
    expect(screen.queryByText(/试看次数/)).toBeNull();
    // The limit itself is already over: 9.9 plays on, 10 brings the offer back with one trial
    // fewer.
    video().progressTo(10);
    screen.getByText('您当前拥有1次试看次数，点击可重复试看');

    await press('重复试看');
    // Each start of a trial is recorded, the repeated one too.
    expect(requestsTo('/user/saveUserTryRecord')).toHaveLength(2);
    // As after a seek to the very end.
    await playToEnd();
    screen.getByText(/可重复试看/);
    // Reaching the end within a trial doesn't finish the course.
    expect(sent(FINISH)).toEqual([]);
  });

  test('the audio of a started trial plays on through a visit to another page', async () => {
    await openCourse('2105');
    await press('试看');
    await press(screen.getByRole('tab', { name: '音频' }));
    await press('播放音频');
    await run(() => go.open('MyNote'));
    await pass(20);
    await run(go.back);
    await pass(20);
    // The latest sound is checked, so a page that made a new, silent one on its return would fail
    // here.
    expect(sounds.at(-1)!.isPlaying).toBe(true);
  });

  test('signed out, a trial course leads to the login, and a closed one can’t be played', async () => {
    await openApp({ at: () => go.push('VideoDetail', { courseId: '2403' }) });
    screen.getByText('该课程为付费课程，立即购买套餐开始学习吧');
    expect(screen.queryByLabelText('播放视频')).toBeNull();

    // Replacing the route goes from a closed course to one with trials while the user stays signed
    // out.
    await run(() => go.replace('VideoDetail', { courseId: '2205' }));
    await pass(20);
    screen.getByText('该课程为付费课程，完成任务可试看，');
    await press('去做任务');
    expect(stack().at(-1)).toBe('Login');
  });

  test('a closed course opens on the return from getting it', async () => {
    await openCourse('2403');
    await press('有限空间作业专项');
    // Only the backend knows of the gift, so the page has to ask again after the return.
    backend.records.users[0]!.hidden.givenCourses.push('2403');
    await run(go.back);
    await pass(20);
    await press('播放视频');
    expect(video().isPlaying).toBe(true);
  });

  test('the reward comes at the end, once, and leaves the full screen that would hide its close button', async () => {
    // Lifts the fault set in beforeEach, which would keep the reward's popup away.
    backend.faults.clear();
    await openCourse('2104', 1);
    const portrait = jest.spyOn(orientation, 'portrait');
    await playToEnd();
    await pass(300);
    screen.getByText(/任务已完成/);
    expect(portrait).toHaveBeenCalled();
    await pass(10_000);
    // Ten more seconds after the end must not complete the task a second time.
    expect(backend.records.completions).toHaveLength(1);
  });

  test('audio that is interrupted while it loads can be resumed', async () => {
    await openCourse('2305');
    await press('播放音频');
    await run(() => go.push('VideoDetail', { courseId: '2102', playStatus: 1 }));
    await pass(20);
    // The sound reports that it is loaded only now, while another page covers its own. On the
    // return the page must offer to resume it.
    sounds[0]!.emit({});
    await run(go.back);
    await press('继续播放');
    expect(sounds[0]!.isPlaying).toBe(true);
  });

  test('an audio seek reports a position, and only the end finishes the course', async () => {
    await openCourse('2305');
    await press('播放音频');
    const [sound] = sounds;
    sound!.emit({ currentTime: 1 });
    await dragTo(0);
    // A drag to the very start sends no report.
    expect(sent(RECORD)).toEqual([]);
    await press('倍速', 300);
    await press('1.5倍速', 300);
    // For audio the report counts in ten-thousandths of the length, so 0.615 becomes 6150 of
    // 10000. On a sound of 99.2 s that is about 61 s, shown as 00:01:01.
    await dragTo(0.615);
    expect(sound).toMatchObject({ isPlaying: true, speed: 1.5 });
    screen.getByText('00:01:01');
    expect(sent(RECORD)).toMatchObject([{ lookTime: '6150', sumTime: '10000', type: 2 }]);
    expect(sent(FINISH)).toEqual([]);

    // This status carries the default currentTime of 0, yet the finish must report the full 10000.
    sound!.emit({ didJustFinish: true });
    await pass();
    expect(sent(FINISH)).toMatchObject([{ lookTime: '10000', sumTime: '10000', type: 2 }]);
    screen.getByLabelText('播放音频');
  });

  test('audio that fails goes on from there when retried, stops for another page’s video and ends with its page', async () => {
    await openCourse('2305');
    await press('播放音频');
    sounds[0]!.emit({ currentTime: 30 });
    sounds[0]!.emit({ error: 'offline' });
    screen.getByText('音频播放失败');
    await press('重新播放');
    // The retry made a second sound. Its first loaded status brings the seek to 30, where the
    // failed one stopped.
    sounds[1]!.emit({});
    expect(sounds[1]!.position).toBe(30);
    await run(() => go.push('VideoDetail', { courseId: '2102' }));
    await pass(20);
    // Opening another page leaves the audio on; only playing that page's video stops it.
    expect(sounds[1]!.isPlaying).toBe(true);
    await press('播放视频');
    expect([sounds[1]!.isPlaying, video().isPlaying]).toEqual([false, true]);

    await run(go.back);
    await press('继续播放');
    expect(sounds[1]!.isPlaying).toBe(true);
    await run(go.back);
    expect(sounds.some(({ isPlaying }) => isPlaying)).toBe(false);
  });

  test('a comment and a collect change their counts', async () => {
    // 41 collects by others and the learner's own make the 42 expected below.
    backend.records.courses.find(({ courseId }) => courseId === '2102')!.otherCollects = 41;
    await openCourse('2102');
    await press('收藏');
    screen.getByText('42');
    // The bar for writing belongs to the comments tab, which isn't open yet.
    expect(screen.queryByText('写评论…')).toBeNull();
    await press('评价(0)');
    screen.getByText('暂无数据');
    await press('写评论…', 300);
    type('请输入回复内容', '学会了');
    await press('发送', 300);
    screen.getByText('评价(1)');
  });

  test.each([{ status: 500 }, { nullFields: true }])(
    'a detail with %o offers a way back and a retry',
    async (fault) => {
      // The fault strikes one request only, so the first load fails and the refresh succeeds.
      backend.faults.set('/course/detailsNew', { ...fault, once: true });
      await openCourse('2102');
      screen.getByLabelText('返回');
      await press('刷新');
      screen.getByLabelText('播放视频');
    },
  );
});

test.each([
  ['a visitor', undefined, '2205', false],
  ['somebody who hasn’t bought it', 'learner', '2205', false],
  ['its author', 'creator', '2304', true],
  ['a user in teen mode', 'teen', '2201', true],
] as const)('a paid course previewed by %s', async (_, as, courseId, plays) => {
  // Sets the hour to 10, so that the result doesn't depend on the time of day at which the tests
  // run.
  jest.setSystemTime(new Date().setHours(10));
  // Turns each course into a paid one with a trial length. The preview must offer the purchase all
  // the same, not a trial.
  Object.assign(
    backend.records.courses.find((one) => one.courseId === courseId)!,
    {
      chargeType: '2',
      tryTime: 10,
    },
  );
  await openApp({ as, at: () => go.push('PostVideo', { courseId }) });
  if (plays) await press('播放视频');
  else screen.getByText('该课程为付费课程，立即购买套餐开始学习吧');
  // Holds in every case: the button is gone after the press, and under the overlay it never
  // appears. The number of players tells the two apart.
  expect(screen.queryByLabelText('播放视频')).toBeNull();
  expect(videos).toHaveLength(plays ? 1 : 0);
});

test('the preview reports nothing, and its audio stays at the end', async () => {
  await openApp({ as: 'learner', at: () => go.push('PostVideo', { courseId: '2101' }) });
  await press('播放视频');
  await playToEnd();
  await press('音频');
  await press('播放音频');
  sounds[0]!.emit({ currentTime: 5 });
  sounds[0]!.emit({ didJustFinish: true });
  await pass(10_000);
  // The length of 99.2 s is shown as 00:01:40. Finding it twice means that the position stands at
  // the end as well.
  expect(screen.getAllByText('00:01:40')).toHaveLength(2);
  expect([...sent(RECORD), ...sent(FINISH)]).toEqual([]);
});

describe('the package player', () => {
  const openPackage = (courseId: string) =>
    openApp({ as: 'learner', at: () => go.push('PlayContinuouslyDetail', { courseId, name: '套餐' }) });

  test('plays the next course automatically, and never reports one course’s position for another', async () => {
    await openPackage('5002');
    await press('视频：家庭火灾逃生与自救');
    await press('播放视频');
    await playToEnd();
    expect(videos).toHaveLength(2);
    expect(video().isPlaying).toBe(true);
    screen.getByRole('button', { name: '灭火器的选择与使用', selected: true });
    screen.getByText('评论(0)');
    expect(requestsTo('/comment/listPageComment')[0]!.query).toMatchObject({ objId: '2102' });
    await pass(10_000);
    // Course 2102 is already playing, but both requests must still name 2101, whose end was
    // reported.
    expect([...sent(RECORD), ...sent(FINISH)]).toMatchObject([{ lookId: '2101' }, { lookId: '2101' }]);
  });

  test('a comment posted while the next course begins stays with its own course', async () => {
    await openPackage('5002');
    await press('视频：家庭火灾逃生与自救');
    await press('播放视频');
    await press(/^评论\(/);
    await press('写评论…', 300);
    type('请输入回复内容', '讲得清楚');
    // The reply takes 3 s, so it arrives when the next course is already on the screen.
    backend.faults.set('/comment/addComment', { late: 3000 });
    await press('发送');
    await playToEnd();
    await pass(3300);
    expect(toastText()).toBe('评论成功');
    expect(screen.queryByText('讲得清楚')).toBeNull();
  });

  test('a comment begun on one course waits for it while the next one plays', async () => {
    const hideKeyboard = async () => {
      // Plays the part of a user who closes the keyboard without sending.
      await run(() => DeviceEventEmitter.emit('keyboardDidHide'));
      await pass(300);
    };
    // Opens the comment field and returns the text it starts with, which shows whether a draft was
    // kept for the current course.
    const write = async () => {
      await press(/^评论\(/);
      await press('写评论…', 300);
      return screen.getByPlaceholderText('请输入回复内容').props.value;
    };
    await openPackage('5002');
    await press('视频：家庭火灾逃生与自救');
    await press('播放视频');
    await write();
    type('请输入回复内容', '讲得清楚');
    await hideKeyboard();
    await playToEnd();
    expect(await write()).toBe('');
    type('请输入回复内容', '有字幕吗');
    await hideKeyboard();
    await press(/^目录/);
    await press('视频：家庭火灾逃生与自救');
    expect(await write()).toBe('讲得清楚');
  });

  test('plays nothing when the next course fails, until it is retried', async () => {
    await openPackage('5002');
    await press('视频：家庭火灾逃生与自救');
    await press('播放视频');
    // Only the next detail request is refused, so the retry below gets through.
    backend.faults.set('/course/detailsNew', { refuse: '课程维护中', once: true });
    await playToEnd();
    screen.getByText('课程维护中');
    // The first course's player is the only one and has stopped; the retry adds the second.
    expect(videos.map(({ isPlaying }) => isPlaying)).toEqual([false]);
    await press('重新加载');
    expect(videos.map(({ isPlaying }) => isPlaying)).toEqual([false, true]);
  });

  test('starts at a course that has a video', async () => {
    await openApp({ at: () => go.push('PlayContinuouslyDetail', { courseId: '5012' }) });
    screen.getByRole('button', { name: '新员工三级安全教育', selected: true });
  });

  test('skips a course whose term has ended', async () => {
    // Ends the term of 2102 alone. It would follow 2101, so the course after it has to be chosen
    // instead.
    backend.records.packages.find(({ comboId }) => comboId === '5002')!.terms = { 2102: 1 };
    await openPackage('5002');
    screen.getByText(/已到期/);
    await press('视频：家庭火灾逃生与自救');
    await press('播放视频');
    await playToEnd();
    screen.getByRole('button', { name: '高层住宅消防隐患排查', selected: true });
  });

  test.each([
    ['', {}],
    [', which the home page hasn’t told', { status: 500 }],
  ])('stops a course that isn’t bought at the trial length%s, every time', async (_, fault) => {
    // Clears the stored trial length. In the second case the request to the home page fails too,
    // and the limit must still be 10 s.
    useServerSettings.setState({ tryAndTime: '' });
    backend.faults.set('/homePage/searchAndMsg', fault);
    await openPackage('5008');
    await press('视频：家庭安全用电二十讲');
    await press('播放视频');
    video().progressTo(9.9);
    expect(video().isPlaying).toBe(true);
    video().progressTo(10.4);
    expect(video().isPlaying).toBe(false);
    // A second try gets no further than the first, which was stopped at 10.4.
    await press('播放视频');
    // As after a seek to the very end.
    await playToEnd();
    screen.getByLabelText('播放视频');

    await press('音频：家庭安全用电二十讲');
    await press('播放音频');
    sounds[0]!.emit({ currentTime: 9.9 });
    // The drag goes beyond the limit and ends this sound, so the next press makes sounds[1].
    await dragTo(0.5);
    await press('播放音频');
    sounds[1]!.emit({ currentTime: 10.4 });
    screen.getByLabelText('播放音频');
    await pass(10_000);
    // Only the audio drag is reported, as 900 and not as the 5000 of the middle. The video and the
    // stops at the limit send nothing.
    expect([...sent(RECORD), ...sent(FINISH)]).toMatchObject([{ lookTime: '900', type: 2 }]);
  });

  test('shares an item with its own link, and a comment leaves the audio playing', async () => {
    await openPackage('5002');
    await press('音频：家庭火灾逃生与自救');
    await press('播放音频');
    sounds[0]!.emit({});
    await press('分享：灭火器的选择与使用', 300);
    await press('复制链接', 300);
    // The link names the shared item, 2102, not the one that is playing.
    expect(copy).toHaveBeenLastCalledWith(expect.stringContaining('courseId=2102'));

    await press(/^评论\(/);
    await press('写评论…', 300);
    type('请输入回复内容', '边听边记');
    await press('发送', 300);
    screen.getByText('边听边记');
    // The match also fixes the number of sounds at one: the comment neither stopped the audio nor
    // started another.
    expect(sounds).toMatchObject([{ isPlaying: true }]);
  });
});

describe('the quiz', () => {
  const openQuiz = () => openApp({ as: 'learner', at: () => go.push('SecurityTest', { courseId: '2101' }) });

  test('requires every answer, is scored by the server and can be retaken', async () => {
    await openQuiz();
    // The second press on the same wrong option takes it back. The others stay in the order of
    // pressing, hence 'C,A,D' below.
    for (const option of [
      /关紧房门/,
      '沿着墙根走',
      '回屋取贵重物品',
      /匍匐/,
      /随手/,
      '回屋取贵重物品',
      '一条',
    ])
      await press(option);
    await press('提交');
    // The written question is still empty, which is enough to hold the whole quiz back.
    expect(toastText()).toBe('您还有未答完的题');
    type('不超过五十个汉字', '打119');
    await press('提交', 300);
    expect(sent('/user/answer/addUserAnswer')).toMatchObject([
      { questionTiTitle: [{ choose: 'B' }, { choose: 'C,A,D' }, { choose: 'A' }, { choose: '打119' }] },
    ]);
    screen.getByText('80分');

    await press('再测一次', 300);
    screen.getByText('共4题，总分【100分】');
    // A retake starts with no option chosen.
    expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
  });

  test.each([{ status: 500 }, { nullFields: true }])('can’t be submitted after %o', async (fault) => {
    backend.faults.set('/course/getCourseQuizDetil', fault);
    await openQuiz();
    expect(screen.queryByText('提交')).toBeNull();
    screen.getByText('刷新');
  });
});
