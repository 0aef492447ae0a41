namespace Drossmere.Rules.Service;

/// <summary>Draws keys for objects that several computers know.</summary>
public static class NetworkObjectUtility
{
    private const int UniqueKeyMaxIterationCount = 10;

    /// <summary>A positive number that none of the collections holds.</summary>
    public static int GenerateKey(params IReadOnlyList<IEnumerable<int>> keys)
    {
        for (var i = 0; i < UniqueKeyMaxIterationCount; i++)
        {
            var key = App.Current.Get<Random>().Next();
            if (key != 0 && keys.All(known => !known.Contains(key)))
            {
                return key;
            }
        }

        throw new InvalidOperationException("Key generation failed");
    }
}
