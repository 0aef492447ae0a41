using System.Numerics;
using System.Runtime.CompilerServices;
using Drossmere.Engine.Interface;
using Drossmere.Game.Core.Languages;

namespace Drossmere.Game.Core;

/// <summary>The words in which a panel's recipe says what its parts show of the model: <c>text.Bind(nameof(FloorItemModel.Name))</c>.</summary>
public static class BinderExtensions
{
    /// <summary>Gives an object, and all below it, the model that is registered under a name.</summary>
    public static SceneObject Model(this SceneObject panel, string sourceName)
    {
        panel.Add(new DataContext());
        panel.Add(new DataContextRegister { RequiredSource = sourceName });
        return panel;
    }

    /// <summary>Gives an object, and all below it, a model that lies inside the model around it.</summary>
    public static SceneObject InnerModel(this SceneObject part, string path)
    {
        part.Add(new DataContext());
        part.Add(new CustomDataContextBinder { Path = path });
        return part;
    }

    public static SceneObject ShowWhen(this SceneObject part, string path)
    {
        part.Add(new BoolSelector { Path = path, Targets = [part] });
        return part;
    }

    public static SceneObject HideWhen(this SceneObject part, string path)
    {
        part.Add(new BoolSelector { Path = path, InverseTargets = [part] });
        return part;
    }

    /// <summary>Shows it while the model's number, or member of an enumeration, is one of these.</summary>
    public static SceneObject ShowFor(this SceneObject part, string path, params IEnumerable<int> values)
    {
        part.Add(new IntSelector { Path = path, Configs = [.. values.Select(value => new IntSelector.Config(value, part))] });
        return part;
    }

    /// <summary>Shows it while the model's word is one of these.</summary>
    public static SceneObject ShowFor(this SceneObject part, string path, params IEnumerable<string> values)
    {
        part.Add(new StringSelector { Path = path, Configs = [.. values.Select(value => new StringSelector.Config(value, part))] });
        return part;
    }

    /// <summary>Shows each item of a collection as a copy of the template, one after the other.</summary>
    public static SceneObject Items(this SceneObject container, string path, Template template, string viewPath = "")
    {
        container.Add(new CollectionBinder { CollectionPath = path, ViewTemplate = template, CollectionViewPath = viewPath });
        return container;
    }

    /// <summary>The same with a recipe, whose parts are bound to the item.</summary>
    public static SceneObject Items(this SceneObject container, string path, Func<SceneObject> recipe, string viewPath = "", [CallerArgumentExpression(nameof(recipe))] string name = "") =>
        container.Items(path, ItemTemplate(recipe, name), viewPath);

    /// <summary>Shows a list of any length, made of copies of a recipe; each takes <paramref name="itemSize"/> along the list.</summary>
    public static ScrollView Items(this ScrollView scroll, string path, float itemSize, Func<SceneObject> recipe, [CallerArgumentExpression(nameof(recipe))] string name = "")
    {
        scroll.Object.Add(new ListDynamicBinder { Path = path, ItemSize = itemSize, ItemTemplate = ItemTemplate(recipe, name), ViewType = TypeOf(scroll) });
        return scroll;
    }

    /// <summary>The same for a list that glides to the item whose number the model gives, and comes to rest on items.</summary>
    public static ScrollView Items(this ScrollView scroll, string path, string focusPath, float itemSize, Func<SceneObject> recipe, [CallerArgumentExpression(nameof(recipe))] string name = "")
    {
        scroll.Object.Add(new CustomDynamicBinder { Path = path, FocusPath = focusPath, ItemSize = itemSize, ItemTemplate = ItemTemplate(recipe, name), ViewType = TypeOf(scroll) });
        return scroll;
    }

    /// <summary>Shows a list of any length as cells, several to a line.</summary>
    public static ScrollView Cells(this ScrollView scroll, string path, Vector2 cellSize, int perLine, Func<SceneObject> recipe, string focusPath = "", [CallerArgumentExpression(nameof(recipe))] string name = "")
    {
        scroll.Object.Add(new CustomListDynamicBinder
        {
            Path = path,
            FocusPath = focusPath,
            ItemSize = cellSize,
            ItemCount = perLine,
            ItemTemplate = ItemTemplate(recipe, name),
            ViewType = TypeOf(scroll),
        });
        return scroll;
    }

    /// <summary>Makes a recipe a template whose copies can be given an item.</summary>
    public static Template ItemTemplate(Func<SceneObject> recipe, [CallerArgumentExpression(nameof(recipe))] string name = "") => new(name, () =>
    {
        var view = recipe();
        if (view.Get<IDataContext>() == null)
        {
            view.Add(new DataContext());
        }

        return view;
    });

    /// <summary>Shows a value; it stands at {0} of the format.</summary>
    public static Text Bind(this Text text, string path, string format = "") => text.With(new TextBinder { Path = path, FormatString = format });

    /// <summary>Shows a number or a date as the player's language writes it.</summary>
    public static Text BindLocal(this Text text, string path, string format = "") => text.With(new CultureTextBinder { TextSourcePath = path, TextFormatString = format });

    /// <summary>Shows the text of a key in the player's language: <c>text.Localize(nameof(TranslationID.Free))</c>.</summary>
    public static Text Localize(this Text text, string key) => text.With(new TextLocalize { Key = key });

    /// <summary>Shows a sprite by its name.</summary>
    public static Picture Bind(this Picture picture, string path) => picture.With(new ImageBinder { Path = path, ConverterName = nameof(SpriteNameConverter) });

    /// <summary>Shows a share, 0 to 1, of a filled picture.</summary>
    public static Picture Fill(this Picture picture, string path) => picture.With(new FillAmountBinder { Path = path });

    public static T Tint<T>(this T graphic, string path) where T : Graphic => graphic.With(new ColorBinder { Path = path });

    /// <summary>Runs a command at a click; the button is grey while that cannot be done.</summary>
    public static Button Command(this Button button, string path) => button.With(new ButtonBinder { Path = path });

    public static Toggle Bind(this Toggle toggle, string path) => toggle.With(new ToggleBinder { Path = path });

    public static Slider Bind(this Slider slider, string path, string minPath = "", string maxPath = "") =>
        slider.With(new SliderBinder { Path = path, MinValuePath = minPath, MaxValuePath = maxPath });

    /// <summary>Binds the number of the chosen option, and the options.</summary>
    public static DropDown Bind(this DropDown dropDown, string path, string optionsPath = "") =>
        dropDown.With(new DropdownBinder { Path = path, StringOptionsPath = optionsPath });

    public static InputField Bind(this InputField field, string path, bool whenDone = false) => field.With(new InputFieldBinder
    {
        Path = path,
        Trigger = whenDone ? InputFieldBinder.UpdateSourceTrigger.EditEnd : InputFieldBinder.UpdateSourceTrigger.ValueChanged,
    });

    private static T With<T>(this T widget, Component binder) where T : Component
    {
        widget.Object.Add(binder);
        return widget;
    }

    private static ScrollViewType TypeOf(ScrollView scroll) => scroll.Vertical ? ScrollViewType.Vertical : ScrollViewType.Horizontal;
}
