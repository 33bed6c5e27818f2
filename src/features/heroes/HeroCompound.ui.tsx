/*
 * Lays out the merge preview: a popup with a note and a virtual list, which repeats one row per
 * stage. HeroCompoundViewView finds the nodes by the names given here, so a rename has to be made
 * on both sides.
 */
import { Component, Image, Line, List, Loader, Popup } from '#uic';
import { Star } from './parts';

export const StarItem = () => <Star />;

/**
 * Icon lies within Plate on the same middle: 16 + 116 / 2 and 24 + 100 / 2 both give 74.
 */
export const CompoundItem = () => (
  <Component width={608} height={124}>
    <Image name="Bg" skin="board" width="100%" height="100%" />
    <Loader name="Plate" x={16} size={116} />
    <Loader name="Icon" x={24} size={100} />
    <List
      name="StarList"
      item={StarItem}
      layout="row"
      scroll="none"
      select="none"
      x={150}
      y={18}
      width={240}
      height={40}
    />
    <Line name="Attr" size={30} x={152} y={62} width={260} height={42} align="left" />
    <Image name="Arrow" sign="arrowUp" x={410} size={40} />
    <Line name="Times" style="good" size={28} x={454} width={144} align="left" />
  </Component>
);

export const HeroCompoundView = () => (
  <Popup title={{ sc: '合成预览', en: 'Merge Preview' }} width={680} height={1050} gap={8} padding={[70, 36, 44, 36]}>
    <Line style="note" size={24} width={600} height={50}>
      {{ sc: '三个相同的英雄合成更强的一个', en: 'Three alike merge into a stronger one' }}
    </Line>
    <List name="List" item={CompoundItem} select="none" grow virtual />
  </Popup>
);
