namespace Drossmere.Core.Languages;

/// <summary>The file that gives every text key its number.</summary>
public sealed class TranslationKeyContainer
{
    public List<TranslationKey> Keys = [];
}

public sealed class TranslationKey
{
    public int id;
    public string key = "";
}

/// <summary>The texts of one language, by number.</summary>
public sealed class TranslationValueContainer
{
    public List<TranslationValue> Values = [];
}

public sealed class TranslationValue
{
    public int id;
    public string value = "";
}
