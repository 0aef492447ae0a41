namespace Drossmere.Engine;

/// <summary>A scene on its way: prepared step by step, then held at 0.9 until it may appear.</summary>
public sealed class SceneLoading
{
    /// <summary>Progress of a scene that is ready to appear.</summary>
    public const float Ready = 0.9f;

    private readonly SceneRecipe recipe;
    private int prepared;

    internal SceneLoading(SceneRecipe recipe, bool additive)
    {
        this.recipe = recipe;
        IsAdditive = additive;
    }

    public string Name => recipe.Name;

    public bool IsDone { get; internal set; }

    /// <summary>False holds the scene back at <see cref="Ready"/>.</summary>
    public bool MayAppear { get; set; } = true;

    public float Progress => IsDone ? 1 : Ready * (Steps == 0 ? 1 : (float)prepared / Steps);

    internal bool IsAdditive { get; }

    private int Steps => recipe.Preparations?.Count ?? 0;

    /// <summary>Does one step of work; true when the scene can be built.</summary>
    internal bool Prepare()
    {
        if (prepared < Steps)
        {
            var step = recipe.Preparations![prepared++];
            Guard.Run(recipe.Name, step);
            return false;
        }

        return MayAppear;
    }

    internal void Build() => Guard.Run($"Scene {recipe.Name}", recipe.Build);
}
