/*
 * Lays out the gene tab: five slots joined by lines, with the materials, the suit tiers and the
 * buttons around them. `GenePanel` receives the slot, tier and material components from its caller
 * and places each under a numbered name. `cornerOf` is the one source of positions, for the slots
 * and for the lines between them, so a slot moved in `PLACES` takes its lines along.
 */
import {
  Button,
  Column,
  Component,
  Effect,
  Graph,
  Image,
  Line,
  Loader,
  RedPoint,
  Row,
  shift,
  Stack,
  type UiNode,
  Use,
} from '#uic';
import { GeneIcon } from './geneParts';
import { GENE_LINKS } from './links';

// The gene tab of a hero's detail.

const SLOT = { width: 216, height: 240, icon: 120 } as const;
/**
 * Slots count from 1 here and in `GENE_LINKS`, while the names in the panel count from 0: slot 3
 * is `Gene2`.
 */
const SLOTS = [1, 2, 3, 4, 5];
/** The upper left corners of the slots: the third stands amid the others. */
const PLACES = [
  [14, 330],
  [458, 330],
  [236, 590],
  [14, 850],
  [458, 850],
] as const;
/**
 * Slot 3 gives `PLACES[2]`, which is [236, 590]. A number outside 1 to 5 falls back to the first
 * corner.
 */
const cornerOf = (slot: number): readonly [number, number] => PLACES[slot - 1] ?? PLACES[0];

/** A faint line between two slots, and the place of the light that joins them. */
function link([from, to]: readonly [number, number], at: number): UiNode {
  const [[x1, y1], [x2, y2]] = [cornerOf(from), cornerOf(to)];
  // Both ends have the same offset from their corners, so the distance between corners is also
  // that between icons. From slot 1 to slot 2 it is 444, and the beam is stretched by 444 / 150 =
  // 2.96.
  const length = Math.round(Math.hypot(x2 - x1, y2 - y1));
  // Zero degrees points up and y grows downwards, so x goes first and the y difference is
  // reversed. Slot 1 to 2 gives 90, slot 1 to 4 gives 180, and slot 3 to 1 gives -40.
  const angle = Math.round((Math.atan2(x2 - x1, y1 - y2) * 180) / Math.PI);
  // The point in the slot where `GeneSlot` puts its `Aura`; for slot 1 it is (122, 390). The
  // line's lower end lies on it and is its pivot, so the line turns about the first slot.
  const [x, y] = [x1 + SLOT.width / 2, y1 + SLOT.icon / 2];
  return (
    <>
      <Graph
        color="white"
        opacity={0.3}
        x={x - 3}
        y={y - length}
        width={6}
        height={length}
        pivot={[0.5, 1]}
        angle={angle}
        touch={false}
      />
      {/* The beam is 150 long and points up. */}
      <Effect name={`Link${at}`} x={x} y={y} angle={angle} scale={[1, length / 150]} />
    </>
  );
}

/**
 * Every slot carries all five floating transitions, which differ only in time: 1.13 seconds for
 * `GeneAni1`, 1.65 for `GeneAni5`. Playing a different one in each slot keeps the genes out of
 * step. Only `GpGene` moves; the effects and the red point stay put and do not depend on
 * `GeneState`.
 */
export const GeneSlot = (): UiNode => (
  <Component
    kind="button"
    width={SLOT.width}
    height={SLOT.height}
    opaque
    controllers={{ GeneState: ['empty', 'worn'] }}
    transitions={Object.fromEntries(
      SLOTS.map((slot) => [
        `GeneAni${slot}`,
        [shift('GpGene', [0, 0], [0, -8], { time: 1 + slot * 0.13, ease: 'quadOut', repeat: 1, yoyo: true })],
      ]),
    )}
  >
    <Stack y={0} width={SLOT.icon} height={SLOT.icon} only={{ GeneState: 'empty' }}>
      <Image src="HeroInfo/TuBiaoDiWu" size={SLOT.icon} />
      <Image sign="plus" size={56} />
    </Stack>
    <Line name="Place" style="light" y={126} width={200} only={{ GeneState: 'empty' }} />
    <Effect name="Aura" x={SLOT.width / 2} y={SLOT.icon / 2} />
    <Stack name="GpGene" y={0} width={SLOT.icon} height={SLOT.icon} only={{ GeneState: 'worn' }}>
      <GeneIcon size={SLOT.icon} />
    </Stack>
    <Column y={128} width={SLOT.width} height={108} skin="tip" justify="center" only={{ GeneState: 'worn' }}>
      <Line name="Name" style="gold" size={24} width={204} height={34} />
      <Line name="AttrNum1" style="fine" size={22} width={204} height={30} />
      <Line name="AttrNum2" style="fine" size={22} width={204} height={30} />
    </Column>
    <Effect name="Apparel" x={SLOT.width / 2} y={SLOT.icon / 2} />
    <RedPoint name="RedPoint" right={44} y={0} />
  </Component>
);

/**
 * `Dark` and `Icon` have the same place and size, so the later one, `Icon`, covers the other.
 */
export const SuitTier = (): UiNode => (
  <Component kind="button" width={128} height={132} opaque>
    <Image skin="labelDark" y={0} width={100} height={92} />
    <Loader name="Dark" y={8} size={76} />
    <Loader name="Icon" y={8} size={76} />
    <Image skin="trough" y={98} width={120} height={32} />
    <Image name="Bar" skin="barGreen" y={102} width={112} height={24} />
    <Line name="title" style="bar" size={22} y={98} width={110} height={32} />
  </Component>
);

/**
 * The links come before the slots in the order of children, so the slots lie over the ends of the
 * lines.
 */
export const GenePanel = ({ slot, tier, material }: Record<'slot' | 'tier' | 'material', () => UiNode>): UiNode => (
  <Component
    width={688}
    height={1280}
    transitions={{
      HeroAni: [shift('Drawing', [0, 0], [0, -10], { time: 1.4, ease: 'quadOut', repeat: 1, yoyo: true })],
    }}
  >
    <Line name="SuitName" style="title" y={0} width={352} height={56} />
    <Image skin="skyNight" x={0} y={80} width={688} height={1080} />
    <Image src="Night/Stars" x={5} y={400} width={678} height={525} />
    <Effect name="Light" x={344} y={650} />
    <Loader name="Drawing" x={30} y={96} size={210} />
    <Row x={254} y={96} gap={2}>
      {[0, 1, 2].map((at) => (
        <Use name={`Material${at}`} of={material} width={138} />
      ))}
    </Row>
    <Row x={262} y={168} gap={10}>
      {[0, 1, 2].map((at) => (
        <Use name={`Inherit${at}`} of={tier} />
      ))}
    </Row>
    {GENE_LINKS.map(link)}
    {SLOTS.map((at) => (
      <Use name={`Gene${at - 1}`} of={slot} x={cornerOf(at)[0]} y={cornerOf(at)[1]} />
    ))}
    <Line style="fine" size={22} y={1106} width={660}>
      {{ sc: '击败魔王城的僵尸领主可以获得基因', en: 'Beat the zombie lords of Demon City to win genes' }}
    </Line>
    <Row y={1180} width={688} gap={40} justify="center">
      <Button name="BtnAddition" kind="blue" width={280}>
        {{ sc: '基因加成', en: 'Bonuses' }}
      </Button>
      <Stack>
        <Button name="BtnCompound" width={280}>
          {{ sc: '基因合成', en: 'Combine' }}
        </Button>
        <RedPoint name="RedPoint" />
      </Stack>
    </Row>
  </Component>
);
