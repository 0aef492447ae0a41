using Drossmere.Game.Client.Shell;

namespace Drossmere.Content.Scenes;

/// <summary>Empty: it only hands over to the start.</summary>
internal static class SplashScene
{
    public const string Name = "Splash";

    public static SceneRecipe Recipe => new(Name, () => new SceneObject("Splash").Add<SplashController>());
}
