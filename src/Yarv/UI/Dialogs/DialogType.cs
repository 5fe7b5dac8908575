namespace Yarv;

/// <summary>The buttons of a dialog.</summary>
public enum DialogType
{
    Yes = 0,
    YesNo = 1,
    YesCancel = 2,

    /// <summary>Keeps the buttons of the dialog's last use.</summary>
    YesNoCancel = 3,

    Close = 4,

    /// <summary>Also shows what the player has of the bought currency.</summary>
    YesNoWithGold = 5,

    /// <summary>With a further button, for news or help.</summary>
    YesNoWithTwitter = 6,

    YesWithTwitter = 7,
    WithTwitter = 8,
}
