/*
 * Checks that a birth month typed as text is read only if it exists, isn't too long ago and has
 * begun: on 1 May 2030, May counts and June doesn't.
 */
using System;

namespace Yarv.Tests;

public sealed class BirthdayTests
{
    [Theory]
    [InlineData("2010", "4", true)]
    [InlineData("2030", "5", true)]
    [InlineData("2030", "6", false)]
    [InlineData("1899", "12", false)]
    [InlineData("2010", "13", false)]
    [InlineData("2010", "0", false)]
    [InlineData("", "4", false)]
    [InlineData("99999", "1", false)]
    public void Only_a_month_that_has_been_can_be_somebodys(string year, string month, bool isValid) =>
        Assert.Equal(isValid, PanelBirthdayDialogBox.Read(year, month, new DateTime(2030, 5, 1)) is not null);
}
