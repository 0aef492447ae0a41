using Drossmere.Engine.Graphics.Modelling;

namespace Drossmere.Engine.Graphics.Baking;

/// <summary>A thing that moves as a whole: a tool, a parcel, a mushroom. Made when it is first seen, once for all copies.</summary>
public sealed class Prop(string name, Func<Shape> shape)
{
    private Model? model;

    public Prop(Model model)
        : this(model.Name, static () => Shape.None) => this.model = model;

    public Model Model => model ??= Baker.BakeAlone(name, shape());
}

/// <summary>Shows a prop at its object's place, in the light that is there.</summary>
public sealed class PropRenderer : Drawable
{
    public required Prop Prop { get; init; }

    public Colour FirstTint { get; set; } = Colour.White;

    public Colour SecondTint { get; set; } = Colour.White;

    /// <summary>White flash of something just hit, 0 to 1.</summary>
    public float Flash { get; set; }

    public override void Collect(DrawList list)
    {
        var place = Object.World;
        list.Add(Prop.Model, place, new Tint(FirstTint, SecondTint, App.Current.Get<LampField>().LightAt(place.Translation), Flash));
    }
}
