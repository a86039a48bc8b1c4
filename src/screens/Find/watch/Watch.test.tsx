import { pass, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { go } from '@/shell/go';

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = backend.records.adverts.filter(({ spaces }) => spaces.includes('lists'));
});

const press = async (target: ReturnType<typeof screen.getByText>) => {
  await run(() => fireEvent.press(target));
  await pass(300);
};
const open = async () => {
  await startApp(SECOND_START);
  await run(() => go.tab('Watch'));
  await pass(20);
};
/** What the lists have asked for since the last time, oldest first. */
const asked = () =>
  backend.requests
    .splice(0)
    .filter(({ path }) => path === '/information/listPage')
    .map(({ query: { page, labelIds, startPosition } }) => [labelIds, page, startPosition].join(' '))
    .reverse();

test('without categories it asks for them again when it is shown again', async () => {
  backend.faults.set('/information/labelListNew', { status: 500, once: true });
  await open();
  expect(screen.queryByRole('tab', { name: '全部' })).toBeNull();
  await run(() => go.tab('Find'));
  await run(() => go.tab('Watch'));
  await pass(20);
  expect(screen.getByRole('tab', { name: '全部' })).toBeOnTheScreen();
});

test('a part that is chosen among all parts changes the list of its category only', async () => {
  await open();
  await press(screen.getByRole('tab', { name: '居家安全' }));
  await press(screen.getByRole('button', { name: '展开' }));
  await press(screen.getByRole('button', { name: '燃气安全' }));
  await press(screen.getByRole('tab', { name: '校园安全' }));
  expect(asked()).toEqual([' 1 0', '111 1 0', '112 1 2', '121 1 0']);
  expect(screen.getByRole('button', { name: '校园生活', selected: true })).toBeOnTheScreen();
  await press(screen.getByRole('tab', { name: '居家安全' }));
  expect(screen.getByRole('button', { name: '燃气安全', selected: true })).toBeOnTheScreen();
});

describe('a row', () => {
  test('counts the reader once he is back, and never stands in for a newer one', async () => {
    const [first, second] = backend.records.information.filter(
      ({ informationType }) => informationType === '1',
    );
    backend.records.information = [first!];
    first!.watchCount = 41;
    await open();
    await press(screen.getAllByText(first!.informationName).at(-1)!);
    await pass(500);
    await run(() => go.back());
    expect(screen.getByText(/42阅读/)).toBeOnTheScreen();

    await press(screen.getAllByText(first!.informationName).at(-1)!);
    backend.records.information = [second!];
    await run(() => screen.UNSAFE_getAllByType(RefreshControl).at(-1)!.props.onRefresh());
    await pass(500);
    await run(() => go.back());
    expect(screen.queryAllByText(second!.informationName)).not.toEqual([]);
    expect(screen.queryByText(first!.informationName)).toBeNull();
  });

  test('that is an advert counts its taps, and is hidden alone though it came twice', async () => {
    backend.records.adverts = backend.records.adverts.slice(0, 1);
    await open();
    const adverts = () => screen.queryAllByRole('button', { name: '隐藏' });
    expect(adverts()).toHaveLength(2);
    const { title, advertClickNum } = backend.records.adverts[0]!;
    await press(screen.getAllByText(new RegExp(title))[0]!);
    await pass(500);
    await run(() => go.back());
    screen.getByText(`${advertClickNum + 1}阅读`);
    await press(adverts()[0]!);
    expect(adverts()).toHaveLength(1);
    await press(adverts()[0]!);
    expect(adverts()).toHaveLength(0);
    expect(backend.requests.find(({ path }) => path === '/advert/triggerAdvert')?.body).toEqual({
      advertId: backend.records.adverts[0]!.advertId,
      operationMatter: 3,
    });
  });
});
