using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Audio;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Screens.Commercials;

/// <summary>
/// Plays the commercials of the valley on a stage of its own, one sponsor after another. The world stands still and is
/// silent meanwhile. Who leaves before the end is asked first, since he gets nothing.
/// </summary>
public sealed class CommercialScreen : BindableBehaviour, IAdProvider
{
    public const string BoxName = "CommercialMessageBox";

    private const string Jingle = "Commercial";

    private int turn = Dice.Next(1000);

    public static CommercialScreen Instance => App.Current.Scenes.Manager<CommercialScreen>();

    /// <summary>Who pays for the pillows.</summary>
    public required IReadOnlyList<string> Sponsors { get; init; }

    /// <summary>Seconds that a commercial takes.</summary>
    public float Duration { get; init; } = 12;

    /// <summary>The second at which the sponsor is named; a short break shows only that.</summary>
    public float Finale { get; init; }

    /// <summary>Seconds that a short break takes.</summary>
    public float BreakDuration { get; init; } = 5;

    /// <summary>The second at which the present commercial ends.</summary>
    public float End { get; private set; }

    /// <summary>It brings no reward, so that whoever leaves it early is not asked first. Whoever says so takes it back, also when none could be shown.</summary>
    public bool PaysNothing { get; set; }

    /// <summary>Whose commercial it is.</summary>
    public string Sponsor => Sponsors[turn % Sponsors.Count];

    /// <summary>Whose name can be read below a battle; empty when there is none.</summary>
    public string Banner
    {
        get;
        private set
        {
            SetProperty(ref field, value);
            NotifyPropertyChanged(nameof(HasBanner));
            NotifyPropertyChanged(nameof(BannerName));
            NotifyPropertyChanged(nameof(BannerSlogan));
        }
    } = "";

    public bool HasBanner => Banner.Length > 0;

    public string BannerName => HasBanner ? Localization.Instance.Get($"Sponsor.{Banner}") ?? "" : "";

    public string BannerSlogan => HasBanner ? Localization.Instance.Get($"Sponsor.{Banner}.Slogan") ?? "" : "";

    /// <summary>Seconds since the curtain rose.</summary>
    public float Passed { get; private set; }

    public int SecondsLeft { get; private set => SetProperty(ref field, value); }

    /// <summary>The player wants to leave before the end.</summary>
    public bool IsAsking { get; private set => SetProperty(ref field, value); }

    public ICommand LeaveCommand { get; private set; } = null!;

    public ICommand StayCommand { get; private set; } = null!;

    /// <summary>What the back key and the corner's button do: ask, or take the question back.</summary>
    public ICommand CloseCommand { get; private set; } = null!;

    private static MessageBoxManager Boxes => MessageBoxManager.Instance;

    private static bool IsOpen => Boxes.IsOpen(BoxName);

    public bool IsAvailable(string adSceneID, AdsType type) => true;

    public void Show(string adSceneID, AdsType type, Action<AdsResult> closed)
    {
        turn++;
        (Passed, End) = type == AdsType.InterstitialAds ? (Finale, Finale + BreakDuration) : (0, Duration);
        IsAsking = false;
        SecondsLeft = (int)MathF.Ceiling(End - Passed);
        NotifyPropertyChanged(nameof(Sponsor));
        Boxes.Open(BoxName, new MessageBoxArgs { delayedCallback = _ => Finish(closed) });
        if (IsOpen)
        {
            TimeController.Instance.SetTimeScale(nameof(CommercialScreen), 0);
            App.Current.Get<Mixer>().IsPaused = true;
            GameAudioManager.Instance.PlayAudioIgnorePause(Jingle);
        }
    }

    public void ShowBanner(string adSceneID) => Banner = Sponsor;

    public void HideBanner() => Banner = "";

    protected override void OnCreated()
    {
        LeaveCommand = new RelayCommand(Close);
        StayCommand = new RelayCommand(() => IsAsking = false);
        CloseCommand = new RelayCommand(Leave);
        BindingManager.Instance.AddSource(this, nameof(CommercialScreen));
        AdvertisementManager.Instance.Provider = this;
    }

    protected override void OnUpdate()
    {
        if (IsAsking || !IsOpen)
        {
            return;
        }

        Passed += Clock.UnscaledFrameTime;
        SecondsLeft = (int)MathF.Ceiling(MathF.Max(0, End - Passed));
        if (Passed >= End)
        {
            Close();
        }
    }

    protected override void OnDestroyed()
    {
        BindingManager.Instance.RemoveSource(this);
        AdvertisementManager.Instance.Provider = new RuledAdProvider();
    }

    private void Leave()
    {
        if (PaysNothing)
        {
            Close();
        }
        else
        {
            IsAsking = !IsAsking;
        }
    }

    private static void Close() => Boxes.Close(BoxName, result: MessageBoxResult.Cancel);

    private void Finish(Action<AdsResult> closed)
    {
        TimeController.Instance.SetTimeScale(nameof(CommercialScreen), 1);
        App.Current.Get<Mixer>().IsPaused = false;
        GameAudioManager.Instance.StopSingleAudio(Jingle);
        closed(Passed >= End ? AdsResult.Finished : AdsResult.Skipped);
    }
}
