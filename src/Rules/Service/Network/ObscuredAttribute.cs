namespace Drossmere.Rules.Service;

/// <summary>The number travels masked: as a document with what the mask made of it and the mask.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class ObscuredAttribute : Attribute;
