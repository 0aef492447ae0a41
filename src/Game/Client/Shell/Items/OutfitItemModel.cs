using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>A set of a head, a body and a weapon: its pieces, which of them are worn, and what two or three of them do.</summary>
public sealed class OutfitItemModel : BindableObject
{
    private const int Pieces = 3;

    private readonly string outfitID;
    private readonly Dictionary<string, EquipmentData> equipmentDic;
    private readonly Dictionary<EquipmentType, EquipmentData> shown = [];
    private readonly Dictionary<int, OutfitSkillData> skills;
    private List<EquipmentData> worn = [];

    public OutfitItemModel(string outfitID)
    {
        this.outfitID = outfitID;
        var hasSet = outfitID.Length > 0;
        equipmentDic = hasSet ? GameDataSet.Instance.equipmentDataDictionary.Values.Where(row => row.OutfitID == outfitID).ToDictionary(row => row.ItemID) : [];
        skills = hasSet ? GameDataSet.Instance.GetOutfitData(outfitID)?.Num2SkillDic ?? [] : [];
        Show(equipmentDic.Values);
    }

    public string WeaponName => NameOf(EquipmentType.Weapon);

    public string HeadName => NameOf(EquipmentType.Head);

    public string BodyName => NameOf(EquipmentType.Body);

    public bool WeaponEquiped => IsWorn(EquipmentType.Weapon);

    public bool HeadEquiped => IsWorn(EquipmentType.Head);

    public bool BodyEquiped => IsWorn(EquipmentType.Body);

    public int EquipedCount => worn.Count;

    /// <summary>Enough of it is worn for the gift of two pieces, or of all three.</summary>
    public bool HasSkill_2P => EquipedCount >= 2;

    public bool HasSkill_3P => EquipedCount >= Pieces;

    public string EquipedCountDesc => $"{Localization.Instance.Get(TranslationID.Suit)} ({EquipedShare})";

    public string EquipedShare => outfitID.Length > 0 ? $"{EquipedCount}/{Pieces}" : "0/0";

    public string Skill_2P_Desc => SkillText(2);

    public string Skill_3P_Desc => SkillText(3);

    /// <summary>The pieces that the player still has to find.</summary>
    public string MissingDesc => Missing.Count == 0 ? "" : Localization.Instance.Format(
        "Outfit.Missing", Missing.Select(static row => Localization.Instance.Get(row.Name)).Aggregate(static (names, name) => Localization.Instance.Format("Outfit.Missing.List", names, name)));

    private List<EquipmentData> Missing => [.. equipmentDic.Values.Where(static row => !BagManager.Instance.InventoryMsg.EquipmentItems.Values.Any(piece => piece.ItemID == row.ItemID))];

    /// <summary>Tells which pieces of any kind are worn together. Those that are not keep their names.</summary>
    public void InitOutfit(IEnumerable<string> equipments)
    {
        worn = [.. equipments.Select(id => equipmentDic.GetValueOrDefault(id)).OfType<EquipmentData>()];
        Show(worn);
        NotifyAllPropertiesChanged();
    }

    public void OnLanguageChanged() => NotifyAllPropertiesChanged();

    private void Show(IEnumerable<EquipmentData> pieces)
    {
        foreach (var piece in pieces)
        {
            shown[piece.Type] = piece;
        }
    }

    private string NameOf(EquipmentType type) => Localization.Instance.Get(shown.GetValueOrDefault(type)?.Name) ?? "";

    private bool IsWorn(EquipmentType type) => worn.Exists(piece => piece.Type == type);

    private string SkillText(int pieces) => skills.GetValueOrDefault(pieces) is { } skill ? ValueText.Of(skill.DescFormat, skill.valueFormatList, skill.ValueList) : "";
}
