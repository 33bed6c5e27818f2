import type { Message } from '#proto';
import { Cfg } from '../../src/core/config/Cfg';
import { Views } from '../../src/core/mod/Views';
import { NetManager } from '../../src/core/net/NetManager';
import { NodePlatform } from '../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../src/engine/platform/Platform';
import { Time } from '../../src/engine/Time';
import { newWorld, provide } from '../../src/engine/World';

/** What the client has shown and sent since it was started. */
export interface BareClient {
  /** The names of the views, and the texts that floated. */
  shown: string[];
  params: unknown[];
  sent: Message[];
}

class Net extends NetManager {
  constructor(private readonly sent: Message[]) {
    super();
  }

  override SendProtoBuf(message: Message): boolean {
    this.sent.push(message);
    return true;
  }
}

/** A fresh client with a few small tables: only the rows and columns that a test needs. */
export function startBareClient(
  tables: Readonly<Record<string, object>> = {},
  storage = new NodePlatform().storage,
): BareClient {
  newWorld();
  setPlatform(new NodePlatform({ storage }));
  Time.I.setWall(1_800_000_000_000);
  for (const [name, table] of Object.entries(tables)) Reflect.set(Cfg, name, table);
  const client: BareClient = { shown: [], params: [], sent: [] };
  provide<NetManager>(NetManager, new Net(client.sent));
  const views = Views.Inst();
  views.Center = (text) => client.shown.push(text);
  views.ItemNotEnoughNotice = (itemId) => client.shown.push(`lacking ${itemId}`);
  views.OpenView = (view, ...param) => {
    client.shown.push(view);
    client.params.push(param[0]);
  };
  return client;
}
