/*
 * Wraps the same number twice and checks that the two are equal and convert back, while their
 * bytes in memory differ. Integers and fractions of different sizes go through the same check.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core.Records;

public sealed class ObscuredTests
{
    [Fact]
    public void AMaskedNumberIsItselfButDoesNotLookLikeIt()
    {
        Check(-300);
        Check(1L << 40);
        Check(-0.5f);
        Check(1e300);
    }

    private static void Check<T>(T plain) where T : unmanaged, INumber<T>
    {
        // Each conversion masks the number anew.
        Obscured<T> first = plain, second = plain;
        Assert.Equal(plain, (T)first);
        Assert.Equal(first, second);
        Assert.NotEqual(BytesOf(first), BytesOf(second));
    }

    private static byte[] BytesOf<T>(Obscured<T> number) where T : unmanaged, INumber<T> => MemoryMarshal.AsBytes([number]).ToArray();
}
