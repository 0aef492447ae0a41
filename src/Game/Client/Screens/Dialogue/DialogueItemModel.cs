using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Screens.Dialogue;

/// <summary>One line of a conversation: who stands left and right, and what is said.</summary>
public sealed class DialogueItemModel : BindableObject
{
    private readonly DialoguePartData nestData;

    public DialogueItemModel(DialoguePartData data, Action next)
    {
        nestData = data;
        Left = new DialogueCharacterItemModel(data.LeftID, data.LeftID == data.SpeakerID);
        Right = new DialogueCharacterItemModel(data.RightID, data.RightID == data.SpeakerID);
        ContinueCommand = new RelayCommand(next);
    }

    public DialogueCharacterItemModel Left { get; }

    public DialogueCharacterItemModel Right { get; }

    public string SpeakerID => nestData.SpeakerID;

    /// <summary>Name of the one who speaks.</summary>
    public string? SpeakerName => new DialogueCharacterItemModel(nestData.SpeakerID, true).Name;

    public string? DialogueContent => Localization.Instance.Get(nestData.Content);

    /// <summary>Seconds that the line stays; about 0 waits for a tap.</summary>
    public float Duration => nestData.Duation;

    public ICommand ContinueCommand { get; }
}

/// <summary>A portrait in a conversation.</summary>
public sealed class DialogueCharacterItemModel(string speakerID, bool speaks) : BindableObject
{
    private readonly SpeakerData? speakerData = speakerID.Length > 0 ? GameDataSet.Instance.GetSpeakerData(speakerID) : null;

    public string? IconName => speakerData?.IconName;

    public string? Name => Localization.Instance.Get(speakerData?.Name);

    public bool IsSpeaking => speakerData != null && speaks;

    public bool IsListening => speakerData != null && !speaks;
}
