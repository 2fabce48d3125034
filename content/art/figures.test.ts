/** Holds the tables against the built figures: what a row names exists, and clips raise what the rules wait for. */
import { describe, expect, test } from 'vitest';
import type { Clip } from '#engine/puppet/format';
import { DEMON_SKIN, rolePath } from '#rules/roles';
import { assets, eventsOf, framesOf, lacking, puppetAt } from '#testing/bundles';
import { monstArr } from '../tables/enemies/index.ts';
import { heroDocument, skillDocument } from '../tables/generals/index.ts';
import { documents, keyedTables } from '../tables/index.ts';

/**
 * Checks the rows of the tables against the built puppets and picture frames, so that a row naming
 * something absent fails here. The tests read a puppet's clips and skins by path, then compare
 * names through lacking, which must come back empty, and compare the events of a clip with the
 * blows its skill needs. This filter is what most of those event checks share: it keeps hits,
 * shots and buffs in the order they are raised, and drops sounds and moves. A missing clip may be
 * passed in, as happens for generals without a big skill.
 */
const blowsOf = (clip: Clip | undefined) =>
  eventsOf(clip).filter((name) => /^(hit|shoot\d?|buff)$/.test(name));
const skillOf = (id: number) => skillDocument.skills.find((skill) => skill.id === id);

describe('generals', () => {
  /** Volleys have an event that says how many shots fly; the dragon of general 9 comes with a blow. */
  const special: Record<number, string> = {
    9: 'hit',
    23: 'shoot5',
    32: 'shoot2',
    38: 'shoot3',
    53: 'shoot5',
  };

  test.each(heroDocument.generalNpc)('$id $name', ({ id, Skill: [attack, big] }) => {
    const { clips, skins } = puppetAt(rolePath(id));
    // The thousands of a costume's id are 100 plus the general's: 109001 gives 109, which is
    // general 9.
    const costumes = heroDocument.generalSkin.filter((row) => Math.floor(row.id / 1000) === 100 + id);
    expect(lacking(['idle', 'idle2', 'ui', 'attack'], Object.keys(clips))).toEqual([]);
    expect(lacking(['t1', ...costumes.map(({ skinName }) => skinName)], Object.keys(skins))).toEqual([]);

    // With ||, a zero in bulletID falls through to bSpineID. If both are empty, the general must
    // hit and not shoot.
    const shoots = skillOf(attack)?.bulletID || skillOf(attack)?.bSpineID;
    // The whole list is compared, so a second blow in the clip fails as surely as a missing one.
    expect(blowsOf(clips.attack)).toEqual([special[id] ?? (shoots ? 'shoot' : 'hit')]);
    // A longer clip, and not the attack speed, would set the rate.
    expect(clips.attack.seconds).toBeLessThanOrEqual(1);
    // A negative big skill means there is none, and then no blow may be found. General 19 slams
    // three times.
    expect(blowsOf(clips.skill)).toHaveLength(big < 0 ? 0 : id === 19 ? 3 : 1);
    // Only the first two events are looked at: the sound must come first, and strictly before the
    // second one.
    const [sound, blow] = clips.attack.events ?? [];
    expect([sound.name, sound.at < blow.at], 'it is heard in time').toEqual([
      expect.stringMatching(/^sound_/),
      true,
    ]);

    // A face is needed for the general and for each costume, and in both picture sets, as the two
    // checks below demand.
    const faces = [`head_${id}`, ...costumes.map(({ skin }) => `wjskin_${skin}`)];
    expect(lacking(faces, framesOf('textrue/hicon'))).toEqual([]);
    expect(lacking(faces, framesOf('textrue/head'))).toEqual([]);
    expect(framesOf('textrue/gyl')).toContain(`g_${id}`);
  });

  test('the hunter has his winged skins', () => {
    expect(lacking(['s1', 's2'], Object.keys(puppetAt(rolePath(54)).skins))).toEqual([]);
  });
});

