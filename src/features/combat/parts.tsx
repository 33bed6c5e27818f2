import { Caption, Cell, Component, Image, type Kids, Line, Loader, type Say, Spine, Stack, TimeLeft } from '#uic';
import type { SignName } from '../../../art/theme';

/** An item's slot with the mark of a first clear. */
export const RewardCell = ({ size }: { size: number }) => (
  <Component width={size} height={size}>
    <Cell name="Cell" width={size} height={size} />
    <Stack name="First" x={-4} y={-8} width={Math.round(size * 0.78)} height={30} skin="bandRed" touch={false}>
      <Line style="level" size={20} height={26} width={Math.round(size * 0.7)}>
        {{ sc: '首通', en: 'First' }}
      </Line>
    </Stack>
  </Component>
);

/** A round button at the edge of a banner, with its caption. */
export const SideButton = ({ name, sign, children }: { name: string; sign: SignName; children: Say }) => (
  <Component name={name} kind="button" width={120} height={112} opaque>
    <Image skin="entry" x={18} y={0} width={84} height={84} />
    <Image sign={sign} size={64} x={28} y={8} />
    <Caption x={8} y={78} width={104}>
      {children}
    </Caption>
  </Component>
);

/** The picture at the top of an activity's window, with a place for its figure and the time that is left. */
export const Poster = ({ src, timer, children }: { src: string; timer: string; children?: Kids }) => (
  <Stack width={648} height={380}>
    <Loader src={`loader/icon/activity_combat/${src}`} width={648} height={380} fill="stretch" />
    <Spine name="SpineShow" x={290} y={200} />
    <TimeLeft name={timer} x={16} y={16} width={200} />
    {children}
  </Stack>
);
