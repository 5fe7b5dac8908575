using System;

namespace Yarv;

/// <summary>An app of the phone.</summary>
/// <param name="Template">Of its panel, without the folder.</param>
/// <param name="Prepare">Runs before the panel's set-up, and gets what the app is to show, or −1.</param>
/// <param name="Opened">Runs when the app shows.</param>
sealed record PhoneApp(string Template, Action<PanelSmartPhone, PanelSmartPhoneBase, int>? Prepare, Action<PanelSmartPhone, PanelSmartPhoneBase>? Opened)
{
    /// <inheritdoc cref="PhoneApp"/>
    public static PhoneApp Of<T>(
        string template, Action<PanelSmartPhone, T, int>? prepare = null, Action<PanelSmartPhone, T>? opened = null) where T : PanelSmartPhoneBase =>
        new(
            template,
            prepare is null ? null : (phone, app, value) => prepare(phone, (T)app, value),
            opened is null ? null : (phone, app) => opened(phone, (T)app));
}
