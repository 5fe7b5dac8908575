/*
 * Carries out one action for a message, chosen by its prefix: a mail, a browser page, a copied
 * text, a dialog or a move to the medal gacha. DoUrlAction tries the prefixes from top to bottom
 * and stops at the first that fits, with Cut handing over what follows the prefix. PageViews sets
 * it as the message handler of web pages, and OpneMail sends its own links down the same path.
 */
using System;
using Dravik.Plugins;
using Engine;

namespace Yarv;

/// <summary>Does what the links of web pages and of the servers' errors ask for.</summary>
public static class UrlUtils
{
    const string KeyCopy = "copy:";

    /// <summary>Messages that it doesn't know do nothing.</summary>
    public static void DoUrlAction(string msg)
    {
        // Prefixes are compared by exact case. A mail link is passed on whole, since its prefix is
        // part of the address; the other branches work on the rest alone.
        if (msg.StartsWith("mailto:", StringComparison.Ordinal))
            Device.Open(msg);
        else if (Cut(msg, "browser:") is { } address)
            OpenBrowser(address);
        else if (Cut(msg, "checkPurchase:") is { } number)
            RestorePurchases(number);
        else if (Cut(msg, "openStore:") is not null)
            Device.Store?.ShowGame();
        else if (Cut(msg, "clearCache:") is not null)
            CleanCache();
        else if (Cut(msg, KeyCopy) is { } text)
            Clipboard.Text = text;
        else if (Cut(msg, "goto:") is { } place && place.Split(':')[0] == "medalGacha")
            GoToMedalGacha();
    }

    public static void OpneMail(string address, string? subject = null, string? body = null) => DoUrlAction(MailLink(address, subject, body));

    /// <summary>
    /// Subject "Hi" and body "A B" end the link with ?subject=Hi&amp;body=A%20B; a body alone
    /// starts with ?body= instead.
    /// </summary>
    internal static string MailLink(string address, string? subject, string? body)
    {
        var link = "mailto:" + address;
        if (!string.IsNullOrEmpty(subject))
            link += "?subject=" + Uri.EscapeDataString(subject);
        // Line breaks must be put in before escaping, which turns them into %0A; afterwards the
        // backslash would already be %5C and no longer match.
        if (!string.IsNullOrEmpty(body))
            link += (string.IsNullOrEmpty(subject) ? "?" : "&") + "body=" + Uri.EscapeDataString(body.Replace(@"\n", "\n"));
        return link;
    }

    /// <summary>
    /// A bare prefix gives an empty string, not null, so "clearCache:" with nothing after it still
    /// counts as a match.
    /// </summary>
    static string? Cut(string msg, string prefix) => msg.StartsWith(prefix, StringComparison.Ordinal) ? msg[prefix.Length..] : null;

    /// <summary>Pages may name any address; only those of other pages are opened.</summary>
    static void OpenBrowser(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
            Device.Open(address);
    }

    static void RestorePurchases(string number)
    {
        // The number only has to parse as an int; its value goes no further.
        if (int.TryParse(number, out _))
            Native.RestorePurchasedItem();
    }

    /// <summary>Questions wait for pages to close, but those of the phone.</summary>
    static void CleanCache()
    {
        UIManager.I.ClosePanelWebPage();
        UIManager.I.OpenDialogCleanCache();
    }

    static void GoToMedalGacha()
    {
        if (SchoolSceneManager.IsValid && SchoolSceneManager.I.CurrentState is SchoolSceneManagerStateGacha gacha)
            gacha.GoToMedals();
        else if (SchoolSceneManager.IsValid)
        {
            // Set before the move is asked for, and taken back if the next state isn't the gacha,
            // so that a refused move leaves no flags behind.
            ShowMedalsFirst();
            SchoolSceneManager.I.OnClickMove(SchoolSceneState.Gacha);
            if (SchoolSceneManager.I.NextStateType != SchoolSceneState.Gacha)
                ShowMedalsFirst(false);     // he stays where he is
        }
        else if (IBattleScene.Running is { } field)
        {
            if (field.IsInDungeon)
            {
                UIManager.I.ClosePanelWebPage();
                UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.MEDALGACHA_CANNOT_USE), DialogType.Yes);
                return;
            }

            // Read before PutAllAway, which may close the phone, because the move below still
            // needs the earlier answer. No HUD counts as not on the phone.
            var isOnPhone = LocalPlayer.Hud() is { PanelSmartPhone.IsClosed: false };
            if (isOnPhone)
                LocalPlayer.Hud()!.PutAllAway();
            ShowMedalsFirst();
            if (!field.OnClickMove(SchoolSceneState.Gacha, force: isOnPhone))
                ShowMedalsFirst(false);
        }
        else if (UIManager.I.PanelGlobalMenu != null && UIManager.I.PanelGlobalMenu!.IsOpened)
        {
            ShowMedalsFirst();
            UIManager.I.PanelGlobalMenu!.OnClickGacha();
        }
    }

    /// <summary>
    /// Both flags change together, and false clears them whatever they held before.
    /// </summary>
    static void ShowMedalsFirst(bool isWanted = true) =>
        (GlobalDataManager.I.IsMedalGachaMode, GlobalDataManager.I.IsMedalGachaOnly) = (isWanted, isWanted);
}
