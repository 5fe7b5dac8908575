namespace Yarv;

/// <summary>How the game works.</summary>
public sealed class PanelSmartPhoneHelp : PanelSmartPhoneWebView;
