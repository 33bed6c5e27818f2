import { readFileSync } from 'node:fs';
import { type SettingsFile, fileName, indexName } from '../src/engine/assets/IndexFile';
import { writeBundle } from './bundles';
import { BUILD, whenChanged, writeFile } from './cache';

const SITE = `${BUILD}/site`;
const ASSETS = `${BUILD}/assets`;
const PAGE = 'src/page.html';
const SURVEY = 'src/survey.html';
const PROGRAM = `${BUILD}/client/game.js`;

/** Puts everything that the makers wrote into bundles, and the page beside them. */
export async function makeSite(): Promise<void> {
  const inputs = [ASSETS, PROGRAM, PAGE, SURVEY, 'tools/site.ts', 'tools/bundles.ts', 'src/engine/assets/IndexFile.ts'];
  await whenChanged('site', inputs, [`${SITE}/index.html`], async () => {
    const { version, index } = await writeBundle(`${ASSETS}/main`, `${SITE}/remote/main`, PROGRAM);
    const versions: Record<string, string> = { main: version };
    for (const name of ['internal', 'resources']) {
      versions[name] = (await writeBundle(`${ASSETS}/${name}`, `${SITE}/remote/${name}`)).version;
    }
    const settings: SettingsFile = { versions, server: '' };
    writeFile(`${SITE}/settings.json`, JSON.stringify(settings));
    const program = index.script && index.files[index.script];
    if (!program) throw new Error('The bundle main has no program.');
    // What the program asks for first is on its way before the program is.
    const first = [
      'settings.json',
      ...['main', 'resources'].map((name) => `remote/${name}/${indexName(versions[name] ?? '')}`),
    ];
    const links = first.map((file) => `<link rel="preload" href="${file}" as="fetch" crossorigin />`).join('\n    ');
    const page = readFileSync(PAGE, 'utf8')
      .replace('<!-- preload -->', links)
      .replace('game.js', `remote/main/${fileName(PROGRAM, program)}`);
    writeFile(`${SITE}/index.html`, page);
    writeFile(`${SITE}/survey.html`, readFileSync(SURVEY));
  });
}