describe('enemies', () => {
  /** Skills that take effect at an event, by that event. The others act as soon as their clip starts. */
  const awaited = {
    hit: [1001, 1014, 1017, 1034, 1043, 1046, 1049, 1051, 1057, 1058, 1060, 1061, 5001, 5002],
    shoot: [1006, 1011, 1016, 1026, 1030, 1038, 1047, 1052, 5028],
    shoot2: [5026],
    shoot3: [1041, 5005, 5019],
    buff: [1064],
  };
  const dash = 1028;
  /** One shot for each of three generals. */
  const chainedShot = 1038;

  test.each(monstArr)('$id $name', ({ skin, attackType, Skill }) => {
    const { clips, skins } = puppetAt(rolePath(skin));
    // The order of the keys matters here: the plain skin has to be the first one in the puppet.
    expect(Object.keys(skins)[0]).toBe(skin < 100 ? 't1' : 'default');
    if (skin < 100) expect(Object.keys(skins)).toContain(DEMON_SKIN);
    expect(lacking(['idle', 'run', 'die'], Object.keys(clips))).toEqual([]);
    Skill.forEach((skill, slot) => {
      // A negative number is an empty slot. The first slot counts only for attackType 1, so other
      // enemies need no attack clip for it.
      if (skill < 0 || slot === 0 && attackType !== 1) return;
      // The slot picks the clip, so a skill in slot 1 needs bskill; the dash needs run1 whatever
      // its slot.
      const name = skill === dash ? 'run1' : ['attack', 'bskill', 'bskill2', 'bskill3'][slot];
      // A skill in none of the lists leaves this undefined, and then only the existence of its
      // clip is checked.
      const event = Object.entries(awaited).find(([, skills]) => skills.includes(skill))?.[0];
      expect(Object.keys(clips), `skill ${skill}`).toContain(name);
      // Skill 1038 thus needs shoot, shoot, shoot; any other awaited skill needs its event exactly
      // once.
      const times = skill === chainedShot ? 3 : 1;
      if (event) expect(blowsOf(clips[name]), `skill ${skill}`).toEqual(Array(times).fill(event));
    });
  });
});

describe('the lord', () => {
  const lord = puppetAt('textrue/heropkSkin/zhugong');
  const slotsOf = (skin: string) => lord.skins[skin].pieces.map(({ slot }) => slot);
  const jointsOf = (skin: string) => lord.skins[skin].joints.map(({ name }) => name);
  const riderSlots = ['st', 'pf', 's1', 's2', 'tui1', 'tui2', 'tou'];
  // Equipment rows may share a skin; the set tests each skin once.
  const weaponSkins = [...new Set(documents.equip.heroEquip.map(({ skin }) => skin))];

  test.each(documents.lord.skinList)('skin $id fills every slot, and fits on every mount', ({ skin }) => {
    expect(lacking(riderSlots, slotsOf(skin))).toEqual([]);
    const joints = lord.skins[skin].pieces.map(({ joint }) => joint);
    // A rider's pieces hang on joints of the mount's skin, so each joint that a lord skin uses
    // must exist there too.
    for (const { skinID } of keyedTables.mount) expect(lacking(joints, jointsOf(skinID)), skinID).toEqual([]);
  });

  test.each(weaponSkins)('weapon %s does its damage once in each of its clips', (skin) => {
    expect(slotsOf(skin)).toContain('wuqi');
    // The number of the skin is the ending of the clip: t2 is tested with attack2 and skill2.
    for (const clip of ['attack', 'skill'].map((name) => lord.clips[name + skin.slice(1)])) {
      const [blow, ...more] = blowsOf(clip);
      expect([blow, ...more]).toEqual([expect.stringMatching(/^(hit|shoot)$/)]);
      // A weapon that hits needs a move before the hit; one that shoots must have no move at all.
      expect(eventsOf(clip).filter((name) => name === 'move' || name === blow)).toEqual(
        blow === 'hit' ? ['move', 'hit'] : ['shoot'],
      );
    }
  });

  test('has what the field, the dig and the ranch ask for', () => {
    const clips = ['idle', 'idle2', 'idle3', 'walk', 'run', 'move', 'dig', 'dig2', 'behit', 'die'];
    expect(lacking(clips, Object.keys(lord.clips))).toEqual([]);
    expect([lord.clips.attack, lord.clips.skill].map(blowsOf)).toEqual([['hit'], ['buff']]);
    expect(lacking(['t00', 't0', 't01', 't02'], Object.keys(lord.skins))).toEqual([]);
  });

  test('has every pair of wings', () => {
    const skins = documents.wing.wingCodex.map(({ skin }) => skin);
    expect(lacking(skins, Object.keys(puppetAt('textrue/heropkSkin/wings').skins))).toEqual([]);
  });
});

test('every clip raises its events in order, and before it ends', () => {
  // Moments are fractions of the clip, so 1 is its end. Each event is held against the one before
  // it, the first against 0. Equal moments pass, but 0.5 followed by 0.3 puts the second event on
  // the list.
  const faults = [...assets].filter(([, { kind }]) => kind === 'puppet').flatMap(([path]) =>
    Object.entries(puppetAt(path).clips).flatMap(([clip, { events = [] }]) =>
      events.filter(({ at }, i) => at < (events[i - 1]?.at ?? 0) || at > 1).map(({ name }) =>
        `${path} ${clip} ${name}`
      )
    )
  );
  expect(faults).toEqual([]);
});
