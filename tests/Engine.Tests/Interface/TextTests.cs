/*
 * Checks how texts are read, measured and broken into lines. Some tests ask LineBreaks directly,
 * which grades the places where a line may end; the others lay out a Text made by Make in a box of
 * known size and read its measures. Those follow a new Content at once, but a rectangle that fits
 * itself to its text needs a frame.
 */
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Engine.Tests.Interface;

public sealed class TextTests : InterfaceTest
{
    /// <summary>
    /// A tag disappears if it is known, even when it is never closed. An unknown tag, a lone "&lt;"
    /// and a closing tag that nothing opened stay as they were written.
    /// </summary>
    [Theory]
    [InlineData("Need <color=#C2331F>35</color> more", "Need 35 more")]
    [InlineData("<color=\"#00000000\"><quad name=gold size=40 offsety=5 /></color>+120", "+120")]
    [InlineData("a < b and <nonsense> stays", "a < b and <nonsense> stays")]
    [InlineData("<b>open", "open")]
    [InlineData("</b>shut", "</b>shut")]
    public void PeopleReadATextWithoutItsTags(string content, string plain) => Assert.Equal(plain, new Text { Content = content }.Plain);

    [Fact]
    public void ALongTextBreaksAtItsBlanksAndGetsHigher()
    {
        var text = Make("The shelter worked for you while you slept", 200, 400);
        var lineHeight = text.FontSize * text.LineHeight;
        // The preferred width is that of the text in one line, whatever the box allows, while the
        // height counts the wrapped lines.
        Assert.True(text.PreferredWidth > 600);
        Assert.Equal(0, text.PreferredHeight % lineHeight, 0.01);
        Assert.InRange(text.PreferredHeight / lineHeight, 4, 6);

        text.Content = "Slept\nwell";
        Assert.Equal(2 * lineHeight, text.PreferredHeight, 0.01);
        // Without wrapping, the same long text is one line high again and sticks out of the 200.
        text.Wraps = false;
        text.Content = "The shelter worked for you while you slept";
        Assert.Equal(lineHeight, text.PreferredHeight, 0.01);
        Assert.True(text.Overflows);
    }

    /// <summary>
    /// The word stands before the blank, and the letter begins what follows it. A blank after a
    /// single Russian letter, before a dash or between a number and its percent sign is used only
    /// if needed, one after a sentence is the best.
    /// </summary>
    [Theory]
    [InlineData("и", 'д', LineEnd.IfNeeded)]
    [InlineData("на", 'д', LineEnd.Welcome)]
    [InlineData("a", 'b', LineEnd.Welcome)]
    [InlineData("night.", 'S', LineEnd.Best)]
    [InlineData("ฝันดี", 'เ', LineEnd.Best)]
    [InlineData("อีก", '5', LineEnd.Welcome)]
    [InlineData("6", '%', LineEnd.IfNeeded)]
    [InlineData("пауза", '—', LineEnd.IfNeeded)]
    public void ALineEndsBestWithASentenceAndNeverWithARussianLetter(string word, char next, LineEnd end) => Assert.Equal(end, LineBreaks.AtBlank(word, next));

    [Theory]
    [InlineData("Moss. Take your shoes off.", 400, "Moss.")]
    [InlineData("She mends anything. There is such a lot to mend.", 400, "She mends")]
    [InlineData("Something's landed at the gate. Have a look inside.", 420, "Something's landed")]
    public void ASentenceBeginsInANewLineUnlessThatLeavesAWordOfItAlone(string content, float width, string firstLine)
    {
        var text = Make(firstLine, width, 300);
        text.Align = Align.Centre;
        // In a centred text the start of the first line depends on that line's width alone. The
        // expected line is therefore measured by itself first, and the full text has to begin at
        // the same place.
        var left = text.PlaceOf(0);
        text.Content = content;
        Assert.Equal(left, text.PlaceOf(0), 0.1);
    }

    [Fact]
    public void ANarrowSpaceInANumberIsAsWideAsThatOfOurFont() =>
        Assert.Equal(Make("1\u00A0234\u00A0%", 100, 100).PreferredWidth, Make("1\u202F234\u202F%", 100, 100).PreferredWidth);

