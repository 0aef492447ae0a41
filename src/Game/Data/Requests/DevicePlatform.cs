/*
 * Platform of a device; without a None, unset reads as Android.
 */
namespace Drossmere.Game.Data;

public enum DevicePlatform
{
    Android,
    iOS,
}
