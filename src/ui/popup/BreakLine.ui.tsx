import { Button, Loader } from '#uic';
import { Dialog } from './dialog';

/** The connection is gone, or the session is. */
export const BreakLineView = () => (
  <Dialog height={540} text="tip" foot={156} moves>
    <Loader name="icon" src="BreakLine/DuanXian" x={280} y={80} size={160} />
    <Button name="BtnClose" kind="blue" x={100} bottom={40} />
    <Button name="BtnTautology" x={380} bottom={40} />
  </Dialog>
);
