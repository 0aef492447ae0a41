using System.Numerics;
using Drossmere.Core;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.World.Building;

/// <summary>Before a floor can reach a level, another one must have reached one of its own.</summary>
public sealed record FloorUpgradeConfig(int targetLevel, FloorEntity targetEntity, int targetEntityLevel);

/// <summary>Cells that nobody walks through while the floor stands at a level.</summary>
public sealed record FloorBlockConfig(int targetLevel, params Vec3PosInt[] blockPaths);

/// <summary>How a floor's model is turned at a level, in degrees.</summary>
public sealed record FloorRotConfig(int targetLevel, Vector3 euler);

/// <summary>Where the marker of a floor hangs at a level.</summary>
public sealed record UpgradingHintConfig(int targetLevel, Vector3 offset);

/// <summary>The marker of floors of a kind that can be improved.</summary>
public sealed record BuildHintConfig(FloorContentType contentType, Template buildHint);
