import { LanguageTC } from '#traditional';
import { platform } from '../../engine/platform/Platform';
import { Singleton } from '../base/Singleton';
import { LANGUAGE_PATHS } from '../config/catalogue';
import { Cfg } from '../config/Cfg';
import { LogError } from '../log/Debugger';
import { Prefskey } from '../storage/Prefskey';
import { useLanguage } from './Language';
import { LanguageEn } from './LanguageEn';
import { LanguageSC } from './LanguageSC';
import type { LanguageTable } from './LanguageTable';

/** What the launch package may name as its language, once it has been simplified. */
export const ENUM_LANGUAGE = { zh: 'zh', zh_f: 'zh_f', en: 'en' } as const;
export const LanguageToType: Readonly<Record<string, number>> = { zh: 0, zh_f: 1, en: 2 };
/** What the host is told, by type. */
export const LanguageTypeToSdk = ['zh-Hans', 'zh-Hant', 'en'] as const;
/** The names that the settings offer, by type. */
export const LanguageShow = ['简体中文', '繁體中文', 'English'] as const;

interface Choice {
  table: LanguageTable;
  /** The texts of the UI packages. */
  strings: string;
  /** The texts of the tables. */
  cfg: string;
  /** The branch of the UI packages. */
  branch: string;
  font: string;
}

const CHINESE: Choice = {
  table: LanguageSC,
  strings: 'localization/LocalizationSC',
  cfg: LANGUAGE_PATHS.SC,
  branch: '',
  font: 'chuziti',
};

const CHOICES: readonly Choice[] = [
  CHINESE,
  { table: LanguageTC, strings: 'localization/LocalizationTC', cfg: LANGUAGE_PATHS.TC, branch: '', font: 'ZHLZP' },
  { table: LanguageEn, strings: 'localization/LocalizationEn', cfg: LANGUAGE_PATHS.En, branch: 'en', font: 'ABAEXBC' },
];

/** What a change of the language asks of others; the host adapter and the dialogs put their functions here. */
export class LanguageChange extends Singleton {
  TellHost: (code: string) => void = () => {};
  /** Tells the player that the game starts again, and calls `confirm` when the player agrees. */
  Ask: (confirm: () => void) => void = (confirm) => confirm();
}

class State extends Singleton {
  type: number | undefined;
  packageLanguage = '';
  applied = CHINESE;
}

/** The language of the run: chosen once at the start, changed only by a restart. */
export class LH {
  /** Simplifies the package's language in place; a choice that the player made on this device comes before it. */
  static init(packageData: { language: string }): void {
    const { language } = packageData;
    if (language.includes('zh'))
      packageData.language = language.includes('zh_CN') ? ENUM_LANGUAGE.zh : ENUM_LANGUAGE.zh_f;
    else if (language) packageData.language = ENUM_LANGUAGE.en;
    if (language) LogError('获取语言配置init:', language);
    State.Inst().packageLanguage = packageData.language;
    State.Inst().type = LH.loadStorageLang();
    LH.LangPath();
  }

  static loadStorageLang(): number | undefined {
    const stored = Prefskey.GetValue(Prefskey.GetLanguageKey());
    LogError('获取语言配置loadStorageLang:', stored);
    return stored ? Number(stored) : LanguageToType[State.Inst().packageLanguage];
  }

  static get LangType(): number | undefined {
    return State.Inst().type;
  }

  /** Asks for another language. The one in force stays until the player has agreed and the game has started again. */
  static set LangType(type: number) {
    if (type === State.Inst().type) return;
    LanguageChange.Inst().TellHost(LanguageTypeToSdk[type] ?? '');
    LanguageChange.Inst().Ask(() => {
      LH.setLanguage = type;
      platform().restart();
    });
  }

  static set setLanguage(type: number) {
    State.Inst().type = type;
    LogError('SetLanguageKey!!!!!', Prefskey.GetLanguageKey(), type);
    Prefskey.SetValue(Prefskey.GetLanguageKey(), String(type));
  }

  static set Language(name: string) {
    LH.setLanguage = LanguageToType[name] ?? 0;
  }

  static get LangTypeStr(): string {
    return String(State.Inst().type ?? 0);
  }

  static get LangCbTypes(): string[] {
    return ['0', '1', '2'];
  }

  /** Puts the chosen language in force and answers the path of the UI packages' texts. */
  static LangPath(): string {
    const choice = chosen();
    State.Inst().applied = choice;
    useLanguage(choice.table);
    return choice.strings;
  }

  static FontName(): string {
    return chosen().font;
  }

  static get LanguageCfgPath(): string {
    return State.Inst().applied.cfg;
  }

  static get LanguageBranch(): string {
    return State.Inst().applied.branch;
  }

  /** A text of the tables; what has no row there, or comes before the tables do, is shown as it is. */
  static GetLangCfgStrById(id: string | number): string {
    return Cfg.CfgLanguage?.language[id]?.language ?? String(id);
  }

  /** Effects that show words come in two forms. */
  static GetLangEffectShow<T extends string | number>(chinese: T, english: T): T {
    return State.Inst().type === 2 ? english : chinese;
  }
}

/** Simplified Chinese also stands for a type that cannot be read. */
function chosen(): Choice {
  return CHOICES[State.Inst().type ?? 0] ?? CHINESE;
}
