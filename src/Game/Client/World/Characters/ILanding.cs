using Drossmere.Core;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>Somebody who comes into the house from above.</summary>
public interface ILanding
{
    /// <summary>Lets the character of that id come down on a cell.</summary>
    void OnLanding(string id, Vec3PosInt landingPos);
}
