import { expect, test } from 'vitest';
import { callAddress, numberIn, splitAtNumbers } from './callNumbers';

test('finds the helplines in a text, and no other number', () => {
  expect(splitAtNumbers('Call 112, or 1800-891-4416 (14416). Women: 181.').filter(({ call }) => call)).toEqual([
    { text: '112', call: 'tel:112' },
    { text: '1800-891-4416', call: 'tel:18008914416' },
    { text: '14416', call: 'tel:14416' },
    { text: '181', call: 'tel:181' },
  ]);
  expect(splitAtNumbers('112ಕ್ಕೆ ಕರೆ ಮಾಡಿ').filter(({ call }) => call)).toEqual([{ text: '112', call: 'tel:112' }]);
  for (const words of ['Flat 1120, 080-112, 9 questions', 'Dr Rao, room 112', '98450 12345']) {
    expect(splitAtNumbers(words)).toEqual([{ text: words }]);
  }
});

/** What people write, and the number that anybody would read there. */
test.each([
  // However the figures are grouped, and whatever stands before them.
  ['98450 12345', '9845012345'],
  ['Amma 98 45 01 23 45', '9845012345'],
  ['Amma 984.501.2345', '9845012345'],
  ['Amma9845012345', '9845012345'],
  ['Ravi +91 98450–12345', '+919845012345'],
  ['Ravi (+91) 098450 12345', '+919845012345'],
  ['Ravi 91 98450 12345', '+919845012345'],
  ['Ravi 0091 98450 12345', '00919845012345'],
  ['Ravi 098450\u00a012345', '09845012345'],
  ['\u202a+91 98450 12345\u202c', '+919845012345'],
  ['📞98450\u200b12345', '9845012345'],
  ['ಅಮ್ಮ ೯೮೪೫೦ ೧೨೩೪೫', '9845012345'],
  ['माँ ९८४५० १२३४५', '9845012345'],
  ['Clinic (080) 2345 6789', '08023456789'],
  ['Clinic 0824/2212345', '08242212345'],
  ['Clinic +91-080-2345 6789', '+918023456789'],
  ['Clinic 80-23456789', '08023456789'],
  ['Home 2345 6789', '23456789'],
  ['1-800-891-4416', '18008914416'],
  ['Bank 1860 266 2345', '18602662345'],
  // From abroad. Without the plus nobody can tell it from one of ours.
  ['Didi +44 (0) 7911 123456', '+447911123456'],
  ['Didi 0044 7911 123456', '00447911123456'],
  ['Anna 00971 50 123 4567 24 hrs', '00971501234567'],
  ['Anna +1 (732) 555-0123 2nd floor', '+17325550123'],
  ['Anna 1-732-555-0123', undefined],
  ['Didi 44 7911 123456', undefined],
  // Hours.
  ['Dr Rao 26995000 (9-5)', '26995000'],
  ['Dr Rao 6789 1234 10 to 5', '67891234'],
  ['98450 12345 10 am to 5 pm', '9845012345'],
  ['Dr Rao 9.30-6 2345 6789', '23456789'],
  ['ಡಾ. ರಾವ್ 67891234 ೧೦ ರಿಂದ ೫', '67891234'],
  ['डॉ. राव सुबह 10 से 5 67891234', '67891234'],
  ['Tele-MANAS 14416 (24 hours)', '14416'],
  ['Childline 1098 24 hrs', '1098'],
  ['1098 24x7', '1098'],
  ['Hostel warden 2200-0600 2699-5000', '26995000'],
  // Several numbers, and extensions.
  ['98860 67890 98450 12345', '9886067890'],
  ['14416 112', '14416'],
  ['108/102', '108'],
  ['080 2699 5000/5001', '08026995000'],
  ['26995000/1', '26995000'],
  ['080 2699 5000 ext 204', '08026995000'],
  // Places, ages, dates and amounts.
  ['Amma 2: 98450 12345', '9845012345'],
  ['Amma 2 98450 12345', '9845012345'],
  ['Amma 62 98450 12345', '9845012345'],
  ['Amma 62 2699 5000', undefined],
  ['Flat 82 2345 6789', '23456789'],
  ['Ravi, 112 MG Road, 98450 12345', '9845012345'],
  ['Bengaluru 560029 98450 12345', '9845012345'],
  ['Bengaluru 560 001 98450 12345', '9845012345'],
  ['Bengaluru 560 034 2553 1234', undefined],
  ['Dr Rao, Bengaluru 560029', undefined],
  ['Fee 500 0824 2212345', '08242212345'],
  ['Mangaluru 824-2212345', undefined],
  ['Dr Rao, 26-12-2026', undefined],
  ['Dr Rao 2019-2023', undefined],
  ['Loan Rs 2500000', undefined],
  ['Dr Rao, fee 500-1000', undefined],
  ['Aadhaar 2345 6789 0123', undefined],
  // A figure too few or too many.
  ['Amma 98450 1234', undefined],
  ['Amma 6 98450 1234', undefined],
  ['Amma 98450 2345678', undefined],
  ['Clinic 080 2345 678', undefined],
  // A short number is one where a service is named, or where nothing else stands.
  ['Ambulance 108', '108'],
  ['Police: 100', '100'],
  ['ಆಂಬ್ಯುಲೆನ್ಸ್‌ಗೆ 108', '108'],
  ['एम्बुलेंस १०८', '108'],
  ['108 for an ambulance', '108'],
  ['Cyber crime 1930', '1930'],
  ['Police control room 100', '100'],
  ['104', '104'],
  ['The warden in room 101', undefined],
  ['Police quarters, flat 108', undefined],
  ['Neighbour 181', undefined],
  ['Ravi B-112', undefined],
  ['Ravi, 112 4th cross', undefined],
  ['Ravi, Sunshine Towers 104', undefined],
  ['Dadi, born 1930', undefined],
  ['Ambulance stand, 100 feet road', undefined],
  ['Amma', undefined],
])('"%s" is called as %s', (words, number) => {
  const found = numberIn(words);
  expect(found && callAddress(found.dialled)).toBe(number && `tel:${number}`);
});
