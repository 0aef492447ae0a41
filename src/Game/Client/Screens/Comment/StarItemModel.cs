using Drossmere.Core;

namespace Drossmere.Game.Client.Screens.Comment;

/// <summary>One of the stars that a player can give.</summary>
public sealed class StarItemModel(Action give) : BindableObject
{
    public bool IsLit { get; set => SetProperty(ref field, value); }

    public ICommand GiveCommand { get; } = new RelayCommand(give);
}
