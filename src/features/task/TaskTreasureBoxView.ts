/** Shows what a chest of the daily tab holds, and what opens it. */
@BaseView.registView
export class TaskTreasureBoxView extends BaseView {
  override readonly viewRegcfg = popup('Task', 'TaskTreasureBoxView');
  override readonly viewNode = nodes({ Board: CommonBoard3, IconShow: EGLoader, List: UiList, TipsShow: UiText });

  override InitData(chest: TaskChest): void {
    const { Board, IconShow, List, TipsShow } = this.viewNode;
    const data = TaskData.Inst();
    const { missions } = chest === TaskChest.Adverts ? data.GetTaskSpecialAdInfo() : data.GetTaskSpecialAllInfo();
    Board.SetData(new BoardData(this, Language.Task.TreasureBox.NameShow));
    UH.SpriteName(IconShow, 'Task', `LiBao${chest}`);
    List.SetData(Item.DefaultCreateListItem(missions));
    UH.SetText(TipsShow, Language.Task.TreasureBox.TipsShow[chest]);
  }
}
