namespace Yarv;

/// <summary>Somebody comes into the field, as slowly as the script likes.</summary>
public sealed class TalkEventPOPCHARAINGAMECANSETFADETIME : TalkEventPOPCHARAINGAMEBASE
{
    protected override int SkippedCells => 1;

    protected override void Setup(TalkLine line)
    {
        base.Setup(line);
        FadeTime = line.Float(7, FadeTime);
    }
}
