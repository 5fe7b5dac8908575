namespace Yarv;

/// <summary>Shows a line of text, which its user writes into the label on the same object.</summary>
public sealed class PanelTextMessage : PanelBase;
