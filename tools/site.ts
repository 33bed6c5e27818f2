/*
 * Puts together the folder of the site that is served: three bundles under `remote`, the settings
 * that name their versions, and two pages. The bundles come first, because their indexes supply
 * the versions and file names that the settings and the main page need. That page is then filled
 * in with preload links, the lists of login files for each language and the address of the
 * program. All of it runs inside `whenChanged`, so unchanged inputs cost no new build.
 */
import { readFileSync } from 'node:fs';
import { type IndexFile, type SettingsFile, fileName, indexName, packName } from '../src/engine/assets/IndexFile';
import { writeBundle } from './bundles';
import { BUILD, whenChanged, writeFile } from './cache';

const SITE = `${BUILD}/site`;
const ASSETS = `${BUILD}/assets`;
const PAGE = 'src/page.html';
const SURVEY = 'src/survey.html';
const PROGRAM = `${BUILD}/client/game.js`;

/**
 * What the login asks for one after the other, so that a slow line is never idle. `npm run measure -- phone` names files
 * that are missing here.
 */
const LOGIN = {
  all: [
    ...['font/fonts.json', 'rigs.json', 'effects.json', 'templates.json', 'ui/Login/Login.json'],
    ...[
      'font/Fredoka.woff2',
      'atlas/skins.atlas.json',
      'atlas/start.atlas.json',
      'atlas/skins.webp',
      'atlas/start.webp',
    ],
    ...['atlas/common/sign-0.webp', 'atlas/common/sign-1.webp', 'atlas/back-garden/scene-garden.webp'],
    'atlas/effects/fx-0.webp',
  ],
  zh_CN: [
    ...['localization/LocalizationSC.xml', 'font/KuaiLe.woff2', 'font/Plain.woff2'],
    'atlas/launch/login-login_logo_sc.webp',
  ],
  zh_TW: [
    ...['localization/LocalizationTC.xml', 'font/Huninn.woff2', 'font/HuninnMarks1.woff2', 'font/HuninnMarks2.woff2'],
    ...['font/HuninnMarks3.woff2', 'atlas/launch/login-login_logo_tc.webp'],
  ],
  en: ['localization/LocalizationEn.xml', 'atlas/launch/login-login_logo.webp'],
};

/** Language → the addresses, texts first and pictures last, as the game asks for them. */
function loginFiles(bundles: Readonly<Record<string, IndexFile>>): Record<string, string[]> {
  // A path that no bundle has gives no address, and one that several have gives one for each. A
  // packed file gives the address of its pack.
  const addressOf = (path: string): string[] =>
    Object.entries(bundles).flatMap(([name, { files }]) => {
      const entry = files[path];
      return entry ? [`remote/${name}/${entry.pack ? packName(entry.pack) : fileName(path, entry)}`] : [];
    });
  // Ranks by ending: .json is 0, .xml 1, .woff2 2 and .webp 3. Another ending would give -1 and
  // come first.
  const turn = (path: string): number =>
    ['.json', '.xml', '.woff2', '.webp'].findIndex((ending) => path.endsWith(ending));
  const { all, ...own } = LOGIN;
  return Object.fromEntries(
    Object.entries(own).map(([language, files]) => {
      // Sorting is stable, so among files of the same ending a language's own stay ahead of the
      // shared ones.
      const paths = [...files, ...all].sort((a, b) => turn(a) - turn(b));
      // Files from the same pack share one address, which is listed once, at its first place.
      return [language, [...new Set(paths.flatMap(addressOf))]];
    }),
  );
}

/** Puts everything that the makers wrote into bundles, and the page beside them. */
export async function makeSite(): Promise<void> {
  // The tools are inputs too: an edit to `LOGIN` has to reach the page even if no asset has
  // changed.
  const inputs = [ASSETS, PROGRAM, PAGE, SURVEY, 'tools/site.ts', 'tools/bundles.ts', 'src/engine/assets/IndexFile.ts'];
  await whenChanged('site', inputs, [`${SITE}/index.html`], async () => {
    // Only this bundle is given the program; its index has to name it as `script`, or the build
    // stops below.
    const { version, index } = await writeBundle(`${ASSETS}/main`, `${SITE}/remote/main`, PROGRAM);
    const versions: Record<string, string> = { main: version };
    const bundles: Record<string, IndexFile> = { main: index };
    for (const name of ['internal', 'resources']) {
      const written = await writeBundle(`${ASSETS}/${name}`, `${SITE}/remote/${name}`);
      versions[name] = written.version;
      bundles[name] = written.index;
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
    // `crossorigin` has to match the way a fetch is made; otherwise the browser would not use the
    // preloaded file and would load it again.
    const links = first.map((file) => `<link rel="preload" href="${file}" as="fetch" crossorigin />`).join('\n    ');
    // The texts replaced here have to stand in the page exactly so: where `replace` finds nothing,
    // it changes nothing and raises no error.
    const page = readFileSync(PAGE, 'utf8')
      .replace('<!-- preload -->', links)
      .replace('{ zh_CN: [], zh_TW: [], en: [] }', JSON.stringify(loginFiles(bundles)))
      .replaceAll('game.js', `remote/main/${fileName(PROGRAM, program)}`);
    writeFile(`${SITE}/index.html`, page);
    writeFile(`${SITE}/survey.html`, readFileSync(SURVEY));
  });
}
