/*
 * Holds the generated message classes against two references: the server's list in protocol.txt
 * and the schema files in proto, which protobufjs reads on its own. Names and ids are compared
 * first, then exact bytes, for a few fixed messages and for many random ones. The last tests cover
 * reading: fields that were not sent, fields that are unknown, and packed numbers.
 */
import * as proto from '#proto';
import { readdirSync, readFileSync } from 'node:fs';
import protobuf from 'protobufjs';
import { expect, test } from 'vitest';
import { registerMessages } from '../../../src/core/net/messageIds';
import { MsgId } from '../../../src/core/net/MsgId';
import { ProtocolHelper } from '../../../src/core/net/ProtocolHelper';
import { Random } from '../../../src/engine/Random';

/**
 * Message and present are taken out because they are no message classes, and the tests below walk
 * over everything that remains.
 */
const { Message: _Message, present, ...classes } = proto;
const types: Readonly<Record<string, proto.MessageClass>> = classes;
const schema = new protobuf.Root();
// Without keepCase protobufjs would turn the names of fields into camel case, and they could
// differ from those of the classes.
schema.loadSync(
  readdirSync('proto').map((file) => `proto/${file}`),
  { keepCase: true },
);
registerMessages();

/** The game server's own list: an id or "-", the message, and for those it sends the one controller that handles it. */
const protocol = readFileSync('test/rules/net/protocol.txt', 'utf8')
  .trim()
  .split('\n')
  .map((line) => line.split(' '));

test('every message of the protocol has its class and its id, and there is no other', () => {
  // Both the exported name and the name of the class itself are listed, so a class exported under
  // a wrong name fails too.
  const found = Object.entries(types).map(([name, type]) => `${type.MsgId ?? '-'} ${name} ${type.name}`);
  const listed = protocol.map(([id, name]) => `${id} ${name} ${name}`);
  expect(found.sort(), 'those of protocol.txt beside this file').toEqual(listed.sort());
  for (const [id, name = ''] of protocol) if (id !== '-') expect(MsgId.GetMsgClass(Number(id))).toBe(types[name]);
});

test('messages travel as they always have', () => {
  const { PB_CSLoginToAccount, PB_SCRoleInfoAck, PB_CSBattleRet, PB_CSFirstRechargeOper, PB_SCHeroInfo } = proto;
  const text = (value: string): Uint8Array => new TextEncoder().encode(value);
  // A frame is a length and an id, four bytes each with the lowest first, then the body. The
  // length counts the id but not itself: the empty message gives 4. A zero that was given is
  // written, as sendReason shows with 1000, and lists repeat their tag for each number.
  const frames = [
    PB_CSFirstRechargeOper.create(),
    PB_CSLoginToAccount.create({
      loginTime: 1_800_000_000_000,
      loginStr: 'ann',
      pname: 'ann',
      server: 3,
      platSpid: -7,
    }),
    PB_SCRoleInfoAck.create({
      token: text('t0'),
      sendReason: 0,
      roleinfo: { roleId: 100001, name: text('安'), level: 2 },
      curExp: 5e9,
      fightList: [1, 2, 3, 4],
    }),
    PB_SCHeroInfo.create({ sendType: 1, heroList: [{ heroId: 300, geneId: [0, 7] }, {}] }),
    PB_CSBattleRet.create({
      battleResult: 1,
      battleParam: [7],
      roundList: [{ totalTime: 1.5, monsterList: [{ id: 9, attackList: [{ heroIndex: 1, damage: 0.5 }] }] }],
    }),
  ].map((message) => Buffer.from(new ProtocolHelper().handlePackageData(message)).toString('hex'));
  expect(frames).toMatchInlineSnapshot(`
    [
      "0400000081060000",
      "24000000901b000009000000c585317a421203616e6e1a03616e6e200328f9ffffffffffffffff01",
      "28000000780500000a02743010001a0b08a18d061203e5ae89200221000000205fa0f2413801380238033804",
      "11000000e50700000801120708ac02180018071200",
      "24000000da070000080120072a1a09000000000000f83f1a0f08091a0b080119000000000000e03f",
    ]
  `);
});

test('every message is read and written as the schema says', () => {
  // The fixed seed gives the same messages in each run, so a failure can be repeated.
  const random = new Random(7);
  const scalars: Readonly<Record<string, () => unknown>> = {
    int32: () => random.whole(-(2 ** 31), 2 ** 31 - 1),
    uint32: () => random.whole(0, 2 ** 32 - 1),
    // Eighths of whole numbers below this size are exact in a double.
    double: () => random.whole(0, 2 ** 50) / 8,
    bool: () => random.next() < 0.5,
    string: () => ['', 'ann', '安 🌻'][random.whole(0, 2)],
    bytes: () => new Uint8Array([random.whole(0, 255), 0]),
  };
  const valueOf = (field: protobuf.Field): unknown =>
    field.resolvedType instanceof protobuf.Type ? fill(field.resolvedType) : scalars[field.type]?.();
  const fill = (type: protobuf.Type): Record<string, unknown> => {
    // About a fifth of the fields is left out, so absent fields are tested along with present
    // ones.
    const fields = type.fieldsArray.filter(() => random.next() < 0.8);
    return Object.fromEntries(
      fields.map((field) => {
        // This comes before valueOf, since protobufjs fills in resolvedType when a field is
        // resolved.
        const { repeated } = field.resolve();
        return [
          field.name,
          repeated ? Array.from({ length: random.whole(0, 3) }, () => valueOf(field)) : valueOf(field),
        ];
      }),
    );
  };
  for (const [name, type] of Object.entries(types)) {
    const reference = schema.lookupType(name);
    for (let i = 0; i < 5; i++) {
      const fields = fill(reference);
      const message = type.create(fields);
      const bytes = type.encode(message);
      const expected = reference.encode(reference.create(fields)).finish();
      expect(Buffer.from(bytes).toString('hex'), name).toBe(Buffer.from(expected).toString('hex'));
      expect(type.decode(bytes), name).toEqual(message);
    }
  }
});

test('a partial message says which fields it brings, and the others read as nothing', () => {
  // A null counts as not given, while the 0 of mainFbLevel is kept as something the message
  // brings.
  const role = proto.PB_SCRoleInfoAck.decode(
    proto.PB_SCRoleInfoAck.encode(proto.PB_SCRoleInfoAck.create({ sendReason: 1, mainFbLevel: 0, curExp: null })),
  );
  expect(present(role)).toEqual({ sendReason: 1, mainFbLevel: 0 });
  expect([role.curExp, role.token.length, role.roleinfo, role.fightList]).toEqual([0, 0, null, []]);
});

test('a newer server may send more: unknown fields are skipped', () => {
  const { PB_SCBattleSpeed3, PB_SCHeroInfo, PB_SCTimeAck } = proto;
  // Here sendType has field number 1, which PB_SCTimeAck reads as its serverTime; the hero list is
  // skipped.
  const bytes = PB_SCHeroInfo.encode(PB_SCHeroInfo.create({ sendType: 4, heroList: [{ heroId: 1 }] }));
  expect(PB_SCBattleSpeed3.decode(bytes)).toEqual(PB_SCBattleSpeed3.create());
  expect(PB_SCTimeAck.decode(bytes)).toEqual(PB_SCTimeAck.create({ serverTime: 4 }));
  // Numbers packed into one run, as other encoders write them.
  expect(proto.PB_SCTodayGainInfo.decode(new Uint8Array([0x12, 3, 1, 0xac, 2])).param).toEqual([1, 300]);
});
