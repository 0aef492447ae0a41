/*
 * Checks that copies, texts with type names and binary documents give the same data back, and that
 * reading fails for a type the caller has not named.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Newtonsoft.Json;

namespace Drossmere.Game.Tests.Core.Json;

public sealed class JsonExtensionTests
{
    [Fact]
    public void ACopyIsNewDownToItsRecords()
    {
        var player = new Player { Gold = 5, HeartState = { Amount = 3 } };
        player.GetMessageBuffer();
        var copy = player.Clone();
        // The copy must have -1, with all bits set, as its DirtyFlags, and so must the HeartState
        // inside it.
        Assert.Equal((5L, 3, -1, -1), (copy.Gold, copy.HeartState.Amount, copy.DirtyFlags, copy.HeartState.DirtyFlags));
    }

    [Fact]
    public void ATextCanNameKnownTypesOnly()
    {
        var text = JsonExtension.ToJsonWithTypeName(new Circle { Radius = 2 });
        Assert.Equal(2, Assert.IsType<Circle>(JsonExtension.FromJsonWithTypeName<Shape>(text, typeof(Circle))).Radius);
        // The same text fails without Circle in the call: the type name in the text is not enough.
        Assert.Throws<JsonSerializationException>(() => JsonExtension.FromJsonWithTypeName<Shape>(text));

        var buffer = new BitBuffer();
        new ObjectWrapper(new Circle { Radius = 2 }).Write(buffer);
        Assert.Equal(2, ((Circle)ObjectWrapper.Read(buffer, typeof(Circle)).Value).Radius);
        // Goes back to the start to read the same bytes again. Naming the base class Shape does
        // not admit a Circle.
        buffer.Position = 0;
        Assert.Throws<InvalidDataException>(() => ObjectWrapper.Read(buffer, typeof(Shape)));
    }

    [Fact]
    public void BinaryDocumentsHoldObjectsListsAndDictionaries()
    {
        var place = new Vec3PosInt(1, -2, 3);
        var (asObject, asPlace) = (new BitBuffer(), new BitBuffer());
        asObject.WriteObject(place);
        asPlace.Write(place);
        // Both ways of writing must give the same bytes, so that either can be read by ReadObject.
        Assert.Equal(asObject.Bytes.ToArray(), asPlace.Bytes.ToArray());
        Assert.Equal(place, asObject.ReadObject<Vec3PosInt>());

        // The key is a Vec3PosInt and not a string, and it must come back equal for the entry to
        // be found.
        var places = new Dictionary<Vec3PosInt, string> { [place] = "here" };
        Assert.Equal(places, JsonExtension.FromBsonDictionary<Vec3PosInt, string>(JsonExtension.ToBsonDictionary(places)));
        Assert.Null(JsonExtension.ToBson(null));
    }

    private class Shape;

    private sealed class Circle : Shape
    {
        public int Radius { get; set; }
    }
}
