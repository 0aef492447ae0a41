/*
 * Holds one way to write and one to read for each T, used for the fields of records and the keys
 * of their dictionaries. The static constructor chooses once for each T, so later calls go
 * straight to the delegate. Both halves of a pair must move the buffer equally far, or all that
 * follows is misread.
 */
using System.Runtime.CompilerServices;

namespace Drossmere.Core;

/// <summary>How values of a type go to the buffer and come back; types of their own travel as object values.</summary>
public static class WireType<T>
{
    public static readonly Action<BitBuffer, T> Write;
    public static readonly Func<BitBuffer, T> Read;

    static WireType()
    {
        // The default of a value type shows its type; that of a class or a nullable is null,
        // matches no type pattern and falls to the last two arms. An enum does not match int, so
        // it gets as far as Enum, while a byte travels as an object value.
        var (write, read) = default(T) switch
        {
            bool => Pair<bool>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadBoolean()),
            int => Pair<int>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadInt32()),
            long => Pair<long>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadInt64()),
            ulong => Pair<ulong>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadUInt64()),
            double => Pair<double>(static (buffer, value) => buffer.Write(BitConverter.DoubleToUInt64Bits(value)), static buffer => BitConverter.UInt64BitsToDouble(buffer.ReadUInt64())),
            float => Pair<float>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadSingle()),
            DateTime => Pair<DateTime>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadDateTime()),
            TimeSpan => Pair<TimeSpan>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadTimeSpan()),
            Vec3PosInt => Pair<Vec3PosInt>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadVec3PosInt()),
            Enum => Pair<T>(static (buffer, value) => buffer.Write(Unsafe.As<T, int>(ref value)), static buffer => Member(buffer.ReadInt32())),
            _ when typeof(T) == typeof(string) => Pair<string>(static (buffer, value) => buffer.Write(value), static buffer => buffer.ReadString() ?? ""),
            _ => Pair<T>(static (buffer, value) => buffer.WriteObject(value), static buffer => buffer.ReadObject<T>()!),
        };
        // The cast holds because an arm is reached only when its TValue is T.
        Write = (Action<BitBuffer, T>)write;
        Read = (Func<BitBuffer, T>)read;
    }

    private static (Delegate Write, Delegate Read) Pair<TValue>(Action<BitBuffer, TValue> write, Func<BitBuffer, TValue> read) => (write, read);

    /// <summary>
    /// Takes the four bytes as they are, without a look at the named members, so the enum must be
    /// 32 bits wide.
    /// </summary>
    private static T Member(int number) => Unsafe.As<int, T>(ref number);
}
