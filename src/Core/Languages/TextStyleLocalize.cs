using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Core.Languages;

/// <summary>Writes a text in the style of the player's language.</summary>
public class TextStyleLocalize : LocalizedComponent
{
    /// <summary>The common style unless another is set.</summary>
    public TextStyle? TextStyle { get; set; }

    protected Text? Text { get; private set; }

    protected override void OnStarted()
    {
        Text = Get<Text>();
        TextStyle ??= TextStyle.Default;
        if (Text == null)
        {
            Log.Error($"Require Text Component ({this})");
            return;
        }

        base.OnStarted();
        if (TextStyle != null)
        {
            Text.Rect.Resize(Text.Rect.Size * new Vector2(1, TextStyle.MoreHeight));
        }
    }

    protected override void Localize() => TextStyle?.ApplyStyle(Text!);
}
