/** Arranges the content for a slow connection: what the first screens need is small, in few files, and known ahead. */
import { join } from 'node:path';
import type { FontName } from '#engine/assets/format';
import type { Content } from '../content/build.ts';
import { writeBundles } from '../content/bundles.ts';
import { charactersInUse, commonCharacters } from '../content/characters.ts';
import type { FontFormat } from '../content/fonts.ts';
import type { Asset } from '../content/jobs.ts';
import { Sources } from '../content/sources.ts';
import { shareOut, splitFont } from './fontParts.ts';
import { packDocuments, packSounds } from './packs.ts';
import { Sheets } from './sheets.ts';
import type { Rehearsal, ScreenUse } from './uses.ts';

/** Where the first words stand that a rehearsal doesn't meet: the page, its settings, and the servers' names. */
const START_TEXTS = ['client/page/', 'server/core/servers.ts'];

/** Where the words stand that a newcomer may read before the rest of the fonts has come. */
const EARLY_TEXTS = ['client/account/loading', 'client/net', 'content/texts/tutorial.ts'];

const distinct = (files: string[]) => [...new Set(files)];

/** What players may type comes last, in parts of its own, so that nobody fetches it before it is shown. */
async function splitFonts({ fonts }: Content, { start, battle }: Rehearsal, format: FontFormat) {
  const sources = new Sources();
  const said = charactersInUse(sources);
  const typed = [...commonCharacters()].filter((character) => !said.includes(character)).join('');
  const early = charactersInUse(sources, EARLY_TEXTS);
  const first = charactersInUse(sources, START_TEXTS);
  const typedParts = shareOut(typed, []);
  const split = async (name: FontName) => {
    const parts = shareOut(said, [first + start.characters[name], battle.characters[name] + early]);
    const font = await splitFont(fonts[name], [...parts, ...typedParts], format);
    return { font, ahead: font.laterParts.slice(0, -typedParts.length).map(({ file }) => file) };
  };
  return { display: await split('display'), plain: await split('plain') };
}

/** Writes the release's folder "assets", and gives the files that the start panel needs. */
export async function releaseAssets(
  folder: string,
  content: Content,
  rehearsal: Rehearsal,
  fontFormat: FontFormat,
): Promise<string[]> {
  const { assets } = content;
  const { start, battle, entries } = rehearsal;
  const sheets = new Sheets(assets);
  const [splits] = await Promise.all([
    splitFonts(content, rehearsal, fontFormat),
    sheets.gather(start.frames).then(() => sheets.gather(battle.frames)),
  ]);
  const fonts = { display: splits.display.font, plain: splits.plain.font };
  const pagesOf = ({ frames }: ScreenUse) => distinct(frames.map(sheets.pageOf));

  const fileOf = ({ entry }: Asset) => 'file' in entry ? entry.file : '';
  const readEarly = assets.filter((asset) =>
    [...start.documents, ...battle.documents].includes(fileOf(asset))
  );
  // The puppets of the start panel stay files of their own, which the page fetches ahead.
  const onStartPanel = readEarly.filter(({ bundle, files }) =>
    bundle === 'resources' && pagesOf(start).some((page) => page in files)
  );
  const [tables, puppets] = ['json', 'puppet'].map((kind) =>
    readEarly.filter((asset) => asset.entry.kind === kind && !onStartPanel.includes(asset))
  );
  packDocuments(puppets);
  const tablePack = packDocuments(tables);
  packSounds(assets, rehearsal.sounds);

  const loose = new Set(assets.filter((asset) => !readEarly.includes(asset)).map(fileOf));
  const fontFiles = (from: number, to?: number) =>
    Object.values(splits).flatMap(({ ahead }) => ahead.slice(from, to));
  const ahead: Record<string, string[]> = {
    battle: [tablePack, ...fontFiles(0, 1), ...pagesOf(battle)],
    windows: [...fontFiles(1), ...sheets.sources],
  };
  for (const [name, use] of Object.entries(entries))
    ahead[name] = [...use.documents.filter((file) => loose.has(file)), ...pagesOf(use)];

  writeBundles(join(folder, 'assets'), assets, { resources: { fonts }, preBundle: { ahead } });
  const manifests = ['resources.json', 'UITextrue.json'];
  const firstFonts = Object.values(fonts).map(({ file }) => file);
  return [...manifests, ...firstFonts, ...onStartPanel.map(fileOf), ...pagesOf(start)];
}
