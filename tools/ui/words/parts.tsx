import { type ButtonKind, type SkinName, text, type TextName } from '../../../art/theme';
import type { Common, Kids, RootProps, Say, TextProps, UiNode } from './node';
import { Column, Component, Image, Input, List, Loader, Row, Stack, Text, Use } from './primitives';
import { Leaves } from './scenery';

// The parts that most screens are made of. The components behind them stand in src/ui/common.

interface ViewProps extends Omit<RootProps, 'width' | 'height'> {
  children?: Kids;
}

/** A whole screen. What stands in it keeps to the edges that its layout gives it when the screen has another shape. */
export const View = ({ layout = 'column', ...props }: ViewProps): UiNode => (
  <Component width={800} height={1600} layout={layout} {...props} />
);

interface PopupProps extends ViewProps {
  title?: Say;
  width?: number;
  height: number;
  /** `big` has a wooden frame; `plain` no band for a title. */
  frame?: 'normal' | 'big' | 'plain';
}

const FRAMES = {
  normal: { of: 'CommonBoard/CommonBoard3', padding: [92, 36, 44, 36] },
  big: { of: 'CommonBoard/CommonBoard2', padding: [104, 34, 40, 34] },
  plain: { of: 'CommonBoard/CommonBoard5', padding: [88, 36, 44, 36] },
} as const;

/** A window in the middle of the screen: its frame is the child `Board`, what stands in it is a column. */
export const Popup = ({
  title,
  width = 700,
  height,
  frame = 'normal',
  gap = 20,
  padding = FRAMES[frame].padding,
  align = 'center',
  justify = 'start',
  children,
  ...props
}: PopupProps): UiNode => (
  <Component width={800} height={1600} {...props}>
    <Use name="Board" of={FRAMES[frame].of} width={width} height={height} {...(title !== undefined && { title })} />
    <Column width={width} height={height} gap={gap} padding={padding} align={align} justify={justify}>
      {children}
    </Column>
  </Component>
);

/** A window with tabs and its panels fill the screen, unless they have less to show. */
const TALL = 1340;

/** A window with tabs: the child `Board` makes a panel for each. Panels are components of their own (`Panel`). */
export const TabWindow = ({
  title,
  height = TALL,
  children,
  ...props
}: ViewProps & { title?: Say; height?: number }): UiNode => (
  <Component width={800} height={1600} {...props}>
    <Use name="Board" of="CommonBoard/CommonBoard1" height={height} {...(title !== undefined && { title })} />
    {children}
  </Component>
);

/** What a tab of a `TabWindow` shows: as large as the screen, its content inside the window's frame. */
export const Panel = ({
  gap = 16,
  align = 'center',
  justify = 'start',
  height = TALL,
  children,
  ...props
}: ViewProps & { height?: number }): UiNode => (
  <Component width={800} height={1600} {...props}>
    <Column width={760} height={height} gap={gap} align={align} justify={justify} padding={[186, 34, 40, 34]}>
      {children}
    </Column>
  </Component>
);

interface ButtonProps extends Common {
  kind?: Lowercase<ButtonKind>;
  /** A small one. */
  mini?: boolean;
  /** A picture before the words, such as a price's coin; empty for one that code sets. */
  icon?: string;
  /** The page of a controller around it that a press switches to: { state: 'open' }. */
  switches?: Readonly<Record<string, string>>;
  children?: Say;
}

const capital = (kind: string): string => kind.charAt(0).toUpperCase() + kind.slice(1);

export const Button = ({ kind = 'orange', mini, icon, children, ...props }: ButtonProps): UiNode => (
  <Use
    of={`CommonButton/${mini ? 'Mini' : 'Button'}${capital(kind)}${icon === undefined ? '' : 'Icon'}`}
    {...props}
    {...(icon && { icon })}
    {...(children !== undefined && { title: children })}
  />
);

const SIGNS = ['close', 'back', 'help', 'plus', 'minus', 'max', 'min'] as const;
/** A small round button that shows a sign of the theme. */
export const SignButton = ({ sign, ...props }: Common & { sign: (typeof SIGNS)[number] }): UiNode => (
  <Use of={`CommonButton/Button${capital(sign)}`} {...props} />
);
export const Close = (props: Common): UiNode => <SignButton name="BtnClose" sign="close" {...props} />;

/** A box to tick, with what it is about. The child of the given name is the box. */
export const CheckBox = ({ children, ...props }: Common & { children?: Say; selected?: boolean }): UiNode => (
  <Use of="CommonButton/CheckBox" {...props} {...(children !== undefined && { title: children })} />
);

/** A heading on a coloured band. */
export const Title = ({
  skin = 'bandOrange',
  style = 'title',
  width = 420,
  height = 64,
  name,
  children,
  ...props
}: Omit<Common, 'width'> & { width?: number; skin?: SkinName; style?: TextName; children?: Say }): UiNode => (
  <Stack width={width} height={height} overflow {...props}>
    {skin === 'bandOrange' && <Leaves band={width} float />}
    <Image skin={skin} width="100%" height="100%" />
    <Text {...(name !== undefined && { name })} width="88%" style={style} align="center" single>
      {children}
    </Text>
  </Stack>
);

