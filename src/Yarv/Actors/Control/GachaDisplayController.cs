namespace Yarv;

/// <summary>For characters that stand in the display of the craft room.</summary>
public sealed class GachaDisplayController : ControllerBase
{
    public override CharacterControlType CharacterType => CharacterControlType.NPC;

    public override float GetPositionZ() => 0;
}
