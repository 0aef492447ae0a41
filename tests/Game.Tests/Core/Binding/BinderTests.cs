/*
 * Puts binders on one scene object, changes a model's properties and checks what the widgets,
 * animators and child objects then show. The constructor gives that object a DataContext whose
 * Source is the shared model and a rectangle of 110 by 40, so a test needs only to name model
 * properties by path. Show wraps most changes in one frame before and one after; where the timing
 * itself matters, a test steps the frames by hand. The log is recorded from construction on,
 * because two tests judge by its entries.
 */
using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;

namespace Drossmere.Game.Tests.Core;

/// <summary>One model with a value of each kind, and one object that shows it in a hundred ways.</summary>
public sealed class BinderTests : GameTest
{
    private readonly IReadOnlyList<LogEntry> log = Log.Record();
    private readonly Model model = new();
    private readonly SceneObject place;

    public BinderTests()
    {
        place = new SceneObject("Place");
        place.Add(new DataContext { Source = model });
        place.Add(new LayoutRect { SizeDelta = new Vector2(110, 40) });
    }

    [Fact]
    public void PicturesAndRectanglesShowTheirValues()
    {
        var picture = place.Add(new Picture());
        place.Add(new FillAmountBinder { Path = nameof(Model.Share) });
        place.Add(new ColorSetter { Path = nameof(Model.Word), DefaultColor = 0x111111, Configs = [new("gold", 0xFFD700)] });
        place.Add(new MaskFillBinder { FillAmountSourcePath = nameof(Model.Share), Offset = 10 });
        place.Add(new RectBinder { AnchoredPositionPath = nameof(Model.Point) });
        // The "gold" styles end with one for a property named "Nothing"; the test expects the
        // style before it to take effect all the same.
        place.Add(new CustomizedSetter
        {
            Path = nameof(Model.Word),
            Target = picture,
            DefaultStyle = [new(nameof(Picture.KeepsShape), false)],
            Configs = [new("gold", new StyleSetter(nameof(Picture.KeepsShape), true), new StyleSetter("Nothing", 1))],
        });

        // Word is still "" here and matches no config, which is why the default colour and the
        // default style are expected below.
        Show(() => model.Share = 0.5f);
        // The width of 60 fits 10 + 0.5 * (110 - 10): the offset stays filled and the share
        // applies to the rest. The height stays at 40.
        Assert.Equal((0.5f, new Vector2(60, 40)), (picture.FillAmount, picture.Rect.Size));
        Assert.Equal((0x111111, false), (picture.Colour, picture.KeepsShape));
        Show(() => (model.Word, model.Point) = ("gold", new Vector2(7, 8)));
        Assert.Equal((0xFFD700, true), (picture.Colour, picture.KeepsShape));
        Assert.Equal(new Vector2(7, 8), picture.Rect.AnchoredPosition);
    }

    [Fact]
    public void AModelSaysHowAPictureIsDrawnAndWhatItLiesAbove()
    {
        var (picture, gold) = (place.Add(new Picture()), new Material("gold"));
        // The test adds no Canvas itself, yet it expects to find one on the object afterwards,
        // with the number as its Order.
        place.Add(new SpriteBinder { MaterialSourcePath = nameof(Model.Word), LayerSourcePath = nameof(Model.Number), SpriteRenderMaterials = [new("silver"), gold] });

        Show(() => (model.Word, model.Number) = ("gold", 3));
        // A word that names none of the materials must leave the last one in place, so gold is
        // still expected.
        Show(() => model.Word = "unknown");
        Assert.Equal((gold, 3), (picture.Material, place.Get<Canvas>()!.Order));
    }

