using Drossmere.Engine.Animation;

namespace Drossmere.Content.Characters;

/// <summary>Figures that stand still for a picture.</summary>
internal static class Standing
{
    /// <summary>Every part of a figure at rest that can be seen, with its place and its colours.</summary>
    public static IEnumerable<(Model Model, Matrix4x4 Place, Tint Tint)> AtRest(this FigureModel figure, Func<FigurePart, bool>? isSeen = null)
    {
        var places = new Matrix4x4[figure.Skeleton.Count];
        figure.Skeleton.Solve(new Pose(figure.Skeleton), Matrix4x4.Identity, places);
        return figure.Parts
            .Where(part => part.Mood is null or (int)Mood.Happy && !figure.Skeleton[part.Joint].IsHidden && isSeen?.Invoke(part) != false)
            .Select(part => (part.Model, places[part.Joint], new Tint(part.Tint ?? figure.FirstTint, figure.SecondTint)));
    }
}
