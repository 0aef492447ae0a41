/*
 * Builds the hidden way into the developer tools and the panel behind it. Entry makes two parts of
 * another panel tappable and hands them, with the code field, the button and the panel's UIGM, to
 * GMTools, which controls the way in. The panel has rows for two settings, wired through UIGM, and
 * two grids of buttons from DeveloperTools that are wired here directly.
 */
using System.Globalization;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Developer;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>What developers find behind the settings, once they know the way.</summary>
internal static class DeveloperPanel
{
    /// <summary>The way there: a title, a part below it that nobody takes for a button, a code.</summary>
    public static SceneObject Entry(SceneObject title, SceneObject hidden)
    {
        var field = Field().At(Spot.Bottom, -130, 150, 480, 92);
        field.Get<InputField>()!.Hint!.Localize("Developer.Code");
        var open = Button(Role.Chosen).Named("Open").Localize("Developer.Open").At(Spot.Bottom, 270, 140, 260, 112);
        var panel = Panel();
        return Group("Developer").With(field, open, panel).Has(new GMTools
        {
            title = title.Tappable(),
            debugButton = hidden.Tappable(),
            debugInputField = field.Get<InputField>()!,
            gmButton = open.Get<Button>()!,
            uigm = panel.Get<UIGM>()!,
        });
    }

    /// <summary>It takes taps, but neither looks nor sounds like a button.</summary>
    private static Button Tappable(this SceneObject part)
    {
        // A button hears only taps that a graphic takes, so the part needs one at or below it.
        // Only a bare Button is added, without a face.
        part.GetBelow<Graphic>()!.TakesTaps = true;
        return part.Add(new Button());
    }

    private static SceneObject Panel()
    {
        // These parts are made first because the tree and UIGM must refer to the same objects.
        var (channel, zombies, close) = (Field().At(Spot.Right, 250, 0, 120, 92), Switch().At(Spot.Right, 250, 0, 124, 66), CloseButton());
        var (setChannel, setZombies) = (Set(), Set());
        var amount = Field().AcrossTop(826, 92, 50, 50);
        // A starting amount, so that the gifts work before anything has been typed.
        amount.Get<InputField>()!.Content = "1000";
        return new SceneObject("Panel").Fill().With(
            Dim().Has(new LeavesWhenTapped()),
            Kit.Panel().At(Spot.Middle, 0, 0, 980, 1300).With(
                Sign().Localize("Developer"),
                Row("Developer.Channel", 130).With(channel, setChannel),
                Row("Developer.Zombies", 310).With(zombies, setZombies),
                Buttons(490, DeveloperTools.Tools),
                amount,
                Buttons(938, DeveloperTools.Gifts.Select(gift => (gift.Name, (Action)(() => Give(gift.Give))))),
                close)).Has(new UIGM
        {
            inputPatchSet = channel.Get<InputField>()!,
            patchButton = setChannel.Get<Button>()!,
            animatorToggle = zombies.Get<Toggle>()!,
            animatorButton = setZombies.Get<Button>()!,
            closeButton = close.Get<Button>()!,
        });

        // Reads the field at the moment of the tap, so one amount serves all gifts. Text that is
        // no whole number, or one too large for a long, gives nothing.
        void Give(Action<long> gift)
        {
            if (long.TryParse(amount.Get<InputField>()!.Content, CultureInfo.InvariantCulture, out var number))
            {
                gift(number);
            }
        }

        // Three columns take 3 * 280 + 2 * 20 = 880, just what a panel of 980 leaves between
        // margins of 50. Three rows take 308 of the 318, so a tenth button would run out of the
        // grid.
        static SceneObject Buttons(float y, IEnumerable<(string Name, Action Use)> buttons) => new SceneObject("Buttons").AcrossTop(y, 318, 50, 50)
            .Has(new GridLayout { CellSize = new(280, 96), Columns = 3, Spacing = new(20, 10) })
            .With([.. buttons.Select(static button => Use(Button(Role.Free, button.Name, size: 32), button.Use))]);

        static SceneObject Use(SceneObject button, Action use)
        {
            button.Get<Button>()!.Clicked += use;
            return button;
        }

        // The key is both the name of the object and its text. The 400 kept free on the right hold
        // the control, which ends 370 from the edge at most, and the Set button.
        static SceneObject Row(string key, float y) => new SceneObject(key).AcrossTop(y, 150, 50, 50).Has(new CardFace()).With(
            Words(Lettering.Name, Align.Left).Localize(key).Fill(40, 8, 400));

        static SceneObject Set() => Button(Role.Free).Named("Set").Localize("Developer.Set").At(Spot.Right, 30, 2, 190, 106);
    }
}
