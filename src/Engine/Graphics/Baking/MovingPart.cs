using System.Numerics;
using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>A part of a scenery that moves by itself.</summary>
public sealed record MovingPart(Model Model, Motion Motion, Matrix4x4 Place);
