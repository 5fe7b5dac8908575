namespace Yarv;

/// <summary>Somebody comes into the field although the player's own character looks the same.</summary>
public sealed class TalkEventFORCEDPOPCHARAINGAME : TalkEventPOPCHARAINGAMEBASE
{
    protected override bool IsForced => true;
}
