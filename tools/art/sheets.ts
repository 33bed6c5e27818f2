import type { Atlas } from '../../art/atlases';
import type { Drawn } from './pack';

/** Pixels from which a picture has a sheet of its own. */
const LARGE = 100_000;
/** Pixels of a sheet, of which a screen may well need one picture only. */
const MOST = 300_000;

/** The stages of a hero's piece are numbered from ten times its id. */
const HERO = /^loader\/icon\/role\/(\d+)\d$/;

/** Shown long before the others of their folder: a lost connection, and the hedge that closes before a battle. */
const EARLY = ['show/duanxian', 'show/gateMark'];

/** Pictures that are shown together: those of one hero, one package, one folder of icons. */
function useOf(name: string): string {
  const [, hero] = HERO.exec(name) ?? [];
  const folder = name.slice(0, name.lastIndexOf('/'));
  if (EARLY.includes(name)) return `${folder}/early`;
  return hero ? `hero${hero}` : folder;
}

/** Sorts the pictures of an atlas into sheets, so that a screen loads little that it does not show. */
export function sheetsOf(atlas: Atlas, drawn: readonly Drawn[]): Map<string, Drawn[]> {
  const sheets = new Map<string, Drawn[]>();
  const filled = new Map<string, number>();
  for (const one of drawn) {
    const [name = ''] = one.names;
    const pixels = one.w * one.h;
    const [width = one.w, height = one.h] = one.full ?? [];
    let sheet = width * height > (atlas.together ? 4 : 1) * LARGE ? name : '';
    if (!sheet && !atlas.together) {
      const use = useOf(name);
      const before = filled.get(use) ?? 0;
      filled.set(use, before + pixels);
      sheet = `${use}.${Math.floor(before / MOST)}`;
    }
    const path = sheet ? `${atlas.name}/${sheet.replace(/^loader\/(icon\/)?/, '').replace(/\W/g, '-')}` : atlas.name;
    sheets.set(path, [...(sheets.get(path) ?? []), one]);
  }
  return sheets;
}
