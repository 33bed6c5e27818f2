import { ICON_TYPE } from '../../../core/enums/Icons';
import { Chance } from '../../../engine/Random';
import { tween, TweenGroup } from '../../../engine/Tween';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { widget } from '../../../ui/view/extensions';
import { nodes } from '../../../ui/view/nodes';
import { UiText } from '../../../uikit/UiText';

/** Pixels a second, sideways. */
const SPEED = 300;
const JUMP = 300;
/** The part of the way, and of the time, that goes up. */
const RISE = 0.3;
/** Seconds for which the amount is shown. */
const LINGER = 0.2;

/** A coin that jumps out of a point, lands, and turns into its worth. */
@widget('CommonWidgets', 'FlyIcon')
export class FlyIcon extends BaseItem {
  override readonly viewNode = nodes({ IconShow: EGLoader, ValueShow: UiText });
  private readonly flight = new TweenGroup();

  PlayTween(value: number, x: number, y: number, icon: number | string): void {
    const { IconShow, ValueShow } = this.viewNode;
    const group = this.flight;
    const chance = Chance.I.looks;
    const start = x - 10 + chance.next() * 21;
    const distance = chance.whole(100, 399);
    const land = [x + (chance.next() < 0.5 ? -distance : distance), y - chance.whole(0, 44)] as const;
    const peak = [start + RISE * (land[0] - start), y - JUMP - chance.whole(0, 44)];
    const time = distance / SPEED;

    group.kill();
    UH.SetIcon(IconShow, icon, ICON_TYPE.ITEM);
    UH.SetText(ValueShow, '');
    this.visible = IconShow.visible = true;
    this.setPosition(start, y);

    const onUpdate = (to: number, { values }: { values: number[] }): void => this.setPosition(to, values[1] ?? y);
    const landed = (): void => {
      IconShow.visible = false;
      UH.SetText(ValueShow, `+${value}`);
      tween({ from: 0, to: 1, time: LINGER, group, onDone: () => (this.visible = false) });
    };
    const fall = (): unknown =>
      tween({ from: peak, to: land, time: (1 - RISE) * time, ease: 'bounceOut', group, onUpdate, onDone: landed });
    tween({ from: [start, y], to: peak, time: RISE * time, ease: 'sineOut', group, onUpdate, onDone: fall });
  }

  override onDisable(): void {
    this.flight.kill();
  }
}
