/*
 * Copies the state of a camera, its light and the shadow map into the named values that shader
 * programs read. Nothing is drawn or kept here: the values take effect when a program is next used
 * with them, so both overloads run before that. MovingShadows puts the sun's projection under
 * viewProjection as well, so the first overload must run again before the camera draws.
 */
using System.Numerics;

namespace Drossmere.Engine.Graphics.Device;

/// <summary>Writes down for the shaders in which light a camera sees the scene.</summary>
internal static class LightValues
{
    public static void Set(ShaderValues values, Daylight light, Camera camera, Vector2 pictureSize)
    {
        values.Set("viewProjection", camera.View * camera.Projection);
        // Size is itself a pair and fills the first two numbers; the start fills the last two.
        values.Set("bend", new Vector4(camera.Bend.Size, camera.Bend.Start.X, camera.Bend.Start.Y));
        values.Set("eye", camera.Object.Position);
        values.Set("pictureSize", pictureSize);
        values.Set("sunDirection", light.SunDirection);
        values.Set("sunLight", light.Sun);
        values.Set("lightAbove", light.Above);
        values.Set("lightBelow", light.Below);
        values.Set("fillLight", light.Fill);
        values.Set("lampLight", light.Lamps);
        values.Set("lampLevels", new Vector2(light.LampLevel, light.StreetLampLevel));
        values.Set("rimLight", light.Rim);
        values.Set("windowLight", light.Windows);
        values.Set("shadeTint", light.Shade);
        // The haze is measured from the focus, not from the eye: with a focus distance of 20 and a
        // start of 10 it begins at 30.
        values.Set("haze", new Vector3(camera.FocusDistance + light.HazeStart, camera.FocusDistance + light.HazeEnd, light.Haze));
        values.Set("mist", new Vector2(camera.FocusDistance, light.Mist));
        values.Set("skyTop", light.SkyTop.ToVector3());
        values.Set("skyMiddle", light.SkyMiddle.ToVector3());
        values.Set("skyBottom", light.SkyBottom.ToVector3());
        values.Set("skyGlow", light.SkyGlow);
        values.Set("skyPlaces", new Vector3(light.SkyMiddleHeight, light.SkyGlowPlace.X, light.SkyGlowPlace.Y));
        values.Set("stars", light.Stars);
        values.Set("northernLights", light.NorthernLights);
        values.Set("darkTint", light.DarkTint);
        values.Set("grade", new Vector3(light.Saturation, light.Exposure, light.Contrast));
    }

    public static void Set(ShaderValues values, ShadowMap shadows)
    {
        values.Set("sunProjection", shadows.Projection);
        // Width spread over Size gives the extent of a single texel.
        values.Set("shadowTexel", shadows.Width / shadows.Size);
    }
}
