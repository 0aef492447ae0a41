using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>Something that the player can do at once to make his squad stronger, and by how much it would.</summary>
public sealed class BattleAdvice : BindableObject
{
    private readonly string key;
    private readonly string? name;

    private BattleAdvice(string key, string? name, string iconName, long gain, Action follow) => (this.key, this.name, IconName, Gain, Follow) = (key, name, iconName, gain, follow);

    public string IconName { get; }

    /// <summary>Power that the squad gains.</summary>
    public long Gain { get; }

    /// <summary>Leads to the place where it is done.</summary>
    public Action Follow { get; }

    public string Description => Localization.Instance.Format($"Advice.{key}", name);

    /// <summary>What helps a squad most, and only then what the tin would pay for; none when there is nothing to gain.</summary>
    public static BattleAdvice? For(BattleTeamModel team, BattleTinModel tin) =>
        Best(Company(team).Concat(team.TeamMembers.SelectMany(static member => Training(member).Concat(Gear(member))))) ?? Best(Savings(team, tin));

    private static BattleAdvice? Best(IEnumerable<BattleAdvice> advice) => advice.Where(static advice => advice.Gain > 0).MaxBy(static advice => advice.Gain);

    /// <summary>Somebody could come along, or take the place of the weakest.</summary>
    private static IEnumerable<BattleAdvice> Company(BattleTeamModel team)
    {
        var weakest = team.HasRoom ? 0 : team.TeamMembers.Select(static member => member.Power).DefaultIfEmpty().Min();
        return team.Members.Where(static member => member is { Unlocked: true, JoinBattle: false })
            .Select(member => new BattleAdvice("Company", member.Name, member.IconName, member.Power - weakest, () =>
            {
                team.TakeAlong(member);
                team.OpenTeamMsgBox();
            }));
    }

    /// <summary>With the experience that waits in the tin somebody could rise.</summary>
    private static IEnumerable<BattleAdvice> Savings(BattleTeamModel team, BattleTinModel tin) => !tin.CanClaim ? [] : team.TeamMembers
        .Select(member => new BattleAdvice("Tin", null, "tin", member.PowerAt(member.LevelInReach(tin.Experience)) - member.Power, () => tin.HookMsgBoxCommand.Execute()));

    private static IEnumerable<BattleAdvice> Training(CharacterItemModel member) =>
        [new BattleAdvice("Training", member.Name, member.IconName, member.PowerAt(member.LevelInReach()) - member.Power, () => Visit(member))];

    /// <summary>Pieces that nobody wears, and better levels of those that he wears.</summary>
    private static IEnumerable<BattleAdvice> Gear(CharacterItemModel member)
    {
        var equipment = ViewModelManager.Model<EquipmentViewModel>();
        foreach (var piece in BagManager.Instance.EquipmentItemModels.Values.Where(static piece => piece is { NestData: not null, ShowOwner: false }))
        {
            yield return new("NewGear", piece.Name, piece.IconName, member.PowerWith(piece) - member.Power, () =>
            {
                Visit(member);
                equipment.OpenEquipmentMsgBox(piece.EquipmentType, member, resetModel: true);
            });
        }

        foreach (var piece in member.EquipmentDictionary.Values.Where(static piece => piece.CanUpgrade))
        {
            yield return new("BetterGear", piece.Name, piece.IconName, member.PowerWith(piece.AtLevelInReach()) - member.Power, () =>
            {
                Visit(member);
                equipment.OpenDetailMessageBox(piece, member);
            });
        }
    }

    private static void Visit(CharacterItemModel member)
    {
        var people = ViewModelManager.Model<CharacterViewModel>();
        people.OpenMenu();
        people.OpenCharacterMessageBox(member);
    }
}
