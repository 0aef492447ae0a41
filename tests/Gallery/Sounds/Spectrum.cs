using System.Numerics;

namespace Drossmere.Gallery.Sounds;

/// <summary>How the power of a sound is spread over low and high tones, and over the middle and the sides. Takes both sides in turn.</summary>
internal sealed class Spectrum
{
    private const int Size = 4096;

    private readonly double[] powers = new double[Size / 2];
    private readonly Complex[] window = new Complex[Size];
    private double middle;
    private double aside;
    private int filled;

    /// <summary>The sides against the middle, in dB.</summary>
    public double Width => ToDb(aside / middle);

    /// <summary>What lies between two heights against all of it, in dB.</summary>
    public double Share(double low, double high)
    {
        const double Step = (double)Engine.Audio.SoundClip.Rate / Size;
        return ToDb(powers.Where((_, i) => i * Step >= low && i * Step < high).Sum() / powers.Sum());
    }

    public void Add(ReadOnlySpan<float> samples)
    {
        for (var i = 0; i + 1 < samples.Length; i += 2)
        {
            var (sum, difference) = (samples[i] + samples[i + 1], samples[i] - samples[i + 1]);
            middle += sum * sum;
            aside += difference * difference;
            window[filled] = sum * Math.Pow(Math.Sin(Math.PI * filled / Size), 2);
            if (++filled == Size)
            {
                filled = 0;
                Transform(window);
                for (var tone = 0; tone < powers.Length; tone++)
                {
                    powers[tone] += window[tone].Magnitude * window[tone].Magnitude;
                }
            }
        }
    }

    private static double ToDb(double share) => 10 * Math.Log10(share + 1e-12);

    /// <summary>The fast Fourier transform, by halves.</summary>
    private static void Transform(Span<Complex> values)
    {
        if (values.Length == 1)
        {
            return;
        }

        var half = values.Length / 2;
        var parts = new Complex[values.Length];
        for (var i = 0; i < half; i++)
        {
            (parts[i], parts[half + i]) = (values[2 * i], values[(2 * i) + 1]);
        }

        Transform(parts.AsSpan(0, half));
        Transform(parts.AsSpan(half));
        for (var i = 0; i < half; i++)
        {
            var turned = parts[half + i] * Complex.FromPolarCoordinates(1, -Math.Tau * i / values.Length);
            (values[i], values[half + i]) = (parts[i] + turned, parts[i] - turned);
        }
    }
}
