namespace Drossmere.Gallery.Sounds;

/// <summary>
/// Measures how loud something is to people, in LUFS as broadcasters do (ITU-R BS.1770): high tones count more and very
/// low ones less, pauses do not count. Takes both sides in turn.
/// </summary>
internal sealed class LoudnessMeter
{
    private const int Rate = Engine.Audio.SoundClip.Rate;

    /// <summary>Loudness is looked at in blocks of four such pieces, each of a tenth of a second.</summary>
    private const int Piece = Rate / 10;
    private const int PiecesInBlock = 4;

    private readonly Filter[] sides = [new(), new()];
    private readonly List<double> pieces = [];
    private double power;
    private int count;

    public float Peak { get; private set; }

    public double Loudness
    {
        get
        {
            var blocks = Enumerable.Range(0, Math.Max(0, pieces.Count - PiecesInBlock + 1)).Select(i => pieces.GetRange(i, PiecesInBlock).Average()).Where(static power => ToLufs(power) > -70).ToList();
            var quietest = blocks.Count > 0 ? ToLufs(blocks.Average()) - 10 : 0;
            return ToLufs(blocks.Where(power => ToLufs(power) > quietest).DefaultIfEmpty(1e-12).Average());
        }
    }

    public void Add(ReadOnlySpan<float> samples)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            Peak = MathF.Max(Peak, MathF.Abs(samples[i]));
            var weighted = sides[i % 2].Weigh(samples[i]);
            power += weighted * weighted;
            if (i % 2 == 1 && ++count == Piece)
            {
                pieces.Add(power / Piece);
                (power, count) = (0, 0);
            }
        }
    }

    private static double ToLufs(double power) => -0.691 + (10 * Math.Log10(power));

    /// <summary>The ear: a shelf that lifts high tones, then a filter that takes away very low ones.</summary>
    private sealed class Filter
    {
        private readonly Biquad shelf = Shelf();
        private readonly Biquad highPass = HighPass();

        public double Weigh(double sample) => highPass.Next(shelf.Next(sample));

        private static Biquad Shelf()
        {
            var (k, q) = (Math.Tan(Math.PI * 1681.974450955533 / Rate), 0.7071752369554196);
            var high = Math.Pow(10, 3.999843853973347 / 20);
            var band = Math.Pow(high, 0.4996667741545416);
            return new Biquad(high + (band * k / q) + (k * k), 2 * ((k * k) - high), high - (band * k / q) + (k * k), k, q);
        }

        private static Biquad HighPass()
        {
            var (k, q) = (Math.Tan(Math.PI * 38.13547087602444 / Rate), 0.5003270373238773);
            var scale = 1 + (k / q) + (k * k);
            return new Biquad(scale, -2 * scale, scale, k, q);
        }
    }

    private sealed class Biquad(double b0, double b1, double b2, double k, double q)
    {
        private readonly double scale = 1 + (k / q) + (k * k);
        private double x1;
        private double x2;
        private double y1;
        private double y2;

        public double Next(double x)
        {
            var y = ((b0 * x) + (b1 * x1) + (b2 * x2) - (2 * ((k * k) - 1) * y1) - ((1 - (k / q) + (k * k)) * y2)) / scale;
            (x1, x2, y1, y2) = (x, x1, y, y1);
            return y;
        }
    }
}