    [Fact]
    public void SpritesAreFoundByTheirNames()
    {
        foreach (var path in new[] { "Icons/gold", "Late/heart" })
        {
            App.Resources.Add(path, () => new Sprite(path, new Vector2(120, 80)));
        }

        // "heart" is not in the atlas handed to the converter. DynamicAtlasData pairs it with
        // "Late", and the atlas of that name has to come from the resources.
        App.Resources.Add("Late", () => new SpriteAtlas("Late"));
        var (missing, empty) = (new Sprite("missing", Vector2.One), new Sprite("empty", Vector2.One));
        new SceneObject("Converter").Add(new SpriteNameConverter
        {
            Atlases = [new SpriteAtlas("Icons")],
            DynamicAtlas = new DynamicAtlasData(("heart", "Late")),
            MissingSprite = missing,
            EmptySprite = empty,
        });
        var picture = place.Add(new Picture());
        place.Bind(nameof(Model.Word));
        var box = new SceneObject("Box", place);
        box.Add(new LayoutRect());
        box.Add(new Picture());
        // Goes through the same converter by its name, and also gives the box the size of the
        // sprite, 120 by 80.
        box.Add(new ContentFitImageBinder { Path = nameof(Model.Word), ConverterName = nameof(SpriteNameConverter) });

        Show(() => model.Word = "gold");
        Assert.Equal("Icons/gold", picture.Sprite!.Name);
        Assert.Equal(new Vector2(120, 80), box.Get<LayoutRect>()!.Size);
        Show(() => model.Word = "heart");
        Assert.Equal("Late/heart", picture.Sprite!.Name);
        // An unknown name and an empty one are different cases, each with its own sprite, and both
        // replace the heart shown before.
        Show(() => model.Word = "unknown");
        Assert.Same(missing, picture.Sprite);
        Show(() => model.Word = "");
        Assert.Same(empty, picture.Sprite);
    }

    /// <summary>
    /// The config's number stands on the left of the comparison and the model's on the right. With
    /// the model at 3, Greater shows "five" because 5 &gt; 3, and LessEqual shows "one" and "three"
    /// because 1 &lt;= 3 and 3 &lt;= 3.
    /// </summary>
    [Theory]
    [InlineData(IntSelector.TestFunction.Greater, "five")]
    [InlineData(IntSelector.TestFunction.LessEqual, "one three")]
    [InlineData(IntSelector.TestFunction.Equal, "three")]
    [InlineData(IntSelector.TestFunction.Never, "")]
    public void ObjectsAreShownByNumber(IntSelector.TestFunction function, string expected)
    {
        var (one, three, five) = (new SceneObject("one", place), new SceneObject("three", place), new SceneObject("five", place));
        place.Add(new IntSelector { Path = nameof(Model.Number), Function = function, Configs = [new(1, one), new(3, three), new(5, five)] });

        Show(() => model.Number = 3);
        // Joins the names of the active children in child order; with none active the result is
        // "", as the Never case expects.
        Assert.Equal(expected, string.Join(' ', place.Children.Where(child => child.Active).Select(child => child.Name)));
    }

    [Fact]
    public void ClosedDoorIsSwappedOnlyWhenItsAnimationHasEnded()
    {
        var (open, closed) = (new SceneObject("open", place), new SceneObject("closed", place));
        var animator = place.Add(new Animator { Controller = new AnimatorController() });
        // No parameter name is given here, yet the checks read "Open" from the animator.
        place.Add(new AnimatorBoolBinder { Path = nameof(Model.Flag), Targets = [open], InverseTargets = [closed], Duration = 0.5f });
        Show(() => model.Flag = true);
        Assert.Equal((true, false, true), (open.Active, closed.Active, animator.GetBool("Open")));

        // Opening swaps the objects at once. Closing turns the parameter off at once but keeps the
        // open object visible for the Duration of 0.5 seconds, so the swap is checked after 0.6.
        Show(() => model.Flag = false);
        Assert.Equal((true, false, false), (open.Active, closed.Active, animator.GetBool("Open")));
        new Playtest(App).Run(seconds: 0.6);
        Assert.Equal((false, true), (open.Active, closed.Active));
    }

    [Fact]
    public void HiddenAnimatorLearnsItsParametersAgain()
    {
        var animator = place.Add(new Animator { Controller = new AnimatorController() });
        place.Add(new AnimatorBinder { Path = nameof(Model.Number), Type = AnimatorBinder.ParameterType.Int, ParameterName = "Level" });
        place.Add(new AnimatorBinder { Path = nameof(Model.Cheer), Type = AnimatorBinder.ParameterType.Trigger, ParameterName = "Cheer" });
        Show(() => model.Number = 4);

        // A trigger set while the object is hidden is still delivered if the object returns after
        // one frame. The number set before hiding must be there again too.
        place.Active = false;
        model.Cheer.SetTrigger();
        App.Frame(0.02);
        place.Active = true;
        Assert.Equal((4, true), (animator.GetInt("Level"), animator.GetBool("Cheer")));

        // The same steps with one frame more: after two hidden frames the trigger has lapsed and
        // must not fire late.
        place.Active = false;
        model.Cheer.SetTrigger();
        App.Frame(0.02);
        App.Frame(0.02);
        place.Active = true;
        Assert.False(animator.GetBool("Cheer"));
    }

