namespace Yarv;

/// <summary>Carries what people of the field say on their own. Screens that cover the field cover them, too.</summary>
public sealed class FieldVoices : PanelBase
{
    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;
}
