/*
 * Turns the arguments of a call into bits and back, guided by the parameters of the called method.
 * Write and Read walk the same parameter list and ask FormatOf for a format for each entry, kept
 * per type in a shared cache. Neither names nor a count are written here, so both ends must agree
 * on the parameters and their order.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using Drossmere.Core;

namespace Drossmere.Rules.Service;

/// <summary>The arguments of a call in a message: one after another, each as its parameter says.</summary>
public static class CallFormat
{
    /// <summary>
    /// One format serves many calls and threads, which works because the formats hold no state of
    /// their own.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, ValueFormat> Formats = new();

    public static void Write(BitBuffer message, IReadOnlyList<ParameterInfo> parameters, IReadOnlyList<object?> arguments)
    {
        for (var i = 0; i < parameters.Count; i++)
        {
            FormatOf(parameters[i]).Write(message, arguments[i]);
        }
    }

    public static object?[] Read(BitBuffer message, IReadOnlyList<ParameterInfo> parameters)
    {
        var arguments = new object?[parameters.Count];
        for (var i = 0; i < arguments.Length; i++)
        {
            arguments[i] = FormatOf(parameters[i]).Read(message);
        }

        return arguments;
    }

    /// <summary>
    /// A parameter marked as obscured is looked up as ObscuredInt and not as int, so it never
    /// shares the cached plain format of ordinary numbers.
    /// </summary>
    private static ValueFormat FormatOf(ParameterInfo parameter) => Formats.GetOrAdd(
        parameter.IsDefined(typeof(ObscuredAttribute)) ? typeof(ObscuredInt) : parameter.ParameterType,
        static type => type == typeof(BitBuffer) ? new DocumentFormat()
            : type == typeof(ObscuredInt) ? new ObscuredFormat()
            : (ValueFormat)Activator.CreateInstance(typeof(PlainFormat<>).MakeGenericType(type))!);

    private abstract class ValueFormat
    {
        public abstract void Write(BitBuffer message, object? value);

        public abstract object? Read(BitBuffer message);
    }

    private sealed class PlainFormat<T> : ValueFormat
    {
        public override void Write(BitBuffer message, object? value) => WireType<T>.Write(message, (T)value!);

        public override object? Read(BitBuffer message) => WireType<T>.Read(message);
    }

    /// <summary>The rest of the message, which ends at a bit and not at a byte.</summary>
    private sealed class DocumentFormat : ValueFormat
    {
        public override void Write(BitBuffer message, object? value)
        {
            var document = (BitBuffer)value!;
            // The document is appended in whole bytes and the surplus is cut off. With 10 bits in
            // the message and 13 in the document, two bytes bring it to 26 bits, and the length is
            // set back to 23.
            var length = message.LengthBits + document.LengthBits;
            message.Write(document.Bytes);
            message.LengthBits = length;
        }

        public override object Read(BitBuffer message)
        {
            // Takes all that is left, so a document must be the last parameter. Of 13 bits, one
            // byte is read whole and five bits singly.
            var length = message.LengthBits - message.Position;
            var document = new BitBuffer();
            document.Write(message.ReadBytes(length / 8));
            for (var left = length % 8; left > 0; left--)
            {
                document.Write(message.ReadBoolean());
            }

            return document;
        }
    }

    private sealed class ObscuredFormat : ValueFormat
    {
        public override void Write(BitBuffer message, object? value)
        {
            // A fresh key for each number; XOR with the same key undoes itself: 5 ^ 3 is 6, and 6
            // ^ 3 is 5 again.
            var key = RandomNumberGenerator.GetInt32(int.MinValue, int.MaxValue);
            message.WriteObject(new ObscuredInt { value = (int)value! ^ key, key = key });
        }

        public override object Read(BitBuffer message) => message.ReadObject<ObscuredInt>() is { } number ? number.value ^ number.key : throw new InvalidDataException("There is no number");
    }

    private sealed class ObscuredInt
    {
        public int value;
        public int key;
    }
}
