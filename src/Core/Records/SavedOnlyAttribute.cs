namespace Drossmere.Core;

/// <summary>A property of a document that is kept in the save and never sent.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SavedOnlyAttribute : Attribute;
