namespace Drossmere.Rules.Platform;

/// <summary>The publisher's library for reports. None comes with the game: whoever links one hands it to <see cref="XundSDKManager"/>.</summary>
public interface IXundSDK
{
    /// <summary>Starts it with the record of the application, as JSON. It throws when it cannot.</summary>
    void InitApp(string information);

    void ReportData(string eventName, string json);

    /// <summary>Now and then, with the seconds of the last frame.</summary>
    void Update(float seconds);

    void OnApplicationPause(bool paused);

    void OnApplicationQuit();
}
