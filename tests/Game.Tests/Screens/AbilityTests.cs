/*
 * Checks how AbilityManager combines modifiers into the attribute values of a room. Each test
 * hands it Gift objects, which report one value, type, operation and owner when Modify is called,
 * and then reads the result through GetAttributeValue. The owner decides how far a gift reaches: a
 * room, a house key built from level and state, "Buff", or the empty string for every room asked
 * here. The manager is a shared instance.
 */
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using static Drossmere.Rules.Data.Tables.ModifyDataType;

namespace Drossmere.Game.Tests.Screens;

public sealed class AbilityTests : GameTest
{
    private const string Room = "7";
    private static readonly string House = AbilityManager.GetLevelKey(3, LevelState.InMain);

    private static AbilityManager Abilities => AbilityManager.Instance;

    [Fact]
    public void ARoomEarnsItsValueRaisedByTheOtherRoomsOfTheHouseAndDoubledByTheBoost()
    {
        Assert.Equal("level_3_InMain", House);
        // With no gifts the income is 0 and the addition is 1, so the product stays neutral.
        Assert.Equal((0, 1), (Value(MaterialIncome), Value(IncomeAddition)));
        Give(50, MaterialIncome, Room);
        Give(0.1f, IncomeAddition, House);
        Give(0.2f, IncomeAddition, House);
        // A gift to the branch of the same level must not count: 50 × (1 + 0.1 + 0.2) is 65, and
        // with this 9 it would be far more.
        Give(9, IncomeAddition, AbilityManager.GetLevelKey(3, LevelState.InBranch));
        Assert.Equal(65, (int)(Value(MaterialIncome) * Value(IncomeAddition)));
        Give(1, MaterialIncome, "Buff");
        Assert.Equal(130, (int)(Value(MaterialIncome) * Value(IncomeAddition)));
        Give(5, MaterialIncome, "");
        // The gift without an owner joins the sum before the boost doubles it: (50 + 5) × 2 is
        // 110, and room 8, which has nothing else, gets 5 × 2.
        Assert.Equal((110, 10), (Value(MaterialIncome), Value(MaterialIncome, "8")));
    }

    [Theory]
    [InlineData(AbilityOperation.Add, 12)]
    [InlineData(AbilityOperation.Sub, 8)]
    [InlineData(AbilityOperation.Overwrite, 2)]
    [InlineData(AbilityOperation.OverTop, 10)]
    public void WhoComesLaterAddsTakesReplacesOrTops(AbilityOperation operation, double expected)
    {
        Give(10, MaterialIncome, Room);
        var second = new Gift(2, MaterialIncome, Room, operation);
        Abilities.AddDataModifier(second);
        // The same object added twice counts once, or Add would give 14 instead of 12.
        Abilities.AddDataModifier(second);
        Assert.Equal(expected, Abilities.GetAttributeValue(MaterialIncome, Room));
        // Without a refresh the old result stays readable until Refresh works it out again.
        Abilities.RemoveDataModifier(second, refresh: false);
        Assert.Equal(expected, Abilities.GetAttributeValue(MaterialIncome, Room));
        Abilities.Refresh();
        Assert.Equal(10, Abilities.GetAttributeValue(MaterialIncome, Room));
    }

    private static void Give(double value, ModifyDataType type, string owner) => Abilities.AddDataModifier(new Gift(value, type, owner));

    private static double Value(ModifyDataType type, string room = Room) => Abilities.GetAttributeValue(type, room, 3, LevelState.InMain);

    private sealed class Gift(double value, ModifyDataType type, string owner, AbilityOperation operation = AbilityOperation.Add) : IDataModifier
    {
        public void Modify(Action<double, ModifyDataType, AbilityOperation, string> modifyFunc) => modifyFunc(value, type, operation, owner);
    }
}
