using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Client.Developer;

/// <summary>The way to the developer panel: a tap on the title, within two seconds one on a hidden button, then the code.</summary>
public sealed class GMTools : Component
{
    private const double Seconds = 2;

    private Routine? window;

    public required Button title { get; init; }

    public required Button debugButton { get; init; }

    public required InputField debugInputField { get; init; }

    public required Button gmButton { get; init; }

    public required UIGM uigm { get; init; }

    private static string Code => Settings.Get<DeveloperSettings>("Developer").Code;

    protected override void OnStarted()
    {
        title.Clicked += OnTitleClick;
        debugButton.Clicked += OnHiddenButtonClick;
        debugInputField.EditEnded += OnDebugInputEnd;
        gmButton.Clicked += () => uigm.Object.Active = true;
        Hide();
    }

    protected override void OnDisabled()
    {
        window?.Stop();
        Hide();
    }

    private static IEnumerator<Wait> Open()
    {
        yield return Wait.Seconds(Seconds);
    }

    private void OnTitleClick()
    {
        if (window is not { IsRunning: true })
        {
            window = StartRoutine(Open());
        }
    }

    private void OnHiddenButtonClick()
    {
        if (window is { IsRunning: true } && Code.Length > 0)
        {
            debugInputField.Object.Active = true;
        }
    }

    private void OnDebugInputEnd(string text)
    {
        if (Code.Length > 0 && text == Code)
        {
            gmButton.Object.Active = true;
        }
    }

    private void Hide()
    {
        debugInputField.Content = "";
        debugInputField.Object.Active = false;
        gmButton.Object.Active = false;
        uigm.Object.Active = false;
    }
}