/** A progress bar. */
export const Bar = ({
  kind = 'green',
  ...props
}: Common & {
  kind?: 'green' | 'orange' | 'blue' | 'red' | 'purple';
  value?: number;
  max?: number;
  min?: number;
}): UiNode => <Use of={`CommonWidgets/Bar${capital(kind)}`} {...props} />;

/** An item's slot; code gives it the item. */
export const Cell = ({
  count = true,
  click = true,
  ...props
}: Common & { count?: boolean; click?: boolean }): UiNode => {
  const options = { ...(!count && { is_num: 0 }), ...(!click && { is_click: 0 }) };
  return <Use of="CommonItem/ItemCell" {...(!(count && click) && { data: options })} {...props} />;
};
export const HeroCell = (props: Common): UiNode => <Use of="CommonItem/HeroCell" {...props} />;
export const HeroItem = (props: Common): UiNode => <Use of="CommonItem/HeroItem" {...props} />;
export const Head = (props: Common): UiNode => <Use of="CommonItem/HeadItem" {...props} />;

/** How much the player has of something, with a plus button that code can show. */
export const Currency = (props: Common): UiNode => <Use of="CommonCurrency/CurrencyShow" {...props} />;
export const Experience = (props: Common): UiNode => <Use of="CommonCurrency/ExpShow" {...props} />;
/** Sits on the upper right corner of the `Stack` around it, unless it is placed. */
export const RedPoint = (props: Common): UiNode => <Use of="CommonWidgets/RedPoint" right={-8} y={-8} {...props} />;
/** A button that plays an advert for a reward. */
export const Advert = (props: Common): UiNode => <Use of="CommonWidgets/AdvertButton" {...props} />;
/** The picture behind a whole screen; code loads it with `loadBackground`. It takes the touches that miss all else. */
export const Backdrop = ({ name = 'bg' }: { name?: string }): UiNode => (
  <>
    <Component x={0} right={0} y={0} bottom={0} opaque />
    <Loader name={name} x={0} right={0} y={0} bottom={0} fill="cover" />
  </>
);
/** A text that counts down. On bright ground it needs a dark `plate`. */
export const Countdown = ({ plate, ...props }: Common & { title?: Say; plate?: boolean }): UiNode => (
  <Use of="CommonWidgets/TimeMeter" {...(plate && { pages: { plate: 'dark' } })} {...props} />
);
/** Where code plays effects by their id: a point, in the middle of a `Stack` for example. */
export const Effect = (props: Common): UiNode => <Use of="CommonItem/UIEffectShow" {...props} />;
/** Where code shows a skeletal animation: a point, too. */
export const Spine = (props: Common): UiNode => <Use of="CommonScreen/UISpineShow" {...props} />;
export const ComboBox = (props: Common): UiNode => <Use of="CommonComboBox/ComboBox" {...props} />;

/** A field that the player writes into. */
export const Field = ({
  name,
  width = 400,
  height = 64,
  ...props
}: Omit<Parameters<typeof Input>[0], 'width' | 'height'> & { width?: number; height?: number }): UiNode => (
  <Stack width={width} height={height} skin="input">
    <Input {...(name !== undefined && { name })} width={width - 36} height={height - 12} {...props} />
  </Stack>
);

/** A picture and a number, such as a price. */
export const Amount = ({
  icon,
  size = 40,
  name,
  style = 'body',
  children,
  ...props
}: Common & { icon: string; size?: number; style?: TextName; children?: Say }): UiNode => (
  <Row gap={6} {...props}>
    <Image src={icon} size={size} />
    <Text {...(name !== undefined && { name })} style={style}>
      {children}
    </Text>
  </Row>
);

/** One line of text in a box of a given width; letters get smaller where they would not fit. */
export const Line = ({ style = 'body', size = text[style].size, ...props }: TextProps): UiNode => (
  <Text style={style} size={size} height={Math.ceil(size * 1.4)} align="center" fit="shrink" single {...props} />
);

/** The name of an icon, on a dark strip: it stays readable over clouds and fences. */
export const Caption = ({
  name,
  width,
  children,
  ...place
}: Omit<Common, 'width' | 'height'> & { width: number; children?: Say }): UiNode => (
  <Stack width={width} height={28} skin="caption" touch={false} {...place}>
    <Line {...(name !== undefined && { name })} style="fine" size={22} width={width - 4} height={28}>
      {children}
    </Line>
  </Stack>
);

/** A progress bar without figures, from one milestone to the next. */
export const Span = ({
  width,
  height = 24,
  ...props
}: Omit<Common, 'width' | 'height'> & { width: number; height?: number }): UiNode => (
  <Component kind="progress" width={width} height={height} skin="trough" progress={{ title: 'none' }} {...props}>
    <Image name="bar" skin="barGreen" x={4} right={4} y={4} bottom={4} />
  </Component>
);

