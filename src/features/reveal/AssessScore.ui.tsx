/*
 * Lays out the rating popup: a figure, a question, a row of stars and a confirm button, which
 * AssessScoreView reaches by their names.
 */
import { Button, Component, List, Loader, Popup, Scenery, Spine, Text } from '#uic';

/**
 * Starts with XingXing2, the icon of a star that is not chosen.
 */
export const StarButton = () => (
  <Component kind="button" width={104} height={104} opaque>
    <Loader name="icon" src="AssessScore/XingXing2" size={96} />
  </Component>
);

/**
 * Five stars fill the list exactly: 5 × 104 + 4 × 10 = 560.
 */
export const AssessScoreView = () => (
  <Popup title={{ sc: '给我们评分', en: 'Rate the Garden' }} width={680} height={670}>
    <Scenery width={608} height={230}>
      <Spine name="Figure" x={304} y={214} />
    </Scenery>
    <Text style="heading" size={30} width={600} height={48} fit="shrink" single>
      {{ sc: '你喜欢这座花园吗？', en: 'How do you like it here?' }}
    </Text>
    <List name="List" item={StarButton} layout="row" gap={10} width={560} height={104} scroll="none" select="none" />
    <Button name="BtnConfirm" width={300}>
      {{ sc: '确 定', en: 'Confirm' }}
    </Button>
  </Popup>
);
