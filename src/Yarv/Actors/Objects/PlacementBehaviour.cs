using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Anything that is placed in a field. It is set up from a record and can write that record itself.</summary>
public class PlacementBehaviour : CacheableObject
{
    /// <summary>What the object covers around its position, before its own scale.</summary>
    [Stored] public Rect DrawRect;

    [Stored] public int LandmarkId;

    [Stored] public UiEvent ValidateRectEnterAction = new();
    [Stored] public UiEvent ValidateRectExitAction = new();

    bool isUpdateRect = true;
    RectInt validateRect;

    /// <summary>The record that the object stands by; null in the pool.</summary>
    public PlacementSaveData? SaveData { get; private set; }

    /// <summary>Where the player has to be for the object to live. It is measured anew whenever the object is enabled.</summary>
    public virtual RectInt ValidateRect
    {
        get
        {
            if (isUpdateRect)
                validateRect = CalcRect(DrawRect, isLocal: true);
            isUpdateRect = false;
            return validateRect;
        }
    }

    /// <summary>Places a rectangle that is relative to the object, on whole units.</summary>
    public virtual RectInt CalcRect(Rect rect, bool isLocal)
    {
        var position = isLocal ? Transform.LocalPosition : Transform.Position;
        var (width, height) = (MathF.Abs(Transform.LocalScale.X), MathF.Abs(Transform.LocalScale.Y));
        var placed = new Rect(position.X + width * rect.X, position.Y + height * rect.Y, rect.Width * width, rect.Height * height);
        return new RectInt(placed, RectInt.CastType.Round);
    }

    public virtual PlacementType GetEventType() => PlacementType.Unknown;

    /// <summary>Subclasses add their parameters after those of the base.</summary>
    public virtual PlacementSaveData CreateSaveData()
    {
        var data = new PlacementSaveData();
        SetParam(data);
        return data;
    }

    /// <summary>Subclasses read their parameters from where those of the base end.</summary>
    public virtual void SetupSaveData(PlacementSaveData data)
    {
        SaveData = data;
        Transform.LocalPosition = data.Position;
        Transform.LocalScale = data.Scale;
        Transform.LocalRotation = data.Rotation;
        LandmarkId = data.LandmarkId;
    }

    /// <summary>The highest version of all components of the object.</summary>
    public virtual int GetVersionId()
    {
        var version = 0;
        foreach (var component in Object.Components)
            foreach (var declared in Attribute.GetCustomAttributes(component.GetType(), typeof(PlacementVersionAttribute)))
                version = System.Math.Max(version, ((PlacementVersionAttribute)declared).GetPlacementVersion());
        return version;
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        ValidateRectEnterAction.Invoke();
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        SaveData = null;
        ValidateRectExitAction.Invoke();
    }

    /// <summary>Writes what the record of every object holds.</summary>
    protected virtual void SetParam(PlacementSaveData data)
    {
        data.Name = EngineUtility.GetNameWithoutScope(Name);
        data.EventType = GetEventType();
        data.TypeName = GetType().Name;
        data.Position = Transform.LocalPosition;
        data.Rotation = Transform.LocalRotation;
        data.Scale = Transform.LocalScale;
        data.LandmarkId = LandmarkId;
        data.VersionId = GetVersionId();
    }

    protected override void OnEnabled() => isUpdateRect = true;
}