    /// <summary>A stroke marks where a line gladly ends, a dot where it may if a word is too long.</summary>
    [Theory]
    [InlineData("ที่นี่ปลอดภัยกว่าข้างนอก", "ที่·นี่·ป·ล·อ·ด·ภั·ย·ก·ว่า·ข้า·ง·น·อ·ก")]
    [InlineData("เปิดประตูให้น้ำไหลเร็วๆ!", "เปิ·ด·ป·ระ·ตู·ให้·น้ำ·ไห·ล·เร็·วๆ!")]
    [InlineData("ที่พัก\u200Bปลอดภัย", "ที่·พั·ก·|ป·ล·อ·ด·ภั·ย")]
    [InlineData("ຢູ່ບ້ານເຮົາ", "ຢູ່·ບ້າ·ນ·ເຮົາ")]
    [InlineData("ខ្ញុំស្រឡាញ់ផ្ទះ", "ខ្ញុំ·ស្រ·ឡា·ញ់·ផ្ទះ")]
    [InlineData("お鍋を持って帰る", "お·鍋·を|持っ·て|帰·る")]
    [InlineData("换个大的，好了", "换|个|大·的，/好·了")]
    [InlineData("说「好」！好「家」", "说|「好」！/好|「家」")]
    [InlineData("もう一度入り口へ行く", "も·う·一·度·入·り·口·へ|行·く")]
    [InlineData("カ\u3099ラス、戸", "カ\u3099·ラ·ス、/戸")]
    [InlineData("来た！……では、行く", "来·た！/……で·は、/行·く")]
    [InlineData("re\u0301union\u200Bd'e\u0301te\u0301", "re\u0301union|d'e\u0301te\u0301")]
    public void ALetterKeepsItsSignsWhereverALineEnds(string content, string pieces)
    {
        var found = "";
        for (var start = 0; start < content.Length;)
        {
            // Next returns where the following piece begins, which must lie beyond start or the
            // loop would not end, and how good that break is.
            var next = LineBreaks.Next(content, start, out var end);
            // The best breaks are shown as "/". The invisible U+200B is trimmed, as it allows a
            // break but isn't part of the expected piece, and the end of the text gets no mark.
            found += content[start..next].TrimEnd('\u200B') + (next == content.Length ? "" : end switch { LineEnd.Best => "/", LineEnd.Welcome => "|", _ => "·" });
            start = next;
        }

        Assert.Equal(pieces, found);
        Assert.False(Make(content, 200, 1000).Overflows);
    }

    [Fact]
    public void BestFitShrinksBeforeItWrapsAndWrapsBeforeItOverflows()
    {
        var text = Make("Collect everything", 300, 120);
        text.BestFit = true;
        (text.SmallestSize, text.LargestSize) = (10, 38);
        Assert.False(text.Overflows);
        var inOneLine = text.FittedSize;
        Assert.InRange(inOneLine, 38 * 0.8f, 38);

        text.Content = "Collect everything that lies around";
        Assert.False(text.Overflows);
        // In one line the longer text would need much smaller letters, so keeping over 90 percent
        // of the size shows that it wrapped.
        Assert.True(text.FittedSize > inOneLine * 0.9f, "two lines of large letters instead of one of small ones");

        // Between 37 and 38 there is hardly anything left to shrink, so nine long words can't fit
        // into 300 by 120.
        text.SmallestSize = 37;
        text.Content = string.Join(" ", Enumerable.Repeat("everything", 9));
        Assert.True(text.Overflows);
    }

    [Fact]
    public void ATextAsWideAsItsWordsFollowsThem()
    {
        var text = Make("12", 10, 50);
        text.Object.Add(new FitToContent { Height = false });
        App.Frame(0.1);
        var before = text.Rect.Width;

        text.Content = "12,000";
        App.Frame(0.1);

        // Five digits instead of two make 2.5 times the width, and the comma adds a little; the
        // range leaves room for the font.
        Assert.InRange(text.Rect.Width / before, 2.2f, 3.5f);
    }

    private Text Make(string content, float width, float height)
    {
        var place = new SceneObject("text", Screen);
        place.Add(new LayoutRect { SizeDelta = new(width, height) });
        return place.Add(new Text { Content = content });
    }
}
