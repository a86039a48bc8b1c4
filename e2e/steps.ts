import type { Journey } from './journey';

// Covered screens stay mounted, so the last match is the one in front.

export const press = ({ page }: Journey, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
export const tap = ({ page }: Journey, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().click();
export const see = ({ page }: Journey, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();
export const type = ({ page }: Journey, placeholder: string, text: string) =>
  page.getByPlaceholder(placeholder).last().fill(text);
export const openTab = ({ page }: Journey, name: string) => page.getByRole('tab', { name }).last().click();

export async function enterPaymentPassword(app: Journey) {
  await app.page.getByLabel('支付密码', { exact: true }).fill('123456');
  await press(app, '完成');
}
