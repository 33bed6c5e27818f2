/*
 * Shows a player's head and its frame, each chosen anew by `SetData`. The head is either the
 * picture at an address, which `Avatars` may deliver later, or one of the game's own, which is set
 * at once.
 */
import type { Texture } from 'pixi.js';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { RoleData } from '../../../core/model/RoleData';
import { BaseItem } from '../../list/BaseItem';
import { EGLoader } from '../../res/EGLoader';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';
import { type AvatarData, Avatars } from './avatars';

/** A player's picture in its frame. */
@widget('CommonItem', 'HeadItem')
export class HeadItem extends BaseItem {
  override readonly viewNode = nodes({ Head: EGLoader, HeadFrame: EGLoader });
  /** The address whose picture is wanted now: a list may give this head to another player meanwhile. */
  private address = '';

  override SetData(avatar: AvatarData): void {
    super.SetData(avatar);
    const { headPicId, avatarUrl, headFrameId } = avatar;
    // The address counts only with `headPicId` 0; `AvatarCell` goes by the address first, whatever
    // the id.
    if (headPicId === 0 && avatarUrl) {
      this.address = avatarUrl;
      Avatars.Inst().get(avatarUrl, (picture) => {
        if (this.address === avatarUrl) this.SeSpriteFrame(picture);
      });
    } else {
      this.setDefaut(headPicId);
    }
    this.SetHeadFrame(headFrameId);
  }

  /** One of the game's own pictures. */
  setDefaut(headPicId: number): void {
    // Clearing it makes a picture still on its way fail the comparison in `SetData`, so it can't
    // replace this icon.
    this.address = '';
    const row = RoleData.Inst().CfgRoleHeadIcon(headPicId);
    if (row) UH.SetIcon(this.viewNode.Head, row.head_id, ICON_TYPE.HEADICON);
    else UH.SpriteName(this.viewNode.Head, 'CommonItem', 'TouXiangDaXiao');
  }

  SeSpriteFrame(picture: Texture): void {
    if (!this.isDisposed) this.viewNode.Head.SetTexture(picture);
  }

  /** Everybody has frame 1. */
  SetHeadFrame(frameId: number): void {
    // Ids below 1 are raised, so 0 asks for row 1.
    const row = RoleData.Inst().CfgRoleHeadFrame(Math.max(1, frameId));
    UH.SetIcon(this.viewNode.HeadFrame, row?.res_id, ICON_TYPE.HEADFRAME);
  }
}
