/*
 * Tells whether an advertisement's mission is open or waiting; a new AdvertisementItemState starts
 * as Doing, the zero value.
 */
namespace Drossmere.Rules.Data;

public enum AdMissionState
{
    Doing,
    CoolDown,
}
