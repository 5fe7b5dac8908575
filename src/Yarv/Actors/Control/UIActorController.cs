namespace Yarv;

/// <summary>For characters that only act on a screen.</summary>
public sealed class UIActorController : AIController
{
    public override CharacterControlType CharacterType => CharacterControlType.UIActor;

    public override float GetPositionZ() => Transform.Position.Z;

    public override int GetSortingOrder() => 100;
}
