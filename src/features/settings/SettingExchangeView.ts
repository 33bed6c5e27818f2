@BaseView.registView
export class SettingExchangeView extends BaseView {
  override readonly viewRegcfg = popup('SettingExchange');
  override readonly viewNode = nodes({ Board: CommonBoard3, InputField: UiInput, BtnExchange: UiButton });

  override InitData(): void {
    const { Board, InputField, BtnExchange } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnExchange.onClick(() => GiftCodes.Inst().Redeem(InputField.text));
  }
}
