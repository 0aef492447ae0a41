using Drossmere.Engine.Interface;

namespace Drossmere.Game.Client.Developer;

/// <summary>Keeps a picture of the window in the player's folder each time D is pressed.</summary>
public sealed class JieTu : Component
{
    private int a;

    protected override void OnUpdate()
    {
        if (App.Current.Get<EventSystem>().Focused == null && App.Current.Input.Typed.Any(static letter => letter is 'd' or 'D'))
        {
            App.Current.Get<Screenshots>().Take(Path.Combine(App.Current.Folders.Data, $"JieTu{a++}.png"));
        }
    }
}
