import { Views } from '../../core/mod/Views';
import { SettingUsertServeData } from './SettingUsertServeData';

/** Shows a text of `config/word_des.ts` in a dialog, under its name. */
export function explain(wordId: number): void {
  const { name, word } = SettingUsertServeData.Inst().GetWordDes(wordId);
  Views.Inst().OpenView('DialogTipsView', { content: word, titleShow: name, btnShow: true });
}
