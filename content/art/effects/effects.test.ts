/** Holds catalogues, tables and what the rules play against the built effects. */
import { expect, test } from 'vitest';
import { g_effects, g_heroEffectRes, type PuppetRow } from '#core/resPath';
import { bend, STRIDE } from '#engine/puppet/pose';
import type { Clip, Skin } from '#engine/puppet/format';
import { assets, eventsOf, framesOf, lacking, puppetAt } from '#testing/bundles';
import { heroDocument, skillDocument } from '../../tables/generals/index.ts';
import { zgSkill } from '../../tables/lord/skills.ts';

/**
 * An id without a row becomes a text that is no path, so the comparison that uses it fails and its
 * message names the id.
 */
const pathIn = (catalogue: PuppetRow[], id: number) =>
  catalogue.find((row) => row.id === id)?.spinePath ?? `the unlisted id ${id}`;
/**
 * Looks only among the hero effects; an id from `g_effects` would not be found here.
 */
const skillEffect = (id: number) => puppetAt(pathIn(g_heroEffectRes, id));

/** By the clips that are played, the last names of the puppets' paths. */
const played: Record<string, string> = {
  'animation':
    'xy sbody roadselect zgbullet bossAni vs jjcg UI_UpdateSuccess cd_ok finger eff_jiaxue jiansu jiayisu '
    + 'buff_bing jiangongji target mabi liuxue zhongdu suolian skill_boss2 skill_dk3 buff_029 buff_060 skill_050 '
    + 'jinghua zhuxianjianzhen behit_t5 behit_t10 behit_t11 behit_t13 skill3',
  'appear loop':
    'hd ani bossBoxani effect buff_jiasu buff_gongji buff_fangyu buff_037 buff_jiaoxie buff_beichaofeng '
    + 'buff_hudun skill_034 skill_035 star_fall eight_gates',
  'appear loop disappear': 'behit_skill8 frozen buff_wudi buff_054 lord_6',
  'animation appear loop': 'reach',
  'loop': 'shuairuo buff_fire',
  'a1': 'skill_033 bullet_011',
  'a2': 'xuanfeng_A',
  'a1 a2': 'skll_001 chuansong behit_035 behit_061 steam_dome lord_7_mark kuojian',
  'a1 a3': 'bullet_065',
  'a1 a2 a3 a4': 'behit_060',
  'animation a1': 'pojia',
  'animation a2': 'xuanfeng',
  'attack skill': 'behit_020',
  'appear loop a2': 'fire',
  'appear loop skill animation': 'skill_061',
  'boom': 'bingdong',
  'build idle1 idle2 behit1 behit2 broke': 'zlspine',
  'idle attack': 'attSp',
  'open close': 'jumpSkin',
  'appear idle open': 'baoxiang',
};

/**
 * Works by exclusion: a puppet outside the three folders of figures, whose path does not end in
 * `zhugong` or `wings`, counts as an effect and is held to the tests below without being listed.
 */
const effectPaths = [...assets].filter(([, { kind }]) => kind === 'puppet').map(([path]) => path)
  .filter((path) => !/^textrue\/(general|monster|boss)\/|zhugong$|wings$/.test(path));

/**
 * The slash makes the whole last name count: `fire` does not find `buff_fire`.
 */
const named = (name: string) => puppetAt(effectPaths.find((path) => path.endsWith(`/${name}`)) ?? name);

// Each name must have at least the clips of its key; further clips are no fault. The name is
// passed as the message because one case covers many puppets.
test.each(Object.entries(played))('the clips %s', (clips, names) => {
  for (const name of names.split(' '))
    expect(lacking(clips.split(' '), Object.keys(named(name).clips)), name).toEqual([]);
});

test.each(Object.entries({
  attSp: 't1 t2',
  bossAni: 't1 t2',
  baoxiang: 't1 t2',
  ani: 't1 t2 t9 t10 t11 t12 t16',
  effect: 't1 t2 t18 t19',
  jjcg: 't1 t2 t3 t4',
  UI_UpdateSuccess: 't1 t2 t5 t7 t8',
  bullet_015: 's1 s2',
  zgbullet: 't2 t3 t4 t5 t6 t7 t8 t9 t10 t11 t12 t13',
}))('%s has the skins %s', (name, skins) => {
  expect(lacking(skins.split(' '), Object.keys(named(name).skins))).toEqual([]);
});

// Goes one way only: a row without a puppet fails, a puppet without a row does not.
test('every row of the catalogues has a puppet', () => {
  const paths = [...g_effects, ...g_heroEffectRes].map(({ spinePath }) => spinePath);
  expect(lacking(paths, effectPaths)).toEqual([]);
});

