using Drossmere.Rules.Core;
using Drossmere.Rules.Core.Languages;

namespace Drossmere.Game.Client.Shell;

/// <summary>Reminds a player who has left the game open and gone away: after half a day, a day and two days.</summary>
public sealed class AwayReminders : Component
{
    private static readonly (double Hours, int Text)[] Reminders = [(12, TranslationID.Push_Desc1), (24, TranslationID.Push_Desc2), (48, TranslationID.Push_Desc3)];

    protected override void OnCreated() => App.Current.FocusChanged += OnFocused;

    protected override void OnDestroyed() => App.Current.FocusChanged -= OnFocused;

    private static void OnFocused(bool isHere)
    {
        var (notices, texts) = (App.Current.Get<Notices>(), Localization.Instance);
        notices.CancelPlanned();
        if (isHere)
        {
            return;
        }

        foreach (var (hours, text) in Reminders)
        {
            notices.Plan(TimeUtility.Now.AddHours(hours), texts.Get(TranslationID.Push_Title) ?? "", texts.Get(text) ?? "");
        }
    }
}
