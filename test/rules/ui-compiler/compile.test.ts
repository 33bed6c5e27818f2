/*
 * Compiles short .ui.tsx sources with the real compiler and looks at the package and texts that
 * come out, or at the message when a source is refused. compile writes the source to a file,
 * bundles it with two common packages and throws if problems were gathered; child then picks an
 * element by name. One test loads the result into the UI classes, so compiler and runtime are
 * checked against each other.
 */
import { expect, test } from 'vitest';
import { newWorld } from '../../../src/engine/World';
import { parseStrings } from '../../../src/uikit/loadUi';
import '../../../src/uikit/kinds';
import type { ElementDef, PackageFile } from '../../../src/uikit/PackageFile';
import type { UiComponent } from '../../../src/uikit/UiComponent';
import type { UiList } from '../../../src/uikit/UiList';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { writeFile } from '../../../tools/cache';
import { Art } from '../../../tools/ui/art';
import { compile as compileBundle } from '../../../tools/ui/build';
import { bundleOf } from '../../../tools/ui/load';
import { Problems } from '../../../tools/ui/problems';

/**
 * Adds one line before the source, so a line number in a message is one higher than in the string.
 */
const USES = `import { Button, Component, Column, Image, List, Row, Stack, Text, Use, zoom } from '#uic';\n`;
const COMMON = ['CommonButton', 'CommonWidgets'].map((name) => `src/ui/common/${name}.ui.tsx`);

/** Knows only the garden's pictures; those of the common packages are not what is tested. */
class GardenArt extends Art {
  override has(name: string): boolean {
    return !name.startsWith('Garden/') || super.has(name);
  }
}

async function compile(source: string, name = 'Garden') {
  // Process id and hash give each source a folder of its own, so that runs side by side do not
  // overwrite one another. The file is named like the package.
  const file = `.build/test/${name}-${process.pid}-${Math.abs(hash(source))}/${name}.ui.tsx`;
  writeFile(file, USES + source);
  const art = new GardenArt([]);
  // The one picture of the garden, 40 by 50; the places and sizes in the tests follow from it.
  art.add({ frames: { 'Garden/rose': { x: 0, y: 0, w: 40, h: 50 } } });
  const problems = new Problems();
  const bundle = await bundleOf([file, ...COMMON], problems);
  const { packages, strings } = await compileBundle(bundle, art, problems);
  // Comes before the search for the package, so that a refused source fails with the compiler's
  // own message.
  problems.check();
  const pack = packages.find((one) => one.name === name);
  if (!pack) throw new Error(`${name} was not compiled`);
  return { pack, strings };
}
/**
 * The | 0 keeps the sum within 32 bits, where it can turn negative, hence Math.abs above. 'A'
 * gives 7 * 31 + 65 = 282.
 */
const hash = (text: string) => [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) | 0, 7);
function child(pack: PackageFile, component: string, name: string): ElementDef {
  const found = pack.components[component]?.elements.find((one) => one.name === name);
  if (!found) throw new Error(`${component} has no child ${name}`);
  return found;
}

const BED = `
export const Bed = () => (
  <Component width={400} height={260} controllers={{ state: ['dry', 'wet'] }}>
    <Column width="100%" height="100%" padding={10} gap={10} align="start">
      <Row width="100%" justify="between">
        <Image name="Left" src="Garden/rose" />
        <Row name="Tools" only={{ state: 'wet' }}><Image name="Right" src="Garden/rose" size={30} /></Row>
      </Row>
      <Text name="Name" on={{ state: { wet: { text: { sc: '湿润', en: 'Wet' } } } }}>{{ sc: '花园 & 草地', en: 'Garden & lawn' }}</Text>
    </Column>
  </Component>
);`;

test('what stands deep in the source is a direct child in its place, and follows the edges that it stands at', async () => {
  const { pack } = await compile(BED);
  expect(child(pack, 'Bed', 'Left')).toMatchObject({ x: 10, y: 10, w: 40, h: 50 });
  expect(child(pack, 'Bed', 'Left').pin).toBeUndefined();
  // The padding leaves 10 to 390 across. Left makes the row 50 high, so Right, 30 in size, stands
  // at x = 390 - 30 = 360 and y = 10 + (50 - 30) / 2 = 20. It touches the right edge, hence the
  // pin, and Tools lives on as a group instead of a parent.
  expect(child(pack, 'Bed', 'Right')).toMatchObject({ x: 360, y: 20, w: 30, h: 30, pin: { x: 'max' }, group: 'Tools' });
  expect(pack.pictures).toEqual({ rose: 'Garden/rose' });
});

test('each language has its texts under the same keys, and only its own boxes', async () => {
  const { pack, strings } = await compile(BED);
  const name = child(pack, 'Bed', 'Name');
  // A text is found by package id, component id, a dash and element id; -texts_1 is added for the
  // page with index 1, 'wet'.
  const key = `${pack.id}${pack.components['Bed']?.id}-${name.id}`;
  const texts = (['sc', 'tc', 'en'] as const).map((lang) => parseStrings(strings.write(lang)));
  // The source gives no tc; it is made from sc by exchanging characters.
  expect(texts.map((one) => one[key])).toEqual(['花园 & 草地', '花園 & 草地', 'Garden & lawn']);
  expect(texts.map((one) => one[`${key}-texts_1`])).toEqual(['湿润', '溼潤', 'Wet']);
  // The box of a text depends on the language and has an entry for en; that of a picture does not.
  expect(name.lang?.en?.w).not.toBe(name.w);
  expect(child(pack, 'Bed', 'Left').lang).toBeUndefined();
});

