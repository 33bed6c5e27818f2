/*
 * Carries hero traffic both ways: server messages are handed unchanged to `HeroData`, which keeps
 * the state, and the senders turn a player's action into a request type with a list of numbers.
 * The senders change no local data themselves. The red dot of the hero module is computed from
 * `HeroData`, for hero changes and bag changes alike.
 */
import { PB_CSHeroReq, PB_SCGeneInfo, PB_SCHeroInfo, PB_SCTodayGainInfo } from '#proto';
import { HeroReqType } from '../enums/Heroes';
import { Mod } from '../mod/Mod';
import { BaseCtrl, on } from '../net/BaseCtrl';
import { BagData } from './BagData';
import { HeroData } from './HeroData';

/** Heroes, their genes and their weapons: the one way to the server for all of them. */
export class HeroCtrl extends BaseCtrl {
  override MsgCfg() {
    return [
      on(PB_SCHeroInfo, this.HeroInfoResult),
      on(PB_SCGeneInfo, this.setHeroGeneInfoResult),
      on(PB_SCTodayGainInfo, this.OnTodayGainInfo),
    ];
  }

  override initCtrl(): void {
    const data = HeroData.Inst();
    this.remind(Mod.Hero.View, data.ResultData, () => data.GetAllRed(), 'heroInfoFlush');
    // Pieces come without any word about their hero.
    this.remind(Mod.Hero.View, BagData.Inst().BagItemData, () => data.GetAllRed(), 'OtherChange');
  }

  HeroInfoResult(message: PB_SCHeroInfo): void {
    HeroData.Inst().setHeroInfo(message);
  }

  setHeroGeneInfoResult(message: PB_SCGeneInfo): void {
    HeroData.Inst().setHeroGeneInfoResult(message);
  }

  OnTodayGainInfo(message: PB_SCTodayGainInfo): void {
    HeroData.Inst().SetTodayGainInfo(message);
  }

  /** `onRefused` is called when the answer changes no hero. */
  SendHeroReq(reqType: HeroReqType, paramList: readonly number[] = [], onRefused?: () => void): void {
    // Without `onRefused` the second argument is undefined, so no answer is watched for.
    const request = this.GetProtocol(PB_CSHeroReq, onRefused && { care: PB_SCHeroInfo, func: onRefused });
    // The list is copied because callers may pass a readonly one; its order matters, as the
    // numbers carry no names.
    this.SendToServer(Object.assign(request, { reqType, paramList: [...paramList] }));
  }

  /** Slots count from 0. */
  SendHeroGeneWear(heroId: number, slotIndex: number, geneIndex: number): void {
    // `Gene.worn` counts from 1, so its slot 3 is `slotIndex` 2 here.
    this.SendHeroReq(HeroReqType.HERO_GENE_WEAR, [heroId, slotIndex, geneIndex]);
  }

  SendHeroGeneRemove(heroId: number, slotIndex: number): void {
    this.SendHeroReq(HeroReqType.HERO_GENE_REMOVE, [heroId, slotIndex]);
  }

  /**
   * Takes the index of one owned gene, not its `geneId`, which `Gene.next` replaces while keeping
   * the index.
   */
  SendHeroGeneUp(geneIndex: number): void {
    this.SendHeroReq(HeroReqType.HERO_GENE_UP, [geneIndex]);
  }

  SendHeroGeneDEC(geneIndex: number): void {
    this.SendHeroReq(HeroReqType.HERO_GENE_DEC, [geneIndex]);
  }

  SendOpenGeneSuit(): void {
    this.SendHeroReq(HeroReqType.HERO_GENE_OPEN_UI);
  }

  SendOpenGeneInfoUi(): void {
    this.SendHeroReq(HeroReqType.HERO_GENE_OPEN_UI_INFO);
  }
}
