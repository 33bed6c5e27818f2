/*
 * Lays out the level-up screen and the slot that its list repeats for each present. The opening
 * transition plays by itself and staggers its parts: the badge starts at 0.1, the words at 0.25
 * and the number at 0.3, which settles last, at 0.8. `RoleLevelUpView` finds children by their
 * `name`, so renaming one here means changing its `viewNode` too. The list's size and the button's
 * place are only starting values, which that class replaces.
 */
import {
  Button,
  Cell,
  Component,
  Effect,
  fade,
  Glory,
  Image,
  List,
  Loader,
  shift,
  Stack,
  Text,
  Title,
  turn,
  View,
  zoom,
} from '#uic';

/**
 * The slot is 120 square, the same as `cell` in the `GRID` of `RoleLevelUpView`, so both must
 * change together. Its content starts hidden while the slot already takes up its room, so the
 * list's layout doesn't shift as presents appear. The pivot in the middle makes any scaling grow
 * from the centre.
 */
export const ItemShow = () => (
  <Component width={120} height={120} pivot={[0.5, 0.5]}>
    <Stack name="GpShow" width={120} height={120} hidden>
      <Cell name="CellShow" />
    </Stack>
  </Component>
);

/** The player has reached a new level: light, confetti, a large number, and presents. */
export const RoleLevelUpView = () => (
  <View
    layout="stack"
    transitions={{
      show: {
        auto: true,
        tracks: [
          zoom('Badge', 0, 1, { at: 0.1, time: 0.55, ease: 'elasticOut' }),
          turn('Badge', -40, 0, { at: 0.1, time: 0.4, ease: 'backOut' }),
          zoom('LevelShow', 0, 1, { at: 0.3, time: 0.5, ease: 'elasticOut' }),
          fade('Words', 0, 1, { at: 0.25 }),
          shift('Words', [0, 80], [0, 0], { at: 0.25, time: 0.35, ease: 'backOut' }),
        ],
      },
    }}
  >
    <Glory>
      <Loader name="bg" width="100%" height="100%" fill="cover" touch={false} />
    </Glory>
    <Stack width={800} height={1600}>
      <Component name="Badge" x={220} y={610} width={360} height={360} pivot={[0.5, 0.5]} touch={false}>
        <Image src="RoleLevelUp/XingXing" size={360} />
      </Component>
      <Text
        name="LevelShow"
        style="huge"
        color="white"
        size={130}
        x={250}
        y={730}
        width={300}
        height={150}
        pivot={[0.5, 0.5]}
        align="center"
        single
      />
      <Component name="Words" x={150} y={480} width={500} height={90} touch={false}>
        <Title x={40} y={5} height={80}>
          {{ sc: '等级提升', en: 'Level up!' }}
        </Title>
      </Component>
      <Effect name="Party" x={400} y={800} />
      <List
        name="ShowList"
        item={ItemShow}
        layout="flow"
        gap={[10, 10]}
        align="center"
        scroll="y"
        select="none"
        x={80}
        y={1020}
        width={640}
        height={130}
      />
      <Button name="BtnGet" kind="green" x={280} y={1240} hidden>
        {{ sc: '收 下', en: 'Collect' }}
      </Button>
    </Stack>
  </View>
);
