import { colorText } from '../../core/enums/Colors';
import type { ICON_TYPE } from '../../core/enums/Icons';
import { plainNumber } from '../../core/text/plainNumber';
import { TextHelper } from '../../core/text/TextHelper';
import { DEFAULT_SCREEN_H, DEFAULT_SCREEN_W } from '../../core/util/CfgCommon';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { Stage } from '../../engine/Stage';
import type { UiObject } from '../../uikit/UiObject';
import { UiRoot } from '../../uikit/UiRoot';
import { UiText } from '../../uikit/UiText';
import type { EGLoader } from './EGLoader';
import { IconGeterFuncs } from './icons';
import { SpriteMaterial } from './SpriteMaterial';

/** Puts texts, pictures and fonts on UI objects. What is shown already is not set again. */
export class UH {
  /** In a rich text the colour becomes part of the text, elsewhere the object's. */
  static SetText(target: UiObject | null | undefined, value: string | number | null | undefined, color?: number): void {
    if (!target) return;
    let text = typeof value === 'number' ? plainNumber(value) : (value ?? '');
    if (color !== undefined && target instanceof UiText && target.rich)
      text = TextHelper.ColorStr(text, colorText(color));
    else if (color !== undefined) target.color = color;
    if (target.text !== text) target.text = text;
  }

  static SetIcon(
    loader: EGLoader,
    id: number | string | null | undefined,
    kind: ICON_TYPE,
    onLoaded?: () => void,
    clearOld = false,
  ): void {
    if (id !== null && id !== undefined) loader.SetIcon(IconGeterFuncs[kind](id), onLoaded, clearOld);
  }

  /** Shows a picture of a UI package. */
  static SpriteName(object: UiObject, packageName: string, item: string): void {
    UH.SpriteNameLoader(object, `${packageName}/${item}`);
  }

  static SpriteNameLoader(object: UiObject, address: string): void {
    if (object.icon !== address) object.icon = address;
  }

  /** The small picture of an item for prices. */
  static GoldIcon(object: UiObject, itemId: number | string): void {
    UH.SpriteName(object, 'CommonAtlas', `Item${itemId}`);
  }

  /** One of two places. */
  static ActivatorPosition(object: UiObject, first: boolean, x1: number, y1: number, x2: number, y2: number): void {
    object.setPosition(first ? x1 : x2, first ? y1 : y2);
  }

  /** Letters out of a UI package, such as the numbers of the battle. */
  static FontName(label: UiText, packageName: string, item: string): void {
    label.font = `${packageName}/${item}`;
  }

  /** How the design stands in the window: the page's pixels in one of its units, and the room beside it. */
  static GetScreenAdapter(): { scale: number; offsetX: number; offsetY: number } {
    const { width, height } = UiRoot.I;
    const scale = Stage.I.pagePixels;
    return {
      scale,
      offsetX: ((width - DEFAULT_SCREEN_W) / 2) * scale,
      offsetY: ((DEFAULT_SCREEN_H - height) / 2) * scale,
    };
  }

  static SetSpriteMatName(node: Node, name: string): void {
    node.get(SpriteMaterial)?.setMaterialName(name);
  }

  static SetSpriteMatActive(node: Node, on: boolean): void {
    const material = node.get(SpriteMaterial);
    if (material) material.active = on;
  }

  /** Makes a full-screen animation cover a screen of another shape. */
  static reSizeByParent(node: Node, anchor?: Readonly<Vec>, position: Readonly<Vec> = { x: 0, y: 0 }): void {
    if (anchor) node.setAnchor(anchor.x, anchor.y);
    node.setPosition(position.x, position.y);
    const { width, height } = UiRoot.I;
    const wide = width / DEFAULT_SCREEN_W;
    const high = height / DEFAULT_SCREEN_H;
    if (wide !== high) node.setScale(Math.max(wide, high));
  }
}
