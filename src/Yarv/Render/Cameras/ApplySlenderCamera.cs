using Engine;

namespace Yarv;

/// <summary>Lets a camera see more where a part of the screen is lost to the device.</summary>
public sealed class ApplySlenderCamera : Component
{
    [Stored] public Camera? Target;
    [Stored] public float SlenderOrthographicSize = 6.1f;

    /// <summary>In degrees.</summary>
    [Stored] public float SlenderPerspectiveFov = 80;

    public void Apply()
    {
        if (Target == null || !GlobalDataManager.IsValid || !GlobalDataManager.I.HasSafeArea)
            return;
        if (Target.Orthographic)
            Target.Size = SlenderOrthographicSize;
        else
            Target.FieldOfView = SlenderPerspectiveFov;
    }

    protected override void OnFirstFrame() => Apply();
}
