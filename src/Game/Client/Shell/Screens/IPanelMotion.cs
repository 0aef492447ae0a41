namespace Drossmere.Game.Client.Shell;

/// <summary>How a panel comes and goes. The component switches nothing off itself: it says when it is done.</summary>
public interface IPanelMotion
{
    void Open();

    void Close(Action then);
}
