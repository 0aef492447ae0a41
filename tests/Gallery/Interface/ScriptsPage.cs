/*
 * Builds a page of eight lines of text, each drawn once in Value and once in Body lettering, with
 * four writing fields below. Build lays it out and calls Written for each field, which fills the
 * field and then works it through its keyboard interface, so the picture shows fields in use
 * though nobody types.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>The same words in scripts that our own font lacks, and fields in which somebody writes.</summary>
internal static class ScriptsPage
{
    private static readonly string[] Lines =
    [
        "Русский: Проснись и присоединяйся к нам! Ёё",
        "Tiếng Việt: Hãy thức dậy và đến với chúng tôi",
        "Ελληνικά: Ξύπνα και έλα μαζί μας",
        "中文: 醒醒吧，到屋顶上来找我们！",
        "日本語: 起きて、屋根の上においで！ガギグ",
        "한국어: 일어나서 지붕으로 올라오세요!",
        "ไทย: ตื่นเถิด แล้วขึ้นมาบนหลังคา น้ำ ที่นี่",
        "Emoji: 🍲 🌙",
    ];

    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var page = Screen("Scripts", 0, new SceneObject("Paper").Fill().Has(new Picture { Colour = 0xFFF4DF })).Content();
        foreach (var (i, line) in Lines.Index())
        {
            // Each line takes a step of 170 and its second drawing stands 70 below the first: the
            // eighth pair (i = 7) starts at 1230 and 1300, clear of the fields at 1450.
            page.With(
                Words(line, Lettering.Value, Align.Left).At(Spot.TopLeft, 40, 40 + (i * 170), 1000, 60),
                Words(line, Lettering.Body, Align.Left).At(Spot.TopLeft, 40, 110 + (i * 170), 1000, 60));
        }

        page.With(Written("Our shelter", Key.End, 40), Written("屋上の家", Key.MarkAll, 560), Written("A name much too long for a house", Key.End, 40, 1570), Written("", Key.End, 560, 1570));
    }

    private static SceneObject Written(string content, Key key, float x, float y = 1450)
    {
        var field = Field().At(Spot.TopLeft, x, y, 480, 92);
        field.Get<InputField>()!.Content = content;
        // The content is in the field before End or MarkAll arrives, as these keys act on the text
        // already there.
        IKeyboardHandler writer = field.Get<InputField>()!;
        writer.OnFocus(true);
        writer.OnKey(key);
        return field;
    }
}
