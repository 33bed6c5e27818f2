import { UiObject } from './UiObject';

/**
 * Moves, scales, shows and hides several objects at once. They stay children of the component by name and count their
 * place from its corner, while their nodes stand below the group's.
 */
export class UiGroup extends UiObject {
  readonly members: UiObject[] = [];

  /** Takes an object in without moving it on the screen. */
  take(member: UiObject): void {
    const { x, y } = member;
    this.members.push(member);
    member.group = this;
    this.node.addChild(member.node);
    member.setPosition(x, y);
  }
}
