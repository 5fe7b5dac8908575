namespace Yarv;

/// <summary>Something that is only there to be seen.</summary>
public sealed class DecorationObject : PlacementBehaviour
{
    public override PlacementType GetEventType() => PlacementType.Decoration;
}
