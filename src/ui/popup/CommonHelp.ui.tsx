/*
 * Lays out a dialog with a text and adds no buttons.
 */
import { Dialog } from './dialog';

export const HelpView = () => <Dialog height={400} text="Desc" foot={156} />;
