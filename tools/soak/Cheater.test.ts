/*
 * Tests the cheater itself: each case plants a handler with a known fault in a server, and the
 * rules reported must match the expected ones. The first case has no fault and must yield no
 * finding.
 */
import { expect, test } from 'vitest';
import type { Call } from '#protocol/calls';
import { type Feature, itemType, refuse } from '#server/core/index';
import { features } from '#server/features';
import { preparedServers } from '#server/game';
import { startTimeOf } from './accounts.ts';
import { Cheater } from './Cheater.ts';
import { Journal } from './Journal.ts';

/** The rules that the cheater finds broken when these handlers stand in for all others. */
function brokenRules(handlers: NonNullable<Feature['handlers']>): string[] {
  const journal = new Journal();
  // The real features stay in place but lose their handlers, so only the planted one can answer.
  const planted = [...features.map((feature) => ({ ...feature, handlers: {} })), { handlers }];
  const cheater = new Cheater(journal, preparedServers.new, startTimeOf(1), 1, planted);
  cheater.attackBlindly(Object.keys(handlers)[0] as Call, cheater.situation);
  cheater.close();
  // Many hostile bodies can break the same rule, which should count once.
  return [...new Set(journal.findings.violations.map(({ rule }) => rule))];
}

test.each<[string, NonNullable<Feature['handlers']>, string[]]>([
  ['nothing in a handler that refuses', { BuyRecruit: () => refuse('不卖') }, []],
  ['a quantity that is not checked', {
    BuyRecruit(context, { num }) {
      context.spend([[itemType.coin, num]]);
      return { num, yxCoin: 0 };
    },
  }, ['The server threw']],
  ['a number that is stored as it came', {
    BuyRecruit({ account }, { num }) {
      account.guideNum = num;
      return { num, yxCoin: 0 };
    },
  }, ['The server stored an unsound value']],
  ['a gift without a limit', {
    // Without a `check` in the body, the cheater repeats the request up to 120 times before it
    // calls the gift endless.
    OpenGiftPack: (context) => ({ award: context.grant([[itemType.coin, 5]]) }),
  }, ['A replayed request pays again, and costs nothing']],
  ['a result that pays twice, behind its signature', {
    ChapterEnd(context, { check }) {
      context.checkSignature(check, 1);
      // Counted from 0, two requests are paid and the third is refused. That is enough to be
      // caught, as a body with `check` is replayed just once.
      if (context.account.guideNum++ >= 2) refuse('够了');
      return { gkNum: 1, award: context.grant([[itemType.coin, 5]]) };
    },
  }, ['A replayed request pays again, and costs nothing']],
])('the cheater finds %s', (_fault, handlers, rules) => {
  expect(brokenRules(handlers)).toEqual(rules);
});
