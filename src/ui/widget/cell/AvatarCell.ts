/*
 * Shows a player's level and one of three pictures: the one at `avatarUrl`, else the icon of
 * `headPicId`, else icon '1'. A picture from an address comes through `Avatars`, perhaps later, so
 * the cell remembers which address it wants and checks it on arrival.
 */
import type { Texture } from 'pixi.js';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { BaseItem } from '../../list/BaseItem';
import { EGLoader } from '../../res/EGLoader';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';
import { type AvatarData, Avatars } from './avatars';

/** A player's picture with the level. */
@widget('CommonItem', 'AvatarCell')
export class AvatarCell extends BaseItem {
  /** The players' own pictures, which all heads share. */
  static get pool_avatarSp(): ReadonlyMap<string, Texture> {
    return Avatars.Inst().pictures;
  }

  override readonly viewNode = nodes({ HeadFrame: EGLoader, Head: EGLoader, LevelShow: UiText, GpLevel: UiObject });
  private address = '';

  override SetData(avatar: AvatarData): void {
    super.SetData(avatar);
    const { headPicId, level, avatarUrl } = avatar;
    // Level 0, the default in `AvatarData`, hides the whole level group.
    this.viewNode.GpLevel.visible = level > 0;
    UH.SetText(this.viewNode.LevelShow, Format(Language.Hero.lv, level));
    this.address = avatarUrl;
    if (avatarUrl) {
      // It stays if the picture does not come.
      this.DefaultShow();
      Avatars.Inst().get(avatarUrl, (picture) => {
        // If the cell is given A and then B, a late A no longer matches and is dropped.
        if (this.address === avatarUrl) this.SeSpriteFrame(picture);
      });
    } else if (headPicId) {
      UH.SetIcon(this.viewNode.Head, headPicId, ICON_TYPE.ROLE);
    } else {
      this.DefaultShow();
    }
  }

  DefaultShow(): void {
    UH.SetIcon(this.viewNode.Head, '1', ICON_TYPE.ROLE);
  }

  SeSpriteFrame(picture: Texture): void {
    // The picture may arrive after the cell was disposed of.
    if (!this.isDisposed) this.viewNode.Head.SetTexture(picture);
  }
}
