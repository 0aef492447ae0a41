using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>How a part of a thing moves by itself, seen from where it was made: a wheel that turns, a flag that waves.</summary>
public delegate Matrix4x4 Motion(double seconds);
