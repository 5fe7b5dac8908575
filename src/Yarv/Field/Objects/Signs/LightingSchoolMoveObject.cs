namespace Yarv;

/// <summary>A way from the field into a room of the school.</summary>
public class LightingSchoolMoveObject : LightingPlacementObjectBase
{
    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (StageManager.IsValid)
            StageManager.I.SchoolMoveObjects.Add(this);
    }

    protected override void OnDisabled()
    {
        if (StageManager.IsValid)
            StageManager.I.SchoolMoveObjects.Remove(this);
        base.OnDisabled();
    }
}
