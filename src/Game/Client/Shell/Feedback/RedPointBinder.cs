using System.Globalization;
using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Client.Shell;

/// <summary>Shows a badge with its number while there is something of its kinds. It sits on the badge's place, not on the badge.</summary>
public sealed class RedPointBinder : Component
{
    private RedPointViewModel? model;

    public required RedPointType acceptRedPoint { get; init; }

    /// <summary>What is shown while there is something.</summary>
    public required SceneObject target { get; init; }

    protected override void OnStarted()
    {
        model = (RedPointViewModel?)BindingManager.Instance.GetSource(nameof(RedPointViewModel));
        if (model != null)
        {
            model.PropertyChanged += Show;
            Show(model, null);
        }
    }

    protected override void OnDestroyed()
    {
        if (model != null)
        {
            model.PropertyChanged -= Show;
        }
    }

    private void Show(object sender, string? name)
    {
        var number = Enum.GetValues<RedPointType>().Where(kind => kind != 0 && acceptRedPoint.HasFlag(kind)).Sum(model!.GetRedPointNumber);
        target.Active = number > 0;
        if (target.GetBelow<Text>(includeInactive: true) is { } text)
        {
            text.Content = number.ToString(CultureInfo.InvariantCulture);
        }
    }
}
