import { ARENA_MAP_COL } from '../../../battle/state/BattleConst';
import { MAX_IN_FIGHT_HERO_COUNT } from '../../../core/enums/Arena';
import { HeroData } from '../../../core/model/HeroData';
import { heroRow } from '../../../core/model/heroRows';
import type { Vec } from '../../../engine/geometry';
import type { Tween } from '../../../engine/Tween';
import { BaseItem } from '../../../ui/list/BaseItem';
import { UH } from '../../../ui/res/UIHelper';
import { addItem } from '../../../ui/view/addItem';
import { glide } from '../../../ui/view/motion';
import { nodes, slots } from '../../../ui/view/nodes';
import { UiObject } from '../../../uikit/UiObject';
import { CARD_NODES, showHeroCard } from '../../HeroCard';
import { ArenaData } from '../ArenaData';
import type { HeroNode } from '../ArenaTables';
import { SLOT } from './slots';

export enum PutResult {
  NoHero = -2,
  Duplicate,
  Full,
  Placed,
}

/** What the page decides for its grid. */
export interface GridOwner {
  /** False when the line-up is locked; the player has been told then. */
  mayChange(): boolean;
  onTap(item: ArenaReadHeroInFightItem): void;
  onDrop(): void;
}

const SLOTS = Array.from({ length: MAX_IN_FIGHT_HERO_COUNT }, (_, slot) => slot);
const MOVE = 0.2;
const BETWEEN_HOPS = 0.03;
/** Drawing orders of the hero that is dragged, and of the one that makes way for it. */
const DRAGGED = 18;
const MAKING_WAY = 17;

const placeOf = (slot: number): Vec => ({
  x: SLOT.x + SLOT.width * (slot % ARENA_MAP_COL),
  y: SLOT.y + SLOT.height * Math.floor(slot / ARENA_MAP_COL),
});

function slotAt({ x, y }: Readonly<Vec>): number | undefined {
  const isNear = (at: Vec): boolean => Math.abs(at.x - x) <= SLOT.width / 2 && Math.abs(at.y - y) <= SLOT.height / 2;
  return SLOTS.find((slot) => isNear(placeOf(slot)));
}

/** A hero in its slot. */
export class ArenaReadHeroInFightItem extends BaseItem {
  override readonly viewNode = nodes(CARD_NODES);
  ij = 0;
  info: HeroNode = { heroId: 0, heroLevel: 0 };
  private moving: Tween | undefined;

  get score(): number {
    const color = heroRow(this.info.heroId)?.hero_color ?? 0;
    return HeroData.Inst().GetHeroIntegralLevelCfg(color, ArenaData.Inst().LevelOf(this.info))?.hero_integral ?? 0;
  }

  override SetData(info: HeroNode): void {
    this.info = info;
    showHeroCard(this.viewNode, info.heroId, ArenaData.Inst().LevelOf(info));
    // It stands on its colour, not in a card.
    UH.SpriteName(this.viewNode.BG, 'ArenaReady', `Spot${heroRow(info.heroId)?.hero_color}`);
  }

  /** A move that is cut short by the next one never tells its end. */
  MovePos(to: Readonly<Vec>, done: () => void): void {
    this.stopMove();
    this.moving = glide(this, to, MOVE, done, 'sineOut');
  }

  get isMoving(): boolean {
    return this.moving?.isRunning === true;
  }

  stopMove(): void {
    this.moving?.kill();
  }

  get isHopping(): boolean {
    return this.getTransition('hop')?.playing === true;
  }

  hop(delay = 0): void {
    this.getTransition('hop')?.play(undefined, 1, delay);
  }

  stopHop(): void {
    this.getTransition('hop')?.stop();
  }
}

/** The 3 × 6 slots of the line-up, as they stand on the board. Heroes can be dragged from one to another. */
export class ArenaReadHeroBattleArray extends BaseItem {
  override readonly viewNode = nodes({ Sign: slots(UiObject, MAX_IN_FIGHT_HERO_COUNT) });
  owner: GridOwner | undefined;
  private readonly bySlot = new Map<number, ArenaReadHeroInFightItem>();
  private readonly idle: ArenaReadHeroInFightItem[] = [];

