/*
 * Sends BitBuffers through two MessageCodecs that share a key text, one encoding and one decoding
 * in place. The tests fix the checksum and the enciphered bytes, check that messages of several
 * sizes survive the trip, and feed the decoder damaged ones.
 */
using System.Text;
using Drossmere.Core;

namespace Drossmere.Game.Tests.Core.Messages;

public sealed class MessageCodecTests
{
    private readonly MessageCodec sender = new("lantern");
    private readonly MessageCodec receiver = new("lantern");

    [Theory]
    [InlineData("CreateAccount", 3795)]
    [InlineData("NotifyError", 12565)]
    [InlineData("123456789", 0xBB3D)]
    public void CodesAreTheChecksumsOfNames(string name, int code) => Assert.Equal(code, Crc16.Compute(Encoding.ASCII.GetBytes(name)));

    [Fact]
    public void ABlockIsEncipheredAsOthersDo()
    {
        var message = new BitBuffer();
        // Low bytes go first, so the block is 11 22 up to 88. After its eight enciphered bytes
        // comes the length, 64 bits, as a four-byte number, and one more byte.
        message.Write(0x8877665544332211);
        sender.EncodeMessage(message);
        Assert.Equal("6A9581E72A8E40A9" + "40000000" + "02", Convert.ToHexString(message.Bytes));
    }

    /// <summary>
    /// Data fills blocks of 8 bytes and 5 bytes follow: 17 bits give 8 + 5 = 13, and 700,000 bits
    /// give 87,504 + 5 = 87,509. Only the 80,000 bits are compressed.
    /// </summary>
    [Theory]
    [InlineData(16, 13, ControlFlag.Encryption)]
    [InlineData(17, 13, ControlFlag.Encryption)]
    [InlineData(80_000, 100, ControlFlag.Encryption | ControlFlag.Compression)]
    [InlineData(700_000, 87_509, ControlFlag.Encryption)]
    public void AMessageArrivesAsItWasWritten(int bits, int mostBytes, ControlFlag flag)
    {
        var message = new BitBuffer();
        for (var i = 0; i < bits; i++)
        {
            message.Write(i % 3 == 0);
        }

        // A copy is needed because encoding and decoding change the buffer itself.
        var written = message.Bytes.ToArray();
        sender.EncodeMessage(message);
        Assert.Equal(flag, sender.EncodedFlag);
        Assert.InRange(message.LengthBytes, 13, mostBytes);
        receiver.DecodeMessage(message);
        Assert.Equal((bits, flag), (message.LengthBits, receiver.DecodedFlag));
        Assert.Equal(written, message.Bytes.ToArray());
    }

    [Fact]
    public void WhateverComesFromTheNetworkIsReadOrRefused()
    {
        var random = new Random(5);
        var refused = 0;
        for (var i = 0; i < 5000; i++)
        {
            var message = new BitBuffer();
            message.Write(Encoding.ASCII.GetBytes(new string('a', random.Next(60))));
            sender.EncodeMessage(message);
            message.Bytes[random.Next(message.LengthBytes)] = (byte)random.Next(256);
            // About half of the messages are also cut short, by anything from no bit to all of
            // them.
            message.LengthBits -= random.Next(2) * random.Next(message.LengthBits + 1);
            try
            {
                receiver.DecodeMessage(message);
            }
            catch (InvalidDataException)
            {
                refused++;
            }
        }

        // Both outcomes must occur: some damage is noticed and some messages still decode.
        Assert.InRange(refused, 1000, 4900);
    }
}
