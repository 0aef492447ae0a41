namespace Drossmere.Core;

/// <summary>Settings among the resources that announce their changes.</summary>
public abstract class BindableAsset : BindableObject;