/** A board with a row of items' slots in its middle; the list has the given name. */
export const Items = ({ name, width }: { name: string; width: number }): UiNode => (
  <Stack width={width} height={160} skin="board">
    <List
      name={name}
      item="CommonItem/ItemCell"
      layout="row"
      gap={14}
      align="center"
      valign="middle"
      scroll="x"
      select="none"
      width={width - 28}
      height={140}
    />
  </Stack>
);

/** The whole of a component for a list that switches between the pages of a popup. */
export const PageTab = ({ width }: { width: number }): UiNode => (
  <Component kind="button" press="none" width={width} height={80} opaque controllers={{ button: ['up', 'down'] }}>
    <Image skin="choice" width={width} height={80} on={{ button: { down: { skin: 'buttonOrange' } } }} />
    <Line name="title" style="light" size={30} x={12} y={14} width={width - 24} />
  </Component>
);

// The furniture of whole screens: the same thing stands in the same place on all of them.

/** The way back, in the lower left corner. */
export const Back = ({ name = 'BtnClose' }: { name?: string }): UiNode => (
  <SignButton name={name} sign="back" x={24} bottom={20} width={92} height={92} />
);

const THREE_PURSES = ['Currency1', 'Currency2', 'Currency3'];
/** How much the player has of up to four things, in the upper right corner. It takes the upper 80 px of the screen. */
export const Purses = ({ names = THREE_PURSES, children }: { names?: readonly string[]; children?: Kids }): UiNode => (
  <Row right={16} y={14} height={56} gap={24}>
    {names.map((name) => (
      <Currency name={name} width={170} />
    ))}
    {children}
  </Row>
);

interface TimeLeftProps extends Omit<Common, 'width' | 'height'> {
  width?: number;
  /** Hides the clock and the plate with the count-down. */
  group?: string;
}

/** A clock and a count-down on a dark plate. */
export const TimeLeft = ({ name = 'timer', group = 'GpTime', width = 400, ...place }: TimeLeftProps): UiNode => (
  <Row name={group} width={width} height={46} skin="purse" padding={[0, 14]} justify="between" {...place}>
    <Image sign="clock" size={34} />
    <Countdown name={name} width={width - 66} />
  </Row>
);

interface BannerProps {
  title?: Say;
  /** One sentence about the screen. */
  about?: Say;
  /** What code finds the figure, the title and the sentence by. */
  names?: { figure?: string; title?: string; about?: string };
  /** Stands in the place of the figure, 330 wide. */
  picture?: Kids;
  height?: number;
  timed?: boolean;
  children?: Kids;
}

/** The head of a screen: its moving figure, its title, a sentence about it, and the time that is left. */
export const Banner = ({
  title,
  about,
  names: { figure = 'Figure', title: titleName = 'Title', about: aboutName } = {},
  picture,
  height = 290,
  timed = true,
  children,
}: BannerProps): UiNode => (
  <Stack width={800} height={height}>
    {picture ? (
      <Stack x={0} width={330} height={height}>
        {picture}
      </Stack>
    ) : (
      <Spine name={figure} x={170} y={height / 2} scale={height / 300} />
    )}
    <Column x={330} width={450} height={height} gap={10} justify="center">
      <Text name={titleName} style="huge" size={54} width={450} height={76} align="center" fit="shrink" single>
        {title}
      </Text>
      <Text {...(aboutName && { name: aboutName })} style="light" width={440} height={72} align="center" fit="shrink">
        {about}
      </Text>
      {timed && <TimeLeft />}
    </Column>
    {children}
  </Stack>
);

/** The evening sky and its rays, behind something that the player has gained. `children` stand behind the rays. */
export const Glory = ({ name = 'Board', children }: { name?: string; children?: Kids }): UiNode => (
  <>
    <Component name="fullscreen" x={0} y={0} width={800} height={1600} opaque>
      <Image skin="white" tint="night" width="100%" height="100%" />
    </Component>
    {children}
    <Use name={name} of="CommonBoard/CommonBoard4" x={0} right={0} y={0} bottom={0} touch={false} />
  </>
);

/** The whole component of a tab, which stands up when it is chosen. `size` is that of its title. */
export function Tab({ width, height, ...font }: { width: number; height: number; size?: number }): UiNode {
  const title = { width: '90%', align: 'center', fit: 'shrink', single: true, ...font } as const;
  return (
    <Component kind="button" press="none" width={width} height={height} controllers={{ button: ['up', 'down'] }}>
      <Image skin="tab" width="100%" height={height - 12} x={0} bottom={0} only={{ button: 'up' }} />
      <Image skin="tabOn" width="100%" height={height} x={0} bottom={0} only={{ button: 'down' }} />
      <Text name="TitleUp" style="tab" height={height - 34} bottom={10} only={{ button: 'up' }} {...title} />
      <Text name="TitleDown" style="tabOn" height={height - 30} bottom={12} only={{ button: 'down' }} {...title} />
      <RedPoint name="RedPointShow" right={2} y={4} />
    </Component>
  );
}
