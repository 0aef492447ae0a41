using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.Battle;

/// <summary>
/// A small picture of the squad at work while nobody plays: each throws something at one of those who come by, who is gone a
/// moment later and comes back after a while. Nothing is won or lost here.
/// </summary>
public sealed class BattleHookShow : Component
{
    private readonly Dictionary<SceneObject, double> enemyDeathDic = [];
    private readonly Dictionary<SceneObject, double> memberHitDic = [];
    private readonly Dictionary<SceneObject, SceneObject> memberTargetDic = [];

    public static BattleHookShow? Instance => App.Current.Scenes.Single<BattleHookShow>();

    public required IReadOnlyList<SceneObject> enemys { get; init; }

    public required IReadOnlyList<SceneObject> members { get; init; }

    /// <summary>Flies forward from whoever throws.</summary>
    public Template? shootEffect { get; init; }

    /// <summary>Seen where somebody vanishes.</summary>
    public Template? goneEffect { get; init; }

    /// <summary>Holds what flies.</summary>
    public required SceneObject effectContent { get; init; }

    /// <summary>Seconds until somebody who is gone comes back.</summary>
    public float rebornCD { get; init; } = 5;

    /// <summary>Seconds from one throw to the next, and from a throw until it lands.</summary>
    public float hitCD { get; init; } = 5;

    public float hitDuration { get; init; } = 1;

    /// <summary>Who stands in the members' places, by the names of their figures and in what they wear; all other places are empty.</summary>
    public void ShowTeam(IReadOnlyList<string> names)
    {
        for (var i = 0; i < members.Count; i++)
        {
            var name = names.ElementAtOrDefault(i);
            members[i].Active = name != null;
            if (name != null)
            {
                Show(members[i], name, name + BagManager.Instance.CharacterItemModels.GetValueOrDefault(name)?.Clothes);
            }
        }
    }

    /// <summary>Once a second while somebody looks on.</summary>
    public void BattleShowUpdate(int memberCount)
    {
        CheckEnemyReborn();
        CheckMemberHit(memberCount);
    }

    public void CheckEnemyReborn()
    {
        foreach (var enemy in enemys)
        {
            enemy.Active |= Clock.GameTime - enemyDeathDic[enemy] >= rebornCD;
        }
    }

    /// <summary>Lets the first so many members go on.</summary>
    public void CheckMemberHit(int memberCount)
    {
        for (var i = 0; i < Math.Min(memberCount, members.Count); i++)
        {
            var member = members[i];
            if (!member.Active)
            {
                memberTargetDic.Remove(member);
            }
            else if (!MemberHit(member) && !memberTargetDic.ContainsKey(member) && Clock.GameTime - memberHitDic[member] >= hitCD && Choose(i) is { } target)
            {
                StartHit(member, target);
            }
        }
    }

    protected override void OnCreated()
    {
        foreach (var enemy in enemys)
        {
            enemyDeathDic[enemy] = Clock.GameTime;
        }

        foreach (var member in members)
        {
            memberHitDic[member] = Clock.GameTime;
        }
    }

    private static void Show(SceneObject place, string name, string look)
    {
        if (place.Find(look) != null)
        {
            return;
        }

        foreach (var other in place.Children)
        {
            SceneObject.Destroy(other);
        }

        var resources = App.Current.Resources;
        if (resources.Load<Template>($"Figure/{name}")?.Make(place) is { } figure)
        {
            figure.Name = look;
            if (look != name && resources.Load<FigureModel>($"Figure/{look}") is { } dressed)
            {
                figure.Get<Figure>()?.Model = dressed;
            }
        }
    }

    /// <summary>Whoever stands opposite, or else the first at whom nobody aims.</summary>
    private SceneObject? Choose(int member) => enemys.Skip(member).Take(1).Concat(enemys).FirstOrDefault(enemy => enemy.Active && !memberTargetDic.ContainsValue(enemy));

    private bool MemberHit(SceneObject owner)
    {
        if (!memberTargetDic.TryGetValue(owner, out var target) || Clock.GameTime - memberHitDic[owner] < hitDuration)
        {
            return false;
        }

        if (goneEffect != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(goneEffect, target.Position, parent: effectContent);
        }

        target.Active = false;
        memberHitDic[owner] = enemyDeathDic[target] = Clock.GameTime;
        return memberTargetDic.Remove(owner);
    }

    private void StartHit(SceneObject owner, SceneObject target)
    {
        memberTargetDic[owner] = target;
        memberHitDic[owner] = Clock.GameTime;
        owner.GetBelow<Animator>()?.Set("Attack");
        if (shootEffect != null)
        {
            ParticlePool.Instance?.CreateFxDynamic(shootEffect, owner.Position, Turning.LookRotation(target.Position - owner.Position), effectContent);
        }
    }
}
