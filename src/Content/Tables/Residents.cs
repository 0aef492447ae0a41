using System.Runtime.CompilerServices;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Tables;

/// <summary>Who lives in the houses, works, strolls and fights.</summary>
public static class Residents
{
    public static readonly Person
        Marlo = Fighter(Grade.A, health: 1, attack: 1.05, CaptainSkillType.AddAtk) with { IsLead = true, Wears = Gear.Broom },
        Catherine = Fighter(Grade.B, health: 0.75, attack: 1.4, CaptainSkillType.AddAtk),
        Ombrak = Fighter(Grade.B, health: 1.4, attack: 0.75, CaptainSkillType.AddHp),
        Nilo = Fighter(Grade.A, health: 0.7, attack: 1.6, CaptainSkillType.AddAtk),
        Fenn = Fighter(Grade.A, health: 1.55, attack: 0.75, CaptainSkillType.AddHp),
        Dorle = Fighter(Grade.S, health: 1.2, attack: 1.2, CaptainSkillType.AddHp_Atk),
        Greta = Keeper() with { IsLead = true },
        Bram = Keeper(),
        Crumpet = Pet() with { BurgerPause = 90 },
        Waffle = Pet(),
        Admiral = Pet(),
        Nettle = Pet(),
        Countess = Pet();

    /// <summary>The share that a captain adds for the whole team; of both, each a little less.</summary>
    private const float CaptainShare = 0.1f;
    private const float CaptainShareOfBoth = 0.06f;

    /// <summary>The last level at each star, and the snapshots that the next star costs.</summary>
    private static readonly (int TopLevel, int Snapshots)[] Stars = [(15, 10), (25, 20), (35, 40), (45, 60), (55, 80), (70, 0)];

    private static int TopLevel => Stars[^1].TopLevel;

    public static List<Person> All => Declared.In<Person>(typeof(Residents));

    public static IEnumerable<Person> Fighters => All.Where(person => person.Fights);

    public static CharacterDataContainer Characters() => new()
    {
        CharacterDatas = [.. All.Select(Character)],
        StarUpgradeDatas = [.. Stars.Select((star, index) => new StarUpgradeData { ItemID = StarId(index), MaxLevel = star.TopLevel, FragmentCost = star.Snapshots })],
        AttributeDatas = [.. All.SelectMany(Attributes)],
        SkillDatas = [.. All.Where(person => person.IsPet).Select(pet => new SkillData
        {
            ItemID = pet.Id,
            Category = pet.BurgerPause > 0 ? SkillCategory.Hamburger : SkillCategory.Mining,
            CoolDown = pet.BurgerPause,
            SkillDesc = Names.Text("Skill", pet.Id),
        })],
        CaptainSkillDatas = [.. Fighters.Select(person => person.Captain).Distinct().Select(skill => new CaptainSkillData
        {
            ItemID = $"{skill}",
            Name = Names.Text("Captain", $"{skill}"),
            IconName = $"Captain_{skill}",
            DescFormat = Names.Description("Captain", $"{skill}"),
            ValueFormats = ["{0:P0}"],
            Category = skill,
            ValueList = [skill == CaptainSkillType.AddHp_Atk ? CaptainShareOfBoth : CaptainShare],
        })],
    };

    public static FragmentItemContainer Fragments() => new()
    {
        FragmentItems = [.. Fighters.Select(person => new FragmentItemData
        {
            ItemID = person.Id,
            IconName = person.Id,
            Name = Names.Text("Fragment", person.Id),
            Description = "Fragment.Desc",
        })],
    };

    private static Person Fighter(Grade grade, double health, double attack, CaptainSkillType captain, [CallerMemberName] string id = "") =>
        new(id, grade) { Health = health, Attack = attack, Captain = captain };

    private static Person Keeper([CallerMemberName] string id = "") => new(id, Grade.C) { KeepsTheLight = true };

    private static Person Pet([CallerMemberName] string id = "") => new(id, Grade.D) { IsPet = true };

    private static CharacterData Character(Person person, int place) => new()
    {
        ItemID = person.Id,
        Name = Names.Text("Character", person.Id),
        Description = Names.Description("Character", person.Id),
        UnlockOption = person.KeepsTheLight ? "" : Names.Text("Meet", person.Id),
        IconName = person.Id,
        HookIconName = person.Id,
        Picture = Names.Portrait(person.Id),
        PrefabName = person.Id,
        Grade = person.Grade,
        Default = person.KeepsTheLight,
        IsLead = person.IsLead,
        OrderBy = place + 1,
        UseMsgBox = !person.IsLead && !person.KeepsTheLight && !person.IsPet,
        Type = person.KeepsTheLight ? CharacterType.Branch : CharacterType.Main,
        Category = person.IsPet ? CharacterCategory.Robot : CharacterCategory.Human,
        SkillID = person.IsPet ? person.Id : "",
        CaptainSkillID = person.Fights ? $"{person.Captain}" : "",
        CanJoinBattle = person.Fights,
        EquipmentList = person.Wears is { } piece ? [piece.Id] : [],
        StarUpgradeList = [.. Stars.Take(person.Fights ? Stars.Length : 1).Select((_, star) => StarId(star))],
        AttributeRange = $"{FirstAttribute(place)},{FirstAttribute(place) + TopLevel}",
        AnalyticsID = place + 1,
    };

    /// <summary>One row a level, and one before the first that nobody reads.</summary>
    private static IEnumerable<AttributeData> Attributes(Person person, int place) =>
        Enumerable.Range(0, person.Fights ? TopLevel + 1 : 1).Select(level => new AttributeData
        {
            Index = FirstAttribute(place) + level,
            ItemID = $"{person.Id}_{level}",
            HpValue = (long)Math.Round(400 * person.Health * Math.Pow(1.06, level - 1)),
            AttackValue = (long)Math.Round(40 * person.Attack * Math.Pow(1.06, level - 1)),
            ExpCost = (int)Math.Round(400 * Math.Pow(1.1, level)),
        });

    private static int FirstAttribute(int place) => (place + 1) * 100;

    private static string StarId(int star) => $"Star_{star}";
}
