using System.Globalization;

namespace Drossmere.Engine.Interface.Drawing;

/// <summary>Whether a line of text may end at a place.</summary>
public enum LineEnd
{
    Never,

    /// <summary>Only where a word is longer than a line.</summary>
    IfNeeded,

    Welcome,

    /// <summary>Better than anywhere else: a sentence ends here, or at least a thought in a language without blanks.</summary>
    Best,
}

/// <summary>Knows where a line may end that has no blanks there. A letter always keeps the signs that belong to it.</summary>
public static class LineBreaks
{
    private const string Opening = "（「『【《〈";
    private const string Marks = "，。！？、：；）」』】》〉…～・";
    private const string SentenceEnds = "。！？.!?";
    private const string Closing = Marks + "ー々っゃゅょッャュョ,.!?:;)%";

    /// <summary>Chinese particles, which belong to the word before them.</summary>
    private const string Particles = "的了吗嗎呢吧啊们們着著";

    /// <summary>Most Japanese phrases end with one of these: a particle, or the last syllable of a verb or an adjective.</summary>
    private const string PhraseEnds = "がのにはでともへただてるない";

    /// <summary>Finds the end of the next piece that stays whole: a word, or a letter of a script that writes without blanks.</summary>
    public static int Next(string text, int start, out LineEnd end)
    {
        end = LineEnd.Never;
        var place = start;
        while (place < text.Length && text[place] is not (' ' or '\n') && end == LineEnd.Never)
        {
            var letter = text[place];

            // Plain letters have no signs after them: there is no need to look for those.
            place += letter < '\u0300' && (place + 1 == text.Length || text[place + 1] < '\u0300') ? 1 : StringInfo.GetNextTextElementLength(text, place);
            end = Between(letter, text[place - 1], place < text.Length ? text[place] : ' ');
            if (end == LineEnd.Welcome && IsChineseSign(letter) && !EndsPhrase(text, place) && IsJapanese(text))
            {
                end = LineEnd.IfNeeded;
            }
        }

        return place;
    }

    /// <summary>Tells whether a line may end with a word. In Russian a single letter belongs to the next word; no line begins with a dash or a percent sign.</summary>
    public static LineEnd AtBlank(ReadOnlySpan<char> word, char next) => word switch
    {
        _ when next is '—' or '%' => LineEnd.IfNeeded,
        [>= 'А' and <= 'я'] => LineEnd.IfNeeded,
        [.., var last] when SentenceEnds.Contains(last, StringComparison.Ordinal) || (IsThai(last) && IsThai(next)) => LineEnd.Best,
        _ => LineEnd.Welcome,
    };

    /// <param name="letter">The letter before the place.</param>
    /// <param name="last">Its last sign, or the letter itself.</param>
    private static LineEnd Between(char letter, char last, char next)
    {
        if (letter is '\u200B')
        {
            return LineEnd.Welcome;
        }

        // Whoever hesitates may do so at the beginning of a sentence.
        if (letter is '。' or '！' or '？' or '、' or '，' && (next == '…' || !Closing.Contains(next, StringComparison.Ordinal)))
        {
            return LineEnd.Best;
        }

        if (Opening.Contains(letter, StringComparison.Ordinal) || Closing.Contains(next, StringComparison.Ordinal))
        {
            return LineEnd.Never;
        }

        return letter switch
        {
            _ when IsChineseSign(letter) => Particles.Contains(next, StringComparison.Ordinal) ? LineEnd.IfNeeded : LineEnd.Welcome,

            // Some vowels stand before their letter, others behind it.
            _ when IsThai(letter) => IsVowelBefore(letter) || IsVowelBehind(next) ? LineEnd.Never : LineEnd.IfNeeded,

            // Burmese and Khmer: a sign may put the next letter under this one.
            (>= '\u1000' and <= '\u109F') or (>= '\u1780' and <= '\u17FF') => last is '\u1039' or '\u17D2' ? LineEnd.Never : LineEnd.IfNeeded,
            _ => LineEnd.Never,
        };
    }

    /// <summary>Signs and kana of Chinese and Japanese, their wide marks included.</summary>
    private static bool IsChineseSign(char letter) => letter is (>= '\u2E80' and < '\uAC00') or (>= '\uFF00' and <= '\uFF60');

    /// <summary>Thai and Lao.</summary>
    private static bool IsThai(char letter) => letter is >= '\u0E00' and <= '\u0EFF';

    private static bool IsJapanese(string text) => text.AsSpan().ContainsAnyInRange('\u3041', '\u30FF');

    /// <summary>
    /// Japanese people read a line more easily that ends with a phrase. The next one mostly begins with another script; what counts
    /// people and things by one belongs to what follows.
    /// </summary>
    private static bool EndsPhrase(string text, int place)
    {
        var last = text[place - 1];
        return last == 'を' || Marks.Contains(last, StringComparison.Ordinal)
            || (PhraseEnds.Contains(last, StringComparison.Ordinal) && place < text.Length && !IsHiragana(text[place]) && !text.AsSpan(0, place).EndsWith("ひと"));
    }

    private static bool IsHiragana(char letter) => letter is >= '\u3041' and <= '\u309F';

    private static bool IsVowelBefore(char letter) => letter is (>= '\u0E40' and <= '\u0E44') or (>= '\u0EC0' and <= '\u0EC4');

    /// <summary>Also the signs that shorten or repeat a word.</summary>
    private static bool IsVowelBehind(char letter) => letter is '\u0E2F' or '\u0E30' or '\u0E32' or '\u0E45' or '\u0E46' or '\u0EAF' or '\u0EB0' or '\u0EB2' or '\u0EC6';
}
