using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>Who would like to have the beds.</summary>
public static class Sleepless
{
    public static ZombieMessageContainer All() => new()
    {
        ZombieKindsDatas = [.. Enum.GetValues<ZombieKinds>().Select(kind => new ZombieKindsData
        {
            ZombieId = $"{kind}",
            ZombieKind = kind,
            ZombieName = Names.Text("Zombie", $"{kind}"),
            Description = Names.Description("Zombie", $"{kind}"),
            SkillDescription = Names.Text("Zombie", $"{kind}.Skill"),
            IconName = $"{kind}",
            InitState = kind <= ZombieKinds.CrazyZombie,
            AnalyticsID = (int)kind + 1,
        })],
    };
}
