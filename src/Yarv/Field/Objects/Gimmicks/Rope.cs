using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A rope that hangs from its place. Players catch it when they jump or walk into it, climb it, and get onto the floor above, if there is
/// one. A switch can bring it, and let it grow.
/// </summary>
public sealed partial class Rope : PlacementObject
{
    /// <summary>How far above the rope's upper end a floor may lie, and how far below.</summary>
    const float FloorAbove = 1.5f;
    const float FloorBelow = 1;

    static readonly Hit2D[] Hits = new Hit2D[1];

    /// <summary>Where characters are noticed. The rope sizes it.</summary>
    [Stored] public BoxCollider2D Area;

    /// <summary>Its picture's upper edge is the rope's end.</summary>
    [Stored] public SpriteRenderer TopSprite;

    [Stored] public SpriteRenderer BottomSprite;

    /// <summary>Shows the rope between the two, made of copies of the second state's sprite.</summary>
    [Stored] public MeshRenderer CenterObject;

    /// <summary>Who is no farther from the rope touches it.</summary>
    [Stored] public float NumAirAdsorption = 0.1f;

    /// <summary>Carries those who hold it by itself.</summary>
    [Stored] public bool IsAuto;

    [Stored] public bool IsShakable = true;

    Vector2 anchor;

    /// <summary>Height of the floor that the rope leads to; without one, nobody is ever above it.</summary>
    float floorHeight;

    /// <summary>Who is lower and climbs down lets go.</summary>
    float lowerEnd;

    bool isPlaced;

    bool HasFloor => !float.IsPositiveInfinity(floorHeight);

    public override RectInt CalcRect(Rect rect, bool isLocal) =>
        base.CalcRect(rect with { Y = rect.Y - fullLength, Height = rect.Height + fullLength }, isLocal);

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        isPlaced = false;
        Area.Enabled = EventId < 0;
        var told = data.Read<RopeParams>();
        SetLength(told.Length, told.Growth);
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        anchor = GetPosition2D();
        floorHeight = Physics2D.Raycast(
            anchor + new Vector2(0, FloorAbove), -Vector2.UnitY, FloorAbove + FloorBelow, CommonLayerMask.StageLayerMask, Hits) > 0
            ? Hits[0].Point.Y
            : float.PositiveInfinity;
        isPlaced = true;
        Rebuild();
    }

    /// <summary>Becoming active lets the rope appear and grow. One that was so before the player came has grown already.</summary>
    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        MyState = state;
        if (state != PlacementObjectState.Active)
            return;
        Area.Enabled = true;
        if (isPlaced)
            PopEffect.Show(this);
        else
            length = fullLength;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (MyState == PlacementObjectState.Active && length < fullLength)
            Grow();
        if (IsShakable && CenterObject.Visible)
            Sway();
    }

    public override void FinalForCache()
    {
        climbers.Clear();
        base.FinalForCache();
    }

    protected override void OnDestroyed()
    {
        Destroy(strip);
        base.OnDestroyed();
    }

    protected override void UpdateImage(PlacementObjectState state)
    {
    }
}
