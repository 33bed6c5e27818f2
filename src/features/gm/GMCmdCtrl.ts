import { PB_CSGMCommand, PB_SCGMCommand } from '#proto';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { bit } from '../../core/util/bit';

/** The testers' commands. The server takes them only with its development settings. */
export class GMCmdCtrl extends BaseCtrl {
  override MsgCfg() {
    return [
      on(PB_SCGMCommand, ({ type, result }) =>
        console.log(`Recv GM Cmd Resut=${bit.Uint8ArrayToString(result)},Type=${bit.Uint8ArrayToString(type)}`),
      ),
    ];
  }

  SendGMCommand(key: string, params: string): void {
    this.SendToServer(
      PB_CSGMCommand.create({ type: bit.StringToUint8Array(key), command: bit.StringToUint8Array(params) }),
    );
    console.log(`Send GM Cmd Type=${key},params=${params}`);
  }

  /** Behind the panel's test button: a developer puts here what is to be tried out. */
  TestFunction(_text: string): void {}
}
