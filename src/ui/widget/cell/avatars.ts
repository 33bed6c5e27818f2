import type { Fields, PB_RoleInfo } from '#proto';
import type { Texture } from 'pixi.js';
import { Singleton } from '../../../core/base/Singleton';
import { ENUM_OBJ } from '../../../core/pool/ObjectPool';
import { DataHelper } from '../../../core/text/DataHelper';
import { ResManager } from '../../res/ResManager';
import { ResPath } from '../../res/ResPath';

/** What is shown of a player beside the name. */
export class AvatarData {
  readonly avatarUrl: string;

  /** `headPicId` 0 stands for the player's own picture at `avatarUrl`, which messages bring as bytes. */
  constructor(
    readonly headPicId = 0,
    readonly level = 0,
    avatarUrl: string | Uint8Array = '',
    readonly headFrameId = 0,
  ) {
    this.avatarUrl = typeof avatarUrl === 'string' ? avatarUrl : DataHelper.BytesToString(avatarUrl);
  }
}

/** A player as a message names one; any of it may be missing. */
export type PlayerInfo = Fields<PB_RoleInfo> | null | undefined;

export const avatarOf = (player: PlayerInfo): AvatarData =>
  new AvatarData(player?.headPicId ?? 0, player?.level ?? 0, player?.headChar ?? '', player?.headFrame ?? 0);

export const playerName = (player: PlayerInfo): string => DataHelper.BytesToString(player?.name);

/** The players' own pictures, by their address. One that was loaded serves every head for as long as the client runs. */
export class Avatars extends Singleton {
  readonly pictures = new Map<string, Texture>();

  /** Calls `show` with the picture, at once or later; not at all when it does not come. */
  get(address: string, show: (picture: Texture) => void): void {
    const known = this.pictures.get(address);
    if (known) {
      show(known);
      return;
    }
    ResManager.Inst().LoadOutSprite(ENUM_OBJ.AVATAR_WX, ResPath.WxAvatar(address), (picture) => {
      this.pictures.set(address, picture);
      show(picture);
    });
  }
}
