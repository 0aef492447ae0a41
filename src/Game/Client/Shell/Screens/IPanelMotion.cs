namespace Drossmere.Game.Client.Shell;

/// <summary>How a panel comes and goes. It switches nothing off itself.</summary>
public interface IPanelMotion
{
    /// <summary>Whether taps rest while it comes and goes.</summary>
    bool KeepsTaps => true;

    void Open();

    /// <summary>Begins to go; answers for how many seconds of real time it can still be seen.</summary>
    double Close();
}
