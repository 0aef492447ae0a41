/*
 * Gathers the buffs of one battle in two tables, one for affixes of gear and one for outfits.
 * Initialize empties them, Register then fills them fighter by fighter, and ActionUpdate lets the
 * timed ones run. Buffs with a trigger restore health; the others are only stored, to be read from
 * the tables.
 */
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>What gear, outfits and the captain do in this battle.</summary>
public sealed class BuffController : Component
{
    /// <summary>Seen on a fighter who gets health back.</summary>
    public Template? restoreEffect { get; init; }

    public BuffTable<AffixType> Affixes { get; } = new();

    public BuffTable<OutfitType> Outfits { get; } = new();

    public void Initialize()
    {
        // Register adds to what is already there, so values left from an earlier battle would
        // count again.
        Affixes.Clear();
        Outfits.Clear();
    }

    public void ActionUpdate(float frame)
    {
        Affixes.Update(frame);
        Outfits.Update(frame);
    }

    /// <summary>Takes up what a fighter wears, and what he does for all if he is the captain.</summary>
    public void Register(MemberEntity member, CharacterItemModel model)
    {
        // Gifts relies on this filter, since it reads NestData without a check.
        var worn = model.EquipmentDictionary.Values.Where(piece => piece.NestData != null).ToArray();
        foreach (var affix in worn.SelectMany(piece => piece.AffixItemModels))
        {
            // The amount is read when the trigger runs, so merged pieces count: values 5, 10 and
            // 5, 20 become 5, 30, which restores 30 every 5 seconds.
            Affixes.Register(member.ItemID, affix.Type, affix.AffixValues, affix.Type == AffixType.AddRestoreHp ? buff => member.Restore(buff.Values[1]) : null);
        }

        // Each step reached counts, not just the highest: four pieces of an outfit with gifts at 2
        // and 4 bring both.
        foreach (var skill in Gifts(worn))
        {
            Outfits.Register(member.ItemID, skill.Type, skill.ValueList, skill.Type == OutfitType.RestorePerSecond ? buff => member.Restore(buff.Values[1]) : null);
        }

        if (PlayerCharacter.Instance.PlayerMsg.BattleState.CaptainID == member.ItemID && model.NestData.CaptainSkillID.Length > 0 && GameDataSet.Instance.GetCaptainSkillData(model.NestData.CaptainSkillID) is { } gift)
        {
            // Kept apart from the captain's own buffs; it reaches a fighter through Merge.
            Affixes.RegisterForSquad(
                gift.Category switch { CaptainSkillType.AddHp => AffixType.AddMaxHp, CaptainSkillType.AddAtk => AffixType.AddAtk, _ => AffixType.AddAtkAndMaxHp },
                gift.ValueList);
        }
    }

    /// <summary>What pieces bring because they belong together.</summary>
    public static IEnumerable<OutfitSkillData> Gifts(IEnumerable<EquipmentItemModel> worn) => worn
        .Select(static piece => piece.NestData!.OutfitID).Where(static id => id.Length > 0).CountBy(static id => id)
        .SelectMany(static outfit => GameDataSet.Instance.GetOutfitData(outfit.Key)?.Num2SkillDic.Where(gift => gift.Key <= outfit.Value).Select(static gift => gift.Value) ?? []);
}
