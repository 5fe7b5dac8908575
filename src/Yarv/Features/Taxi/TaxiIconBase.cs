using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An icon on the taxi's map. Those of places grow towards the lower edge as the map comes nearer.</summary>
public class TaxiIconBase : TaxiMapUIBehaviour
{
    /// <summary>Of <see cref="MasterLandmark.OffsetX"/> and its like, in the map's.</summary>
    const float OffsetUnit = 0.00001f;

    [Stored] public Vector3 Offset;

    public Action<TaxiIconBase>? Clicked { get; set; }

    /// <summary>Null for what is no place.</summary>
    public MasterLandmark? Master { get; private set; }

    protected override Vector3 PositionOffset => Master is null ? Vector3.Zero : new Vector3(Master.OffsetX, Master.OffsetZ, 0) * OffsetUnit + Offset;

    /// <summary>Shows a place. It stands there at once, and is complete at the end.</summary>
    /// <param name="isAvailable">The taxi goes there.</param>
    public virtual IEnumerator SetupRoutine(PanelSmartPhoneTaxi owner, Transform target, Camera camera, MasterLandmark landmark, bool isAvailable)
    {
        Master = landmark;
        Follow(owner, target, camera);
        yield break;
    }

    /// <summary>Shows what is no place. It keeps its size.</summary>
    public void Setup(Transform target, Camera camera) => Follow(null, target, camera);

    /// <summary>The handler of the icon's button.</summary>
    public virtual void OnClick() => Clicked?.Invoke(this);

    protected override void Zoom(float rate)
    {
        var height = UIManager.I.UICamera.WorldToViewport(Transform.Position).Y;
        Transform.LocalScale = new Vector3(float.Lerp(0.5f, 1.5f, float.Clamp(rate * (1 - height), 0, 1)));
    }
}
