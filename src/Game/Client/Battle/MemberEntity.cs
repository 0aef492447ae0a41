using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>One of the player's people in a battle. Goes for whoever is nearest, with whatever he holds.</summary>
public sealed class MemberEntity : BattleUnit
{
    private const string weaponPath = "Battle/Weapon/";

    /// <summary>Where people are as their clothes make them.</summary>
    private const string figurePath = "Figure/";

    /// <summary>How somebody strikes who holds nothing.</summary>
    public static readonly AttackConfig BareHands = new() { HitCD = 2, HitRange = 0.35f, ForwardDuration = 0.2f, BackwardDuration = 0.1f, MoveSpeed = 1, DamgeEntityName = Config.NoWeaponHit };

    private CharacterData? characterData;
    private WeaponEntity? weaponEntity;

    /// <summary>Share of the usual time that his blows take.</summary>
    private float attackTime = 1;

    public required SceneObject hand { get; init; }

    public override string ItemID => characterData?.ItemID ?? "";

    public override CharacterCategory CharacterCategory => CharacterCategory.Human;

    public CharacterClass AttackClass { get; private set; }

    protected override SceneObject HitOrigin => weaponEntity?.muzzle ?? hand;

    protected override bool ShowsAttackEffect => weaponEntity != null && AttackClass == CharacterClass.Melee;

    private static GameStateController? Battle => GameStateController.Instance;

    /// <summary>Takes his strength and his weapon from what the player sees on his card.</summary>
    public void Initialized(CharacterData data)
    {
        characterData = data;
        if (BagManager.Instance.CharacterItemModels.GetValueOrDefault(data.ItemID) is not { } model)
        {
            return;
        }

        if (model.Clothes.Length > 0 && App.Current.Resources.Load<FigureModel>(figurePath + data.PrefabName + model.Clothes) is { } dressed)
        {
            Get<Figure>()?.Model = dressed;
        }

        Status.Initialize(model.Hp, model.Atk);
        if (model.Weapon.NestData is { } weapon && GameDataSet.Instance.GetAttackConfigData(weapon.ConfigID) is { } attack)
        {
            AttackClass = weapon.Class;
            Hold(weapon.PrefabName);
            Status.SetHitCofig(attack.HitCD, attack.HitRange, attack.ForwardDuration, attack.BackwardDuration, attack.MoveSpeed);
            Begin(attack.DamgeEntityName, AttackClass == CharacterClass.Shooter);
        }
        else
        {
            Status.SetHitCofig(BareHands.HitCD, BareHands.HitRange, BareHands.ForwardDuration, BareHands.BackwardDuration, BareHands.MoveSpeed);
            Begin(BareHands.DamgeEntityName, shoots: false);
        }

        Battle?.buffController.Register(this, model);
    }

    /// <summary>Once the whole squad is there: what he wears and what the captain gives.</summary>
    public void InitBuffAttribute()
    {
        if (Battle is not { buffController: var buffs })
        {
            return;
        }

        foreach (var buff in buffs.Affixes.Merge(ItemID))
        {
            var share = buff.Values[0];
            Status.AtkAddition(buff.Type is AffixType.AddAtk or AffixType.AddAtkAndMaxHp ? share : 0);
            Status.HpAddition(buff.Type is AffixType.AddMaxHp or AffixType.AddAtkAndMaxHp ? share : 0);
            HitFaster(buff.Type == AffixType.AddAttackSpeed ? share : 0);
        }

        foreach (var buff in buffs.Outfits.Merge(ItemID).Where(buff => buff.Type == OutfitType.HitSpeed))
        {
            HitFaster(buff.Values[0]);
        }
    }

    public override void ChangeTarget()
    {
        var nearest = float.PositiveInfinity;
        var enemies = Battle?.enemyManager.Units ?? [];
        Target = enemies.Count > 0 ? enemies[0] : null;
        for (var i = 0; i < enemies.Count; i++)
        {
            var enemy = enemies[i];
            var distance = Vector3.DistanceSquared(enemy.Place, Place);
            if (!enemy.IsDead && distance < nearest)
            {
                (Target, nearest) = (enemy, distance);
            }
        }
    }

    public void ChangeHappyState() => Hsm.ChangeState(nameof(HappyState));

    /// <summary>Gets a share of his health back.</summary>
    public void Restore(float share)
    {
        if (IsDead)
        {
            return;
        }

        var heal = Math.Max(1, share * Status.maxHp);
        this.Pop(PopType.Restore, heal);
        Status.AddHp(heal);
        if (Battle is { buffController.restoreEffect: { } effect } battle)
        {
            battle.RegisterEffectSpeed(ParticlePool.Instance?.CreateFx(effect, Object));
        }
    }

    protected override IEnumerable<IState> MoreStates() => [new HappyState(this, Hsm)];

    protected override void UpdateMore(float frame) => weaponEntity?.ActionUpdate(frame);

    protected override void Accompany() => weaponEntity?.FireEffect();

    private void Hold(string weapon)
    {
        weaponEntity = App.Current.Resources.Load<Template>(weaponPath + weapon)?.Make(hand).Get<WeaponEntity>();
        foreach (var effect in weaponEntity?.fireEffects ?? [])
        {
            Battle?.RegisterEffectSpeed(effect);
        }
    }

    /// <summary>His blows take a share less time, and so does all that is seen of them.</summary>
    private void HitFaster(float share)
    {
        if (share == 0)
        {
            return;
        }

        Status.HitSpeedAddition(share);
        attackTime *= 1 - share;
        animator?.Set("AttackSpeed", attackTime);
        if (attackEffect?.Get<ParticleSystem>() is { } particles)
        {
            Battle?.RegisterEffectSpeed(particles, 1 / attackTime);
        }
    }

    /// <summary>The battle is won: he cheers to the viewer.</summary>
    private sealed class HappyState(MemberEntity owner, HierarchicalStateMachine hsm) : BehaviourState<MemberEntity>(owner, hsm)
    {
        public override void OnEnter()
        {
            Owner.SetTrigger("Happy");
            Owner.weaponEntity?.ClearEffects();
            Owner.SetRotation(SceneCameraController.Instance.Object.Position);
        }

        public override void OnUpdate(float frame) => Owner.RotateBody(frame);
    }
}