    [Fact]
    public void InnerModelIsFollowedWhenItIsReplaced()
    {
        // Gives the part the inner model as its source, so Word below means Inner.Word there,
        // while the holder's Word is that of the outer model.
        var part = new SceneObject("Part", place).InnerModel(nameof(Model.Inner));
        var text = part.Add(new Text());
        part.Bind(nameof(Model.Word));
        var holder = new SceneObject("Holder", place);
        // The path of the template is the prefix plus the word: "Rooms/" and "kitchen" lead to the
        // resource registered below.
        holder.Add(new InstantiteTemplateBinder { Path = nameof(Model.Word), ResourcePath = "Rooms/" });
        App.Resources.Add("Rooms/kitchen", () => new SceneObject("stove"));

        Show(() => model.Inner = new Model { Word = "first" });
        Assert.Equal("first", text.Content);
        // Replaces the inner object instead of changing its Word, so the text can turn to "second"
        // only if the binding moves over to the new object.
        Show(() => (model.Inner, model.Word) = (new Model { Word = "second" }, "kitchen"));
        Assert.Equal("second", text.Content);
        Assert.Equal(["stove"], holder.Children.Select(child => child.Name));
        // No resource exists for "Rooms/cellar"; the stove must go even though nothing takes its
        // place.
        Show(() => model.Word = "cellar");
        Assert.Empty(holder.Children);
    }

    [Fact]
    public void FieldTakesOnlyWhatTheModelLetsIn()
    {
        place.Add(new Canvas());
        place.Add(new Picture());
        place.Add(new InputField());
        place.Add(new InputFieldBinder { Path = nameof(Model.Word), ValidateInputPath = nameof(Model.Judge), Trigger = InputFieldBinder.UpdateSourceTrigger.EditEnd });
        var player = new Playtest(App);

        // Judge sees each typed character and lets the digits through, so "a1b2" becomes "12".
        // With the EditEnd trigger the model keeps "" until Enter ends the edit.
        player.Run(seconds: 0.1).Tap("Place").Type("a1b2");
        Assert.Equal("", model.Word);
        player.Press(Key.Enter);
        Assert.Equal("12", model.Word);
        Assert.DoesNotContain(log, entry => entry.Level == LogLevel.Error);
    }

    [Fact]
    public void BinderWithoutItsWidgetOrModelSaysSo()
    {
        place.Add(new ToggleBinder { Path = nameof(Model.Flag) });
        // This object has no parent, so there is no DataContext above it from which the command
        // could be taken.
        new SceneObject("Lost").Command(nameof(Model.Word)).Add(new Button());
        App.Frame(0.02);
        // Compares the whole log, so the order counts and a further entry would fail the test.
        Assert.Equal(["Require Toggle Component (ToggleBinder of Place)", "Failed to find DataContext (Lost)"], log.Select(entry => entry.Text));
    }

    /// <summary>
    /// Steps a frame before the change, so that binders added just now have lived through one with
    /// the old values, and a frame after it, so that the checks see a finished frame.
    /// </summary>
    private void Show(Action change)
    {
        App.Frame(0.02);
        change();
        App.Frame(0.02);
    }

    /// <summary>
    /// The settable properties announce their changes through SetProperty. Cheer and Judge have no
    /// setter, so each model keeps the same trigger and the same function for life.
    /// </summary>
    private sealed class Model : BindableObject
    {
        public int Number { get; set => SetProperty(ref field, value); }

        public float Share { get; set => SetProperty(ref field, value); }

        public bool Flag { get; set => SetProperty(ref field, value); }

        public string Word { get; set => SetProperty(ref field, value); } = "";

        public Vector2 Point { get; set => SetProperty(ref field, value); }

        public Model? Inner { get; set => SetProperty(ref field, value); }

        public AnimatorTrigger Cheer { get; } = new();

        /// <summary>
        /// Returns the typed character to accept it and '\0' to refuse it.
        /// </summary>
        public Func<string, int, char, char> Judge { get; } = static (_, _, typed) => char.IsDigit(typed) ? typed : '\0';
    }
}
