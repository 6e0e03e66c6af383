/*
 * Checks which entry of a list each change touches. withContact, withProof and withCard run on
 * small records, and whole lists are compared, so entries that must stay are checked as well. Some
 * cases apply a change again to its own result, because a Change made twice must leave the record
 * as it is.
 */
import type { BizPerson } from '@/net/records';
import { proofPosition, withCard, withContact, withProof } from './changes';

/**
 * The cast lets a test fill in only the list that it is about.
 */
const person = (known: Partial<BizPerson>) => known as BizPerson;
const phone = (Value: string, more = {}) => ({ Name: 'PHONE', Value, ...more });
const mail = (Value: string, Name = 'EMAIL') => ({ Name, Value });

it.each([
  [
    'the first telephone',
    'PHONE',
    [phone('1'), mail('a'), phone('2')],
    [phone('9'), mail('a'), phone('2')],
  ],
  ['the last mail', 'EMAIL', [mail('a'), mail('b', 'Email')], [mail('a'), mail('9', 'Email')]],
  ['a first one', 'EMAIL', [phone('1')], [phone('1'), mail('9')]],
  ['one where nothing was known', 'PHONE', null, [phone('9')]],
  [
    'a foreign number into one of the mainland',
    'PHONE',
    [phone('1', { CountryAreaCode: '852' })],
    [phone('9', { CountryAreaCode: '86' })],
  ],
] as const)('changes %s', (_, kind, before, after) => {
  const change = withContact(kind, '9');
  // The table is readonly, so the list is copied into a mutable one; null passes through as it is.
  const changed = change(person({ Annts: before && [...before] }));
  expect(changed.Annts).toEqual(after);
  // The second run finds the '9' in place and replaces it with an equal entry instead of adding
  // another.
  expect(change(changed)).toEqual(changed);
});

const proof = (Name: string, Value: string) => ({ Name, Value, Issuer: '' });

// Type '77' has no row in proofRows, so rowOf counts it under 'NI': its number becomes '9' while
// its Name stays '77'.
it.each([
  [
    'the later of two',
    'PP',
    [proof('PP', '1'), proof('PP', '2')],
    [proof('PP', '1'), proof('PP', '9')],
  ],
  ['one of an unknown type, which stays', 'NI', [proof('77', '1')], [proof('77', '9')]],
  ['a first one', 'ID', [proof('PP', '1')], [proof('PP', '1'), proof('ID', '9')]],
  ['one where nothing was known', 'ID', undefined, [proof('ID', '9')]],
])('changes the certificate that shows: %s', (_, type, Proofs, after) => {
  const changed = withProof(type, '9')(person({ Proofs }));
  expect(changed.Proofs).toEqual(after);
  expect(changed.Proofs![proofPosition(changed.Proofs, type)]?.Value).toBe('9');
});

it('keeps the dates of a certificate only while its number stays', () => {
  const before = person({ Proofs: [{ Name: 'PP', Value: '1', EndDate: '2030-01-01' }] });
  expect(withProof('PP', '1')(before)).toEqual(before);
  // With another number the entry is rebuilt from Name, Value and Issuer alone, which drops
  // EndDate.
  expect(withProof('PP', '2')(before).Proofs).toEqual([proof('PP', '2')]);
});

it('adds a frequent-flyer card once, and changes one at its place under its own name', () => {
  const gold = { Name: '金卡', Issuer: '川航', Value: '1' };
  const added = withCard('国航', '')(person({ Milescards: [gold] }));
  // A new card gets a Name of undefined, which toEqual treats as absent.
  expect(added.Milescards).toEqual([gold, { Issuer: '国航', Value: '' }]);
  expect(withCard('国航', '')(added)).toEqual(added);
  // Position 0 holds the gold card: Issuer and Value are replaced, its Name is kept, and the
  // second card stays untouched.
  expect(withCard('南航', '2', 0)(added).Milescards).toEqual([
    { Name: '金卡', Issuer: '南航', Value: '2' },
    added.Milescards![1],
  ]);
});
