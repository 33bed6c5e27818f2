/*
 * Lays out a text above two buttons with fixed captions, the blue cancel button left of the
 * confirm button.
 */
import { Button } from '#uic';
import { Dialog } from './dialog';

export const CommonConfirmTipView = () => (
  <Dialog height={400} text="Desc" foot={156}>
    <Button name="BtnCancel" kind="blue" x={100} bottom={40}>
      {{ sc: '取 消', en: 'Cancel' }}
    </Button>
    <Button name="BtnConfirm" x={380} bottom={40}>
      {{ sc: '确 定', en: 'OK' }}
    </Button>
  </Dialog>
);
