using Drossmere.Content.Battle.Places;

namespace Drossmere.Content.Battle;

/// <summary>All that a battle is made of: "Battle/City/", "Battle/Member/", "Battle/Enemy/", "Battle/Weapon/" and "Battle/Skill/".</summary>
internal static class BattleContent
{
    public static void AddTo(App app)
    {
        Battleground.AddAll(app.Resources);
        Fighters.AddTo(app.Resources);
        Crowd.AddTo(app.Resources);
        Weapons.AddTo(app.Resources);
        Hits.AddTo(app.Resources);
        app.Scenes.Add(BattleScene.Recipe);
    }
}
