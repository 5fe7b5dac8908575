namespace Yarv;

/// <summary>The way to the fights against one boss after the other.</summary>
public sealed class LightingBossRushObject : LightingSchoolMoveObject
{
    protected override bool AvoidUnlockEffect => true;
}
