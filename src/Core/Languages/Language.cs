namespace Drossmere.Core.Languages;

public enum Language
{
    CHS,
    CHT,
    JPN,
    ENU,
    FRA,
    DEU,
    SPA,
    POR,
    THA,
    IND,
    RUS,
    VIE,
    KOR,
}

/// <summary>Languages as a set.</summary>
[Flags]
public enum LanguageFlag
{
    None = 0,
    CHS = 1 << Language.CHS,
    CHT = 1 << Language.CHT,
    JPN = 1 << Language.JPN,
    ENU = 1 << Language.ENU,
    FRA = 1 << Language.FRA,
    DEU = 1 << Language.DEU,
    SPA = 1 << Language.SPA,
    POR = 1 << Language.POR,
    THA = 1 << Language.THA,
    IND = 1 << Language.IND,
    RUS = 1 << Language.RUS,
    VIE = 1 << Language.VIE,
    KOR = 1 << Language.KOR,
}
