/*
 * Scatters trees and stones over the map's land by trial: random spots are drawn, and those on the
 * road, in a yard or on a sight are dropped. Plant is a lazy iterator, so each enumeration makes
 * its few models anew, then yields them again and again with other matrices. The seed is fixed,
 * and each draw depends on those before it.
 */
using static Drossmere.Content.Landscape.MapPlan;

namespace Drossmere.Content.Landscape;

/// <summary>What grows on the map: few trees along the road, woods at its sides.</summary>
internal static class LandWoods
{
    private const int Tries = 3800;

    /// <summary>So far from the middle most trees have been felled.</summary>
    private const float Clearing = 6.2f;
    private const float ClearedShare = 0.72f;

    /// <summary>Every tree and stone with its place.</summary>
    public static IEnumerable<(Model Model, Matrix4x4 Place)> Plant()
    {
        Model[] pines = [.. Enumerable.Range(0, 4).Select(i => Land.Make($"Map pine {i}", Pine(2.3f, i, i % 2 == 0 ? 0x4C9468 : 0x5DA36B)))];
        Model[] trees = [.. Enumerable.Range(0, 4).Select(i => Land.Make($"Map tree {i}", Tree(2.1f, i, i % 2 == 0 ? 0x7FB356 : 0x92C061, 9)))];
        Model[] snowy = [.. Enumerable.Range(0, 3).Select(i => Land.Make($"Map fir {i}", Pine(2.3f, i, 0xA9C9C4)))];
        var stone = Land.Make("Map stone", Stone(0.3f, 2));
        var chance = new Random(11);
        for (var i = 0; i < Tries; i++)
        {
            // Goes 60 map units past the upper and lower edge, z from about -68.6 to 17.5, so that
            // the woods don't stop at the edges.
            var (x, z) = (float.Lerp(-LandReach, LandReach, chance.NextSingle()), float.Lerp(OnLand(Height + 60).Z, OnLand(-60).Z, chance.NextSingle()));
            var size = 0.8f + (chance.NextSingle() * 0.5f);
            // The fourth draw happens only inside the clearing, so a new Clearing shifts all later
            // spots.
            if ((MathF.Abs(x) < Clearing && chance.NextSingle() < ClearedShare) || !IsFree(x, z))
            {
                continue;
            }

            var kinds = LandGround.IsSnow(x, z) ? snowy : i % 3 == 0 ? trees : pines;
            var model = i % 17 == 1 ? stone : kinds[i % kinds.Length];
            yield return (model, Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(i) * Matrix4x4.CreateTranslation(x, 0, z));
        }
    }

    /// <summary>
    /// Where no road point is within 3 in z, FromRoad returns a huge number and the first test
    /// passes.
    /// </summary>
    private static bool IsFree(float x, float z) =>
        FromRoad(x, z) > 1.35f
        && Sights.IsOpen(x, z)
        && !Places.Any(place => Vector2.Distance(new(place.X, place.Z), new(x, z)) < LandGround.YardRadius + 0.7f);
}
