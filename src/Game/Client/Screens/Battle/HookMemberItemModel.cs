using Drossmere.Core;

namespace Drossmere.Game.Client.Screens.Battle;

/// <summary>A place in the picture of the squad that fights by itself.</summary>
public sealed class HookMemberItemModel : BindableObject
{
    /// <summary>Whose figure stands there.</summary>
    public string HookIconName { get; set => SetProperty(ref field, value); } = "";

    public bool JoinBattle { get; set => SetProperty(ref field, value); }
}
