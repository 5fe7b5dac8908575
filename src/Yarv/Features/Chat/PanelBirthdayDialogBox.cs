/*
 * Takes a year and a month, checks them on the device and sends them to the server. Typed signs
 * pass through ToDigit, and a tap on the entry button has Read turn both texts into the first day
 * of that month. Null shows the error line and sends nothing; otherwise EntryBirthday sends the
 * month, passes an accepted answer to GlobalDataManager and closes the dialog.
 */
using System;
using System.Collections;
using System.Globalization;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Asks in which month the player was born.</summary>
[Template("PanelBirthdayDialogBox")]
public sealed class PanelBirthdayDialogBox : PanelBase
{
    const int EarliestYear = 1900;
    const double GrowTime = 0.2;

    [Stored] public InputField UserInputYear;
    [Stored] public InputField UserInputMonth;
    [Stored] public RectTransform MyWindow;

    /// <summary>Shown when there is no such month.</summary>
    [Stored] public Label ErrorText;

    public void OnTouchEntryButton()
    {
        // The first day of the month is compared with now, so the current month still passes while
        // the next one gives null, as do month 13 and an empty text.
        var birthday = Read(UserInputYear.Text, UserInputMonth.Text, DateTime.Now);
        ErrorText.Object.Active = birthday is null;
        if (birthday is { } month)
            UIManager.I.Run(EntryBirthday(month));
    }

    public void OnTouchClose() => Close();

    /// <summary>Null for what can't be anybody's month of birth.</summary>
    public static DateTime? Read(string year, string month, DateTime now) =>
        int.TryParse(year, NumberStyles.None, CultureInfo.InvariantCulture, out var y) && y is >= EarliestYear and <= 9999
        && int.TryParse(month, NumberStyles.None, CultureInfo.InvariantCulture, out var m) && m is >= 1 and <= 12
        && new DateTime(y, m, 1) is var birthday && birthday <= now
            ? birthday
            : null;

    protected override void OnCreated()
    {
        base.OnCreated();
        // A wide ７ becomes 7, and what is no digit becomes '\0'. Read needs this, because its
        // parsing takes plain digits alone.
        UserInputYear.Check = UserInputMonth.Check = static (_, _, added) => ToDigit(added);
        ErrorText.Object.Active = false;
    }

    /// <summary>
    /// Width and height grow from 0 while depth stays 1 from the start.
    /// </summary>
    protected override Tween CreateOpenTween() => MyWindow.ScaleTo(1, GrowTime).From(Vector3.UnitZ);

    protected override Tween CreateCloseTween() => MyWindow.ScaleTo(0, GrowTime).Ease(Ease.InBack);

    /// <summary>Japanese keyboards write wide ones.</summary>
    static char ToDigit(char typed) => CharUnicodeInfo.GetDecimalDigitValue(typed) is >= 0 and var digit ? (char)('0' + digit) : '\0';

    IEnumerator EntryBirthday(DateTime month)
    {
        using var input = InputLocker.Hold(this);
        var request = NetworkManager.Request(new UserSettingInputBirthdayApi { Param = { Year = month.Year, Month = month.Month } });
        yield return request;
        // Without an answer the dialog stays open with its input, so the player can try again;
        // leaving the routine also gives the input lock back.
        if (request.Response is not { } response)
            yield break;
        if (response.Success)
            GlobalDataManager.I.OnReceiveBirthday(response, month);
        else
            UIManager.I.OpenDialog("入力した内容が間違っています。", DialogType.Close);
        // The routine runs on UIManager and not on this panel, so the panel may be gone when the
        // answer comes. A refused entry closes it, too.
        if (this != null)
            Close();
    }
}
