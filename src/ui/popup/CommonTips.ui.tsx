/*
 * Lays out a text above a single confirm button with a fixed caption.
 */
import { Button } from '#uic';
import { Dialog } from './dialog';

export const CommonTipView = () => (
  <Dialog height={400} text="Desc" foot={156}>
    <Button name="BtnConfirm" x={240} bottom={40}>
      {{ sc: '确 定', en: 'OK' }}
    </Button>
  </Dialog>
);
