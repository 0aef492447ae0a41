/*
 * Pins two helpers: a version name of three parts becomes major * 10,000 + minor * 100 + patch,
 * while names of two, four or no parts give 0; and copied text can be read back.
 */
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

public sealed class SystemUtilityTests : GameTest
{
    [Theory]
    [InlineData("1.2.3", 10_203)]
    [InlineData("1.12.0", 11_200)]
    [InlineData("1.2", 0)]
    [InlineData("1.2.3.4", 0)]
    [InlineData("", 0)]
    public void LaterVersionsHaveLargerNumbers(string name, int code) => Assert.Equal(code, SystemUtility.GetVersionCode(name));

    [Fact]
    public void WhatWasCopiedCanBePasted()
    {
        var pasted = "";
        SystemUtility.SetClipboard("A mushroom");
        // The next line already compares, so the callback has to run before this call returns.
        SystemUtility.GetClipboard(text => pasted = text);
        Assert.Equal("A mushroom", pasted);
    }
}
