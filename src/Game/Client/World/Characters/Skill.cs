using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>What somebody does by himself now and then, while he lives in the house.</summary>
public abstract class Skill : Component
{
    private const float Never = 0.001f;

    private float timer;
    private bool pause;

    protected SkillData? skillData { get; private set; }

    protected CharacterEntity? characterEntity { get; private set; }

    /// <summary>He is at it; the time until the next one counts from its end.</summary>
    protected bool skilling { get; private set; }

    private float CoolDown => skillData?.CoolDown ?? 0;

    public void Initialize(CharacterEntity owner, string skillID)
    {
        (characterEntity, skillData) = (owner, GameDataSet.Instance.GetSkillData(skillID));
        timer = 0;
    }

    /// <summary>Begins to wait anew.</summary>
    public void Restart()
    {
        pause = false;
        timer = 0;
    }

    public void Pause() => pause = true;

    protected virtual void SkillStart() => skilling = true;

    protected void SkillEnd() => skilling = false;

    protected override void OnUpdate()
    {
        if (CoolDown <= Never || pause || skilling || CharacterEntityController.Instance is { StartEvacuate: true })
        {
            return;
        }

        timer += Clock.FrameTime;
        if (timer >= CoolDown)
        {
            timer = 0;
            SkillStart();
        }
    }
}
