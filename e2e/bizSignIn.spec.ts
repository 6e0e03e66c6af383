import { expect, startSignedIn, test } from './app';
import { employees, signInEmployee } from './biz';

test('an employee signs in with his password', async ({ page }) => {
  await startSignedIn(page);
  await signInEmployee(page, employees.chen.phone);
  await expect(page.getByRole('heading', { name: '企业差旅' })).toBeVisible();
});