  get items(): ArenaReadHeroInFightItem[] {
    return [...this.bySlot.values()];
  }

  /** By slot, with id and level 0 for an empty one. */
  get lineUp(): HeroNode[] {
    return SLOTS.map((slot) => this.GetHero(slot)?.info ?? { heroId: 0, heroLevel: 0 });
  }

  /** A dropped hero is on its way. */
  get swaping(): boolean {
    return this.items.some((item) => item.isMoving);
  }

  GetHero(slot: number): ArenaReadHeroInFightItem | undefined {
    return this.bySlot.get(slot);
  }

  GetScore(): number {
    return this.items.reduce((sum, { score }) => sum + score, 0);
  }

  /** An own hero and the lent one of its kind are two. */
  IsInFight({ heroId, heroLevel }: HeroNode): boolean {
    return this.items.some(({ info }) => info.heroId === heroId && info.heroLevel === heroLevel);
  }

  IsCanPut({ heroId }: HeroNode): boolean {
    return this.items.every(({ info }) => info.heroId !== heroId);
  }

  PutHero(hero: HeroNode, slot = SLOTS.find((one) => !this.bySlot.has(one))): PutResult {
    if (hero.heroId === 0) return PutResult.NoHero;
    if (slot === undefined || this.bySlot.has(slot)) return PutResult.Full;
    if (!this.IsCanPut(hero)) return PutResult.Duplicate;
    const item = this.idle.pop() ?? this.makeItem();
    const { x, y } = placeOf(slot);
    item.visible = item.draggable = true;
    item.setPosition(x, y);
    item.SetData(hero);
    // Those that are placed together hop one after the other.
    item.hop(this.items.filter(({ isHopping }) => isHopping).length * BETWEEN_HOPS);
    this.record(item, slot);
    this.showSigns();
    return PutResult.Placed;
  }

  RemoveHeroItem(slot: number): void {
    const item = this.bySlot.get(slot);
    if (!item) return;
    this.bySlot.delete(slot);
    item.stopMove();
    item.stopHop();
    item.stopDrag();
    item.sortingOrder = 0;
    item.visible = item.draggable = false;
    this.idle.push(item);
    this.showSigns();
  }

  /** Onto another hero they change places; without a target the hero goes back. */
  SwapHero(from: number, to = from): void {
    const item = this.bySlot.get(from);
    const other = to === from ? undefined : this.bySlot.get(to);
    if (!item) return;
    this.bySlot.delete(from);
    this.move(item, to, DRAGGED);
    if (other) this.move(other, from, MAKING_WAY);
    this.showSigns();
  }

  /** Free places wait for a plant. */
  private showSigns(): void {
    for (const [slot, sign] of this.viewNode.Sign.entries()) sign.visible = !this.bySlot.has(slot);
  }

  private move(item: ArenaReadHeroInFightItem, slot: number, order: number): void {
    this.record(item, slot);
    item.sortingOrder = order;
    item.MovePos(placeOf(slot), () => {
      item.sortingOrder = 0;
      item.hop();
    });
  }

  private record(item: ArenaReadHeroInFightItem, slot: number): void {
    item.ij = slot;
    this.bySlot.set(slot, item);
  }

  private makeItem(): ArenaReadHeroInFightItem {
    const item = addItem(this, 'ArenaReady/InFightHeroItem', ArenaReadHeroInFightItem);
    item.onFreeClick(() => this.swaping || this.owner?.onTap(item));
    item.events.on('dragStart', () => {
      if (!this.owner?.mayChange()) return item.stopDrag();
      item.stopMove();
      item.sortingOrder = DRAGGED;
    });
    item.events.on('dragEnd', () => {
      this.SwapHero(item.ij, slotAt(item));
      this.owner?.onDrop();
    });
    return item;
  }
}