test('an object, its children and the entries of a list speak the language that is loaded', async () => {
  const { pack, strings } = await compile(`
export const Tab = () => (<Component kind="button" width={90} height={40}><Text name="title" width={90} /></Component>);
export const Card = () => (<Component width={200} height={90}><Text name="Hint" width={200} /></Component>);
export const Book = () => (
  <Component width={300} height={300}>
    <Use name="Card" of={Card} texts={{ Hint: { sc: '提示', en: 'Hint' } }} />
    <List name="Tabs" item={Tab} width={90} height={90} items={[{ title: { sc: '开', en: 'On' }, title2: { sc: '关', en: 'Off' } }]} />
  </Component>
);`);
  newWorld();
  UiPackages.I.setLanguage('en', parseStrings(strings.write('en')));
  // needs is emptied because the common packages are not loaded here, and Book uses none of them.
  UiPackages.I.add({ ...pack, needs: [] });
  const [card, tabs] = (UiPackages.I.create('Garden/Book') as UiComponent).children as [UiComponent, UiList];
  // Read before the selection, which switches the entry from title to title2.
  const said = [card.getChild('Hint')?.text, tabs.itemAt(0)?.text];
  tabs.selectedIndex = 0;
  expect([...said, tabs.itemAt(0)?.text]).toEqual(['Hint', 'On', 'Off']);
});

test('ids stay when elements are added or change places', async () => {
  const before = await compile(BED);
  const after = await compile(
    BED.replace('<Text name="Name"', '<Text>New</Text><Image src="Garden/rose" /><Text name="Name"'),
  );
  // The new elements stand before Name, so an id that counted places would change. The hash puts
  // the second source into another folder, and the package id must not depend on that either.
  const idsOf = ({ pack }: typeof before) =>
    ['Left', 'Tools', 'Right', 'Name'].map((name) => child(pack, 'Bed', name).id);
  expect(idsOf(after)).toEqual(idsOf(before));
  expect(after.pack.id).toBe(before.pack.id);
});

test('a part written in its place becomes a component of its own', async () => {
  const { pack } = await compile(`
export const Shed = () => (
  <Component width={300} height={100}>
    <Component name="Door" kind="button" width={80} height={90} x={5} y={6}><Text name="title">1</Text></Component>
  </Component>
);`);
  const door = child(pack, 'Shed', 'Door');
  // The place stays with the use in Shed, while the kind goes to the new component, whose name
  // joins both.
  expect(door).toMatchObject({ is: 'use', src: 'Shed.Door', x: 5, y: 6, w: 80, h: 90 });
  expect(pack.components['Shed.Door']).toMatchObject({ kind: 'button', w: 80 });
});

const inside = (children: string, props = '') =>
  `export const Bad = () => (<Component width={300} height={200} ${props}>\n${children}\n</Component>);`;

// The two children named A stand in different boxes and still clash, since boxes dissolve into one
// component. The overfull row has three pictures of 40, which is 120 in a width of 100.
test.each([
  [
    'two children of one name',
    inside('<Row><Text name="A">1</Text><Column><Text name="A">2</Text></Column></Row>'),
    'two children are named "A"',
  ],
  [
    'an unknown page',
    inside('<Text only={{ c: "z" }}>1</Text>', 'controllers={{ c: ["x", "y"] }}'),
    'no page "z"; it has x, y',
  ],
  ['an unknown controller', inside('<Text only={{ d: "x" }}>1</Text>'), 'no controller "d"'],
  [
    'a page that an object lacks',
    inside('<Use of="CommonButton/CheckBox" pages={{ button: "open" }} />'),
    'no page "open"',
  ],
  [
    'a movement of nothing',
    inside('', 'transitions={{ open: [zoom("Star", 0, 1)] }}'),
    'moves "Star", which is no child',
  ],
  ['an unknown picture', inside('<Image src="Garden/tulip" size={20} />'), 'no picture "Garden/tulip" in art/'],
  ['an unknown component', inside('<List item="Rows" height={100} />'), 'no component "Rows"'],
  ['an element without a size', inside('<Image skin="row" />'), 'it has no size'],
  [
    'an overfull row',
    inside('<Row width={100}><Image src="Garden/rose" /><Image src="Garden/rose" /><Image src="Garden/rose" /></Row>'),
    'out of its row',
  ],
  [
    'a long English text',
    inside('<Text width={60} height={30}>{{ sc: "好", en: "Extraordinarily good" }}</Text>'),
    '(en) does not fit',
  ],
  [
    'a long title',
    inside('<Button width={120}>{{ sc: "好", en: "Extraordinarily good" }}</Button>'),
    '(en) does not fit',
  ],
])('the compiler refuses %s, and says where', async (_what, source, message) => {
  // A source that compiles gives a text of its own, so the test then fails with plain words.
  const error = await compile(source).then(
    () => 'nothing was refused',
    (thrown: Error) => thrown.message,
  );
  expect(error).toContain(message);
  expect(error).toMatch(/Garden\.ui\.tsx:\d+ Garden\/Bad/);
});