test('every skill finds its shot, its hits and its zone', () => {
  for (const { id, bulletID, bSpineID, effectID, hitEffectID, hitEffectID_2 } of skillDocument.skills) {
    // A name that ends in "_" is a pair that flies in turn.
    const frames = bulletID?.endsWith('_') ? [`${bulletID}1`, `${bulletID}2`] : bulletID ? [bulletID] : [];
    // Shots and zones are looked up among the hero effects, hits in the other catalogue. An id
    // that is absent or 0 means there is none and is skipped.
    const paths = [
      ...[bSpineID, effectID].flatMap((effect) => effect ? pathIn(g_heroEffectRes, effect) : []),
      ...[hitEffectID, hitEffectID_2].flatMap((hit) => hit ? pathIn(g_effects, hit) : []),
    ];
    expect([...lacking(frames, framesOf('textrue/zd')), ...lacking(paths, effectPaths)], `skill ${id}`)
      .toEqual([]);
  }
});

test.each(heroDocument.generalSkin)('the shot of $name is dressed like its general', ({ base, skinName }) => {
  // The shot belongs to the skill whose id is the general's base plus 400. Without such a skill,
  // or without a puppet for its shot, nothing is asked.
  const { bSpineID } = skillDocument.skills.find(({ id }) => id === base + 400) ?? {};
  if (bSpineID) expect(Object.keys(skillEffect(bSpineID).skins)).toContain(skinName);
});

test("the lord's skills strike as often as they are meant to", () => {
  // Counts the cues called `hit` alone, so sounds may be added freely.
  const hitsOf = (clip: Clip) => eventsOf(clip).filter((name) => name === 'hit').length;
  // Keeps the order of the skill table, and the numbers expected below follow it: a new or moved
  // row with `skillAura` 1 needs its number at the same place.
  const cast = zgSkill.filter(({ skillAura }) => skillAura === 1).map(({ spineEffect }) =>
    skillEffect(spineEffect).clips
  );
  // An effect that lasts has no `animation`, so the hits of one round of its loop are counted.
  expect(cast.map(({ animation, loop }) => hitsOf(animation ?? loop))).toEqual([3, 1, 1, 0, 1, 1, 0]);
  expect(hitsOf(named('bingdong').clips.boom)).toBe(1);
});

test('an armed fence has time to push its blades out and to pull them in', () => {
  const { seconds, events: [start, end] = [] } = named('attSp').clips.attack;
  // Event times are shares of the clip. With cues at 0.25 and 0.75 of a clip of one second, the
  // blades would be out for 0.5 seconds and in for the other 0.5; the smaller of the two must
  // exceed 0.2.
  const out = (end.at - start.at) * seconds;
  expect([start.name, end.name]).toEqual(['start', 'end']);
  expect(Math.min(out, seconds - out)).toBeGreaterThan(0.2);
});

test('the falling swords outlast their zone, which ends with their clip', () => {
  // `buffid` may be a single id or nested lists; wrapping and flattening make one plain list of
  // either.
  const buffs = [skillDocument.skills.find(({ id }) => id === 23)?.buffid].flat(2);
  const times = skillDocument.buffList.filter(({ id }) => buffs.includes(id)).map(({ time }) => time ?? 0);
  // Guards the next line: if no buff were found, the maximum would be minus infinity and pass as
  // shorter than any clip.
  expect(Math.max(...times)).toBeGreaterThan(0);
  expect(Math.max(...times)).toBeLessThan(named('behit_020').clips.skill.seconds);
});

/**
 * `bend` fills one flat array with `STRIDE` numbers for each joint, and the alpha is read at
 * offset 6 of a joint's share. One piece above 0.3 is enough, but a single number that is not
 * finite, in any joint, fails the whole pose.
 */
function isSeen({ joints, pieces }: Skin, clip: Clip, moment: number): boolean {
  const bent = new Float64Array(joints.length * STRIDE);
  bend(joints, [{ clip, moment }], 0, false, bent);
  const alphaOf = (joint: string) => bent[joints.findIndex(({ name }) => name === joint) * STRIDE + 6];
  return bent.every(Number.isFinite) && pieces.some(({ joint }) => alphaOf(joint) > 0.3);
}

test('every clip shows something in every skin, and its keys are in order', () => {
  // A skin passes if it is seen at 0.25 or at 0.5, since a clip may start or end empty. Keys may
  // share a time but not go back: 0, 0.5, 0.4 is a fault, and so is anything below 0 or above 1.
  // Faults are gathered first, so one run names them all.
  const faults = effectPaths.flatMap((path) => {
    const { skins, clips } = puppetAt(path);
    return Object.entries(clips).filter(([, clip]) =>
      Object.values(skins).some((skin) => ![0.25, 0.5].some((moment) => isSeen(skin, clip, moment)))
      || Object.values(clip.tracks).some((keys) =>
        keys.some(({ at }, i) => at < (keys[i - 1]?.at ?? 0) || at > 1)
      )
    ).map(([name]) => `${path} ${name}`);
  });
  expect(faults).toEqual([]);
});
