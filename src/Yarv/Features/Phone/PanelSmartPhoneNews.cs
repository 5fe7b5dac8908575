namespace Yarv;

/// <summary>What is new in the game.</summary>
public sealed class PanelSmartPhoneNews : PanelSmartPhoneWebView;
