/*
 * Reads two settings that are kept elsewhere whenever the panel is enabled, and writes one back
 * only when its button is clicked, so an edit without a click is lost at the next opening.
 */
using Drossmere.Core.HotUpdate;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.World.Zombies;

namespace Drossmere.Game.Client.Developer;

/// <summary>The developer panel: which data the next start looks for, and whether zombies come.</summary>
public sealed class UIGM : Component
{
    private const string On = "1";

    public required InputField inputPatchSet { get; init; }

    public required Button patchButton { get; init; }

    public required Toggle animatorToggle { get; init; }

    public required Button animatorButton { get; init; }

    public required Button closeButton { get; init; }

    protected override void OnCreated()
    {
        // Only exactly "1" turns it on; "0", "true" or an empty field turn it off.
        patchButton.Clicked += () => VersionData.IsDebugModel = inputPatchSet.Content == On;
        animatorButton.Clicked += () => CreateEnemy.Instance?.Enabled = animatorToggle.IsOn;
        closeButton.Clicked += () => Object.Active = false;
    }

    protected override void OnEnabled()
    {
        inputPatchSet.Content = VersionData.IsDebugModel ? On : "0";
        // Shows on when there is no instance at all; only one that exists and is disabled shows
        // off.
        animatorToggle.IsOn = CreateEnemy.Instance is not { Enabled: false };
    }
}
