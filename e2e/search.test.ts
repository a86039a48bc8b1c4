import { journey, openApp } from './journey';

journey('a search result opens while the search field has the focus', async (app) => {
  const { page } = app;
  await openApp(app, '/SearchListView?name=火');
  // The home page, which lies underneath, may show the same course.
  const result = page.getByText('灭火器的选择与使用').filter({ visible: true }).first();
  await result.waitFor();
  await page.getByPlaceholder('请输入搜索的内容').click();
  await result.click({ delay: 150 });
  await page.waitForURL(/VideoDetail/);
});
