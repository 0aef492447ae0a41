using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;

namespace Drossmere.Game.Client.Shell;

/// <summary>Reminds a player who has left the game open and gone away: after half a day, a day and two days.</summary>
public sealed class AwayReminders : Component
{
    private static readonly (double Hours, int Text)[] Reminders = [(12, TranslationID.Push_Desc1), (24, TranslationID.Push_Desc2), (48, TranslationID.Push_Desc3)];

    private DateTime left = DateTime.MaxValue;
    private int told;

    protected override void OnCreated() => App.Current.FocusChanged += OnFocused;

    protected override void OnDestroyed() => App.Current.FocusChanged -= OnFocused;

    protected override void OnUpdate()
    {
        if (told < Reminders.Length && (TimeUtility.Now - left).TotalHours >= Reminders[told].Hours)
        {
            var texts = Localization.Instance;
            App.Current.Get<Notices>().Show(texts.Get(TranslationID.Push_Title) ?? "", texts.Get(Reminders[told].Text) ?? "");
            told++;
        }
    }

    private void OnFocused(bool isHere) => (left, told) = (isHere ? DateTime.MaxValue : TimeUtility.Now, 0);
}
