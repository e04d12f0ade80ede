/*
 * Holds the computed routes against a table written out by hand, so that a change in walking order
 * or numbering shows up as a changed row. The first test squeezes each route into one short string
 * and compares them all at once. The second follows route keys to the keys under which the texts
 * are written. Both matter because a shifted number would still be a well-formed key, but could
 * lead to another story's text.
 */
import { expect, it } from 'vitest';

import { writtenVignetteKeys, vignetteRoutes } from './vignetteRoutes';

/** Along the walk: the story, the number of its text key, and a star where the others may be skipped. */
const expected = {
  firstRoute: '1:2* 4:4 2:6 3:8 5:10',
  secondRoute: '2:12* 1:15 4:17 3:19 5:21',
  thirdRoute: '3:23* 1:26 4:28 2:30 5:32',
  fourthRoute: '4:34* 1:37 2:39 3:41 5:43',
  fifthRoute: '5:45* 1:48 4:50 2:52 3:54',
  sixthRoute: '4:56* 2:58 3:60 5:62 1:65',
  seventhRoute: '1:68 4:70 2:72 3:74 5:76',
  eightRoute: '1:79 4:81 2:83 3:85 5:87',
  depAnxFirstRoute: '1:90 2:92* 4:94 3:96 5:98',
  depAnxSecondRoute: '1:101 3:103* 4:105 2:107 5:109',
  depAnxThirdRoute: '1:112 4:114* 2:116 3:118 5:120',
  depAnxFourthRoute: '1:123 5:125* 4:127 2:129 3:131',
  depAnxFifthRoute: '1:134 4:136* 2:138 3:140 5:142',
  AnxietyAB: '2:144 3:146* 4:148 5:150 1:153',
  AnxietyAC: '2:155 4:157* 3:159 5:161 1:164',
  AnxietyAD: '2:166 5:168* 4:170 3:172 1:175',
  AnxietyBC: '3:177 4:179* 2:181 5:183 1:186',
  AnxietyBD: '3:188 5:190* 4:192 2:194 1:197',
  AnxietyCD: '4:199 5:201* 2:203 3:205 1:208',
  AnxietyABC: '2:210 3:212 4:214* 5:216 1:219',
  AnxietyABD: '2:221 3:223 5:227* 4:225 1:230',
  AnxietyACD: '2:232 4:234 5:238* 3:236 1:241',
  AnxietyBCD: '3:243 4:245 5:249* 2:247 1:252',
  AnxietyABCD: '2:254 3:256 4:258 5:260* 1:263',
  DepressionAnxietyAB: '1:266 2:268 3:270* 4:272 5:274',
  DepressionAnxietyAC: '1:277 2:279 4:281* 3:283 5:285',
  DepressionAnxietyAD: '1:288 2:290 5:292* 4:294 3:296',
  DepressionAnxietyBC: '1:299 3:301 4:303* 2:305 5:307',
  DepressionAnxietyBD: '1:310 3:312 5:314* 4:316 2:318',
  DepressionAnxietyCD: '1:321 4:323 5:325* 2:327 3:329',
  DepressionAnxietyABC: '1:332 2:334 3:336 4:338* 5:340',
  DepressionAnxietyABD: '1:343 2:345 3:347 5:351* 4:349',
  DepressionAnxietyACD: '1:354 2:356 4:358 5:362* 3:360',
  DepressionAnxietyBCD: '1:365 3:367 4:369 5:373* 2:371',
  DepressionAnxietyABCD: '1:376 2:378 3:380 4:382 5:384',
};

it('leads each answer along its own walk, with its own text keys', () => {
  const numberOf = (key: string) => Number(key.split('_').at(-1));
  // In `firstRoute`, 'quid1' with story key 2 becomes '1:2*', the star marking `skipAfter`. Routes
  // that name no story or all five have `skipAfter` undefined, so no star appears, as in
  // `seventhRoute`. Question keys are not part of the string.
  const routes = Object.entries(vignetteRoutes).map(([name, { walk, skipAfter, texts }]) => [
    name,
    walk.map((id) => `${id.slice(4)}:${numberOf(texts[id].story)}${id === skipAfter ? '*' : ''}`).join(' '),
  ]);
  expect(Object.fromEntries(routes)).toEqual(expected);
});

it('tells the same story under the keys of every route', () => {
  const prefix = 'components_SelfDiscovery_Levels_SecondLevel_Vignette';
  // 35 routes times five stories times two texts. If two routes came to share a key, the map would
  // merge them and the size would fall below 350.
  expect(writtenVignetteKeys.size).toBe(350);
  // AnxietyBCD numbers quid5 after quid2 though it tells quid5 first.
  expect(writtenVignetteKeys.get(`${prefix}_route_249`)).toBe(`${prefix}_data_9`);
  // A question takes the number after its story's, on both sides: 249 and 250 lead to 9 and 10.
  expect(writtenVignetteKeys.get(`${prefix}_route_250`)).toBe(`${prefix}_data_10`);
  // This route has index 22, so it starts at 11 * 22 + 1 = 243: quid3 takes 243, quid4 245, quid2
  // 247 and quid5 249.
  expect(writtenVignetteKeys.get(`${prefix}_route_247`)).toBe(`${prefix}_data_3`);
});
