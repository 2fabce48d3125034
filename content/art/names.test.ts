/** Whatever the client or a table names, the bundles have: as a picture or a sound of its own. */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { g_audios, g_skinAtlas } from '#core/resPath';
import { g_yjrq, g_yjrqSj } from '#rules/invasion';
import { assets, eventsOf, framesOf, lacking, pictures, puppetAt } from '#testing/bundles';
import { sourceFiles } from '#tools/folders';
import { wjSkillStr } from '../tables/generals/index.ts';
import { documents, keyedTables } from '../tables/index.ts';
import { zgSkill } from '../tables/lord/skills.ts';

const pathsOf = (kind: string) =>
  [...assets].filter(([, entry]) => entry.kind === kind).map(([path]) => path);
const picturePaths = [...pictures.keys()];
/**
 * Keeps what follows the last underscore, so an event `sound_a_b` stands for the sound `b`. A
 * sound raised by a clip therefore can't have an underscore in its own name.
 */
const soundsOfClips = new Set(
  pathsOf('puppet').flatMap((path) => Object.values(puppetAt(path).clips).flatMap(eventsOf))
    .filter((name) => name.startsWith('sound_')).map((name) => name.slice(name.lastIndexOf('_') + 1)),
);

test('every path that the client spells out is in a bundle, or is the beginning of one', () => {
  // Sounds are listed by bare name, so they get the folder that the client writes in front.
  const known = [...assets.keys(), ...picturePaths, ...pathsOf('sound').map((name) => `sound/${name}`)];
  // A match stops at the first character that is neither a word character nor a slash. A template
  // such as `textrue/prop/${id}` is thus compared as `textrue/prop/`, which passes as the
  // beginning of a known path.
  const strays = sourceFiles(/^client\/(?!.*\.(test|gallery|bench)\.).*\.tsx?$/).flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/['"`]((?:textrue|image|skeleton_data|sound)\/[\w/]*)/g)]
      .filter(([, path]) => !known.some((other) => other.startsWith(path)))
      .map(([, path]) => `${path} in ${file}`)
  );
  expect(strays).toEqual([]);
});

test('every sound of the catalogue, and every one that a clip raises, is there', () => {
  const listed = Object.values(g_audios).map((path) => path.replace('sound/', ''));
  expect(lacking([...listed, 'newyear', 'boboji', ...soundsOfClips], pathsOf('sound'))).toEqual([]);
});

test('every sound of the catalogue is heard somewhere', () => {
  // The catalogue itself is left out, since it spells every path and would make each sound count
  // as heard.
  const code = sourceFiles(/^client\/(?!core\/resPath).*(?<!\.(test|gallery))\.tsx?$/)
    .map((file) => readFileSync(file, 'utf8')).join();
  // A sound counts as heard if a clip raises it, or if the code has its key after `g_audios.`, its
  // path in single quotes, or its key as first argument of `sound`. The word boundary keeps a key
  // from being found within a longer one.
  const silent = Object.entries(g_audios).filter(([key, path]) =>
    !soundsOfClips.has(path.replace('sound/', ''))
    && !new RegExp(`g_audios\\.${key}\\b|'${path}'|sound\\('${key}'`).test(code)
  );
  expect(silent).toEqual([]);
});

test('every atlas of the catalogue has frames', () => {
  expect(Object.values(g_skinAtlas).filter((path) => framesOf(path).length === 0)).toEqual([]);
});

test('every item up to the last fish has an icon that no other has', () => {
  const types = new Set(
    keyedTables.Item.map(({ id }) => id).filter((id) => id < 50 || (id > 1000 && id < 5000)),
  );
  // These three take their icons from the `buy_` series, 11 lower: 15 is buy_4, 16 is buy_5 and 19
  // is buy_8.
  const luckyBags = [15, 16, 19];
  const icons = [...types].map((type) =>
    `textrue/prop/${luckyBags.includes(type) ? `buy_${type - 11}` : `prop_${type}`}`
  );
  expect(lacking(icons, picturePaths)).toEqual([]);
  // Equal drawings would share their place on the page.
  const places = icons.map((path) => `${pictures.get(path)?.page} ${pictures.get(path)?.rect}`);
  // An icon is reported when an earlier one already has its page and rectangle. Missing icons
  // would all share one place too, but the check above stops the test first.
  expect(icons.filter((_, i) => places.indexOf(places[i]) !== i)).toEqual([]);
});

// The first entry of a row is put directly before each name, so it need not end at a folder:
// 'textrue/map/map_' and 'sl' give 'textrue/map/map_sl'. Rows with the same beginning are told
// apart by the index in the title.
test.each<[string, string[]]>([
  ['textrue/pzk/', keyedTables.tips.map(({ icon }) => icon)],
  [
    'textrue/skill/',
    wjSkillStr.flatMap((row) =>
      Object.entries(row).filter(([key]) => key.startsWith('icon')).map(([, icon]) => `${icon}`)
    ),
  ],
  ['textrue/skill/', zgSkill.flatMap(({ id }) => [`skill_${id}`, `sskill_${id}`])],
  ['textrue/wjequip/', documents.equip.wjequipArr.map(({ id }) => `${id}`)],
  ['image/mingwen/', keyedTables.davids.flatMap(({ icon, types, lv }) => [icon, `lv${types}_${lv}`])],
  ['textrue/pzk/r', [0, ...documents.hero.generalNpc.map(({ quality }) => quality)].map(String)],
  ['image/yjrq/', g_yjrq.flatMap(({ id, map }) => [`boss_${id}`, map])],
  ['image/yjrq/', g_yjrqSj.flatMap(({ id, map }) => [`sjboss_${id}`, map])],
  ['textrue/map/map_', [...Array.from({ length: 15 }, (_, i) => `${i + 1}`), 'sl', 'sg']],
])('%s has all that the tables name (%#)', (folder, names) => {
  // An empty table would lack nothing and pass unnoticed.
  expect(names.length).toBeGreaterThan(0);
  expect(lacking([...new Set(names)].map((name) => folder + name), picturePaths)).toEqual([]);
});
