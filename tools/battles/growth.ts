import { FEATURES } from '#features';
import { type Message, PB_CSBattleRet, PB_CSHeroReq, PB_MainFBOper } from '#proto';
import { FIRST_HEROES } from '../../config/ids';
import { mainBattle } from '../../server/features/mainline/mainBattle';
import { heroOf } from '../../server/role/heroes';
import { boxesOf, roundsOf } from '../../server/role/mainline';
import { Out } from '../../server/role/Out';
import { Registry } from '../../server/role/Registry';
import { Role } from '../../server/role/Role';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { registerMessages } from '../../src/core/net/messageIds';
import { classOf } from '../../src/core/net/MsgId';
import { Random } from '../../src/engine/Random';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';

/**
 * The levels of the first heroes for a player who has won all stages before, once each, opened their boxes and spent
 * everything on whoever was the lowest. The server itself decides what there is and what it costs.
 */
export function levelsAt(stage: number): Map<number, number> {
  registerMessages();
  // The genes that boxes draw must not change whose pieces the battles draw.
  const [ofBattles, ofBoxes] = [new Random(1), new Random(2)];
  let chance = ofBattles;
  const now = Date.UTC(2027, 2, 1) / 1000;
  const features = new Registry(FEATURES);
  const role = new Role(
    { id: 1, account: 'grown', server: 1, createTime: now, lastLogin: now, day: now, parts: {} },
    {
      now,
      openTime: now,
      gm: false,
      tutorial: false,
      chance: () => chance.next(),
      features,
      others: () => [],
      change() {},
    },
  );
  const out = new Out();
  const ask = (request: Message): void =>
    features.requests.get(classOf(request))?.forEach(({ answer }) => answer(role, request, out));
  const level = (id: number): number => heroOf(role, id)?.heroLevel ?? 0;
  for (let won = 1; won < stage; won++) {
    const rounds = roundsOf(won);
    chance = ofBattles;
    mainBattle(
      role,
      { win: true, stage: won, rounds, paidRounds: 0, again: false, message: PB_CSBattleRet.create() },
      out,
    );
    chance = ofBoxes;
    for (const { seq } of boxesOf(won))
      ask(PB_MainFBOper.create({ operType: MainFBReqType.fetch_box, operParam: [seq] }));
    for (let raised = true; raised;) {
      raised = false;
      for (const id of [...FIRST_HEROES].sort((a, b) => level(a) - level(b))) {
        const before = level(id);
        ask(PB_CSHeroReq.create({ reqType: HeroReqType.HERO_UP, paramList: [id] }));
        raised ||= level(id) > before;
      }
    }
  }
  return new Map(FIRST_HEROES.map((id) => [id, level(id)]));
}
