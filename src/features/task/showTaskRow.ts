/*
 * Paints the plates, icon and name that a task row and its toast share. The caller names the
 * package that the plates come from, while isPassTask chooses between two looks for both plates.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { UiText } from '../../uikit/UiText';
import { isPassTask, type TaskRow } from './TaskConfig';

interface RowNodes {
  readonly BgShow: EGLoader;
  readonly IconBg: EGLoader;
  readonly IconShow: EGLoader;
  readonly NameShow: UiText;
}

/** What a task's row and its toast have in common; each of their packages has the plates. */
export function showTaskRow({ BgShow, IconBg, IconShow, NameShow }: RowNodes, pack: string, row: TaskRow): void {
  UH.SpriteName(BgShow, pack, isPassTask(row) ? 'ZhuanShuRenWuDi' : 'TongYongRenWuDi');
  UH.SpriteName(IconBg, pack, isPassTask(row) ? 'TuBiaoKuangBai' : 'TuBiaoKuang');
  UH.SetIcon(IconShow, `type${row.condition_type || 0}`, ICON_TYPE.TASK);
  // A row without missions_word, or whose text comes out empty, falls back to the name listed for
  // its show_type, with 0 standing in for a missing one.
  const name = row.missions_word && Format(LH.GetLangCfgStrById(row.missions_word), row.pram);
  UH.SetText(NameShow, name || Language.Task.TaskSpecial.NameShows[row.show_type ?? 0]);
}
