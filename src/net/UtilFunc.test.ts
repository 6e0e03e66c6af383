/*
 * Checks the helpers of `UtilFunc` against fixed settings: which addresses and numbers pass, how
 * times and picture addresses are written, and that enciphered text can be read again.
 */
import { settings } from '@/settings';
import { UtilFunc } from './UtilFunc';

jest.mock('@/settings', () => ({
  settings: {
    bodyKey: '0123456789abcdef',
    faceUrl: 'https://faces.example',
    posterUrl: 'https://posters.example/p/',
  },
}));

it.each([
  ['an_adviser-1@mail.agency.cn', true],
  ['a@b.com', true],
  ['a.b@agency.cn', false],
  ['a@agency.info', false],
  ['a@my-agency.cn', false],
  ['a@agency', false],
  ['a b@agency.cn', false],
  ['a@b.cn\n', false],
  [undefined, false],
])('isEmail(%j) is %s', (text, expected) => {
  expect(UtilFunc.isEmail(text)).toBe(expected);
});

it.each([
  ['13800000001', true],
  ['18800000001', true],
  ['12800000001', false],
  ['16800000001', false],
  ['19800000001', false],
  ['1380000000', false],
  ['+8613800000001', false],
  ['1|800000001', false],
  [null, false],
])('isPhoneNumber(%j) is %s', (text, expected) => {
  expect(UtilFunc.isPhoneNumber(text)).toBe(expected);
});

it.each(['2020-05-06T10:20:30', '2020-05-06T10:20:30.123+08:00'])('shows %s as it says', (time) => {
  // Both rows give 10:20, so the result depends neither on the offset in the text nor on the zone
  // of the machine.
  expect(UtilFunc.showDate(time)).toBe('2020.05.06 10:20');
});

it('joins picture addresses with one slash', () => {
  const face = 'https://faces.example/a.png!60';
  // Called through an arrow function because `map` also passes the index, which would be taken for
  // the size and end the first address in "!0".
  expect(['/a.png', 'a.png'].map((path) => UtilFunc.getFaceUrlPath(path))).toEqual([face, face]);
  const poster = 'https://posters.example/p/a.png';
  expect(['/a.png', 'a.png'].map(UtilFunc.getPosterImagePath)).toEqual([poster, poster]);
  // Without a path, posters too fall back to the picture of the face host.
  const unknown = `${settings.faceUrl}/face.png!60`;
  expect([UtilFunc.getFaceUrlPath(''), UtilFunc.getPosterImagePath()]).toEqual([unknown, unknown]);
});

it('deciphers what it enciphered, and refuses everything else', () => {
  expect(UtilFunc.Decrypt(UtilFunc.Encrypt('张三 🙂'))).toBe('张三 🙂');
  expect(UtilFunc.Encrypt('')).toBe('');
  // "abc" has an odd number of digits and "zz" has none; the cast lets the object and null past
  // the type checker.
  for (const value of ['abc', 'zz', { UserCode: '1' }, null])
    expect(() => UtilFunc.Decrypt(value as string)).toThrow();
});
