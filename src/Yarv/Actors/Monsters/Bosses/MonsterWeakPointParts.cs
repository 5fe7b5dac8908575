namespace Yarv;

/// <summary>A weak point: nobody sees how much of it is left.</summary>
public sealed class MonsterWeakPointParts : MonsterParts
{
    public override void SetupHPGauge(bool isPinchFlash)
    {
    }
}
