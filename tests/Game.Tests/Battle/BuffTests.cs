using Drossmere.Game.Client.Battle;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Battle;

/// <summary>Marlo stands on Clover Lane with attack 100 and health 1000, and what he wears does the rest.</summary>
public sealed class BuffTests : GameTest
{
    private readonly MemberEntity marlo;

    public BuffTests()
    {
        var battle = new TestBattle(App);
        battle.Join("Marlo", level: 1, "Broom");
        battle.Begin(stage: 1);
        marlo = Field.memberManager.Units[0];
        marlo.Status.Initialize(1000, 100);
    }

    private static GameStateController Field => TestBattle.Field;

    private static BuffTable<AffixType> Affixes => Field.buffController.Affixes;

    private static BuffTable<OutfitType> Outfits => Field.buffController.Outfits;

    [Fact]
    public void ACriticalBlowComesOnTopAndSkillsHaveNoLuck()
    {
        Assert.Equal(100, Blow());
        Affixes.Register(marlo.ItemID, AffixType.AddCritHitChance, [0.4f]);
        Affixes.Register(marlo.ItemID, AffixType.AddCritHitChance, [0.6f]);
        Outfits.Register(marlo.ItemID, OutfitType.CriticalDamage, [0.5f]);
        Assert.Equal(250, Blow());
        Assert.Equal(150, Field.CalculateDamage(marlo, 1.5f, AttackType.Skill));
    }

    [Fact]
    public void EveryThirdBlowComesTwice()
    {
        Outfits.Register(marlo.ItemID, OutfitType.OneMoreDamage, [3]);
        marlo.Status.accumHit = 0;
        Assert.Equal([100, 100, 200, 100, 100, 200], Enumerable.Range(0, 6).Select(_ => Blow()));
    }

    [Theory]
    [InlineData(100, 928)]
    [InlineData(0.9f, 1000)]
    public void ArmourTakesItsShareOneAfterTheOther(float damage, long left)
    {
        Affixes.Register(marlo.ItemID, AffixType.AddHurtReduceRatio, [0.2f]);
        Outfits.Register(marlo.ItemID, OutfitType.HurtReduce, [0.1f]);
        marlo.TakeHurt(new DamageInfo(marlo, damage));
        Assert.Equal(left, marlo.Status.hp);
    }

    [Fact]
    public void WhoeverIsNearlyAsleepIsWokenTwiceEvenFromBelowZero()
    {
        Outfits.Register(marlo.ItemID, OutfitType.RestoreLowHp, [0.3f, 2, 0.1f]);
        Assert.Equal([450, 300, 50, 0], new[] { 750f, 250, 250, 100 }.Select(Left));
        Assert.True(marlo.IsDead);

        marlo.Status.Initialize(1000, 100);
        Outfits.Clear();
        Outfits.Register(marlo.ItemID, OutfitType.RestoreLowHp, [0.3f, 1, 0.2f]);
        marlo.Status.ReduceHp(1100);
        Assert.Equal(100, marlo.Status.hp);

        long Left(float damage)
        {
            marlo.TakeHurt(new DamageInfo(marlo, damage));
            return marlo.Status.hp;
        }
    }

    [Fact]
    public void TheCaptainsGiftJoinsWhatAFighterHasOfHisOwn()
    {
        Affixes.Clear();
        Affixes.Register(marlo.ItemID, AffixType.AddAtk, [0.1f]);
        Affixes.RegisterForSquad(AffixType.AddAtk, [0.2f]);
        Affixes.RegisterForSquad(AffixType.AddMaxHp, [0.5f]);
        marlo.InitBuffAttribute();
        Assert.Equal((130, 1500, 1500), (marlo.Status.atk, marlo.Status.maxHp, marlo.Status.hp));
    }

    [Fact]
    public void TwoThatMakeFasterMultiply()
    {
        var pause = marlo.Status.hitCD;
        Affixes.Register(marlo.ItemID, AffixType.AddAttackSpeed, [0.2f]);
        Outfits.Register(marlo.ItemID, OutfitType.HitSpeed, [0.1f]);
        marlo.InitBuffAttribute();
        Assert.Equal(pause * 0.72f, marlo.Status.hitCD, 0.001f);
    }

    private float Blow() => Field.CalculateDamage(marlo, 1, AttackType.Normal);
}
