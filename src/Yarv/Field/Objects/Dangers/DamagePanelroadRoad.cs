using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A burning road. It lays its enchants on whoever stands on it. It can burn and go out in turn, for all at once.</summary>
public sealed class DamagePanelroadRoad : DamagePlacementObjectBase
{
    const int MaxWidth = 200;
    const float Height = 0.8f;

    /// <summary>Pictures of the ends and of what lies between them.</summary>
    const int EndPiece = 0;
    const int MiddlePiece = 1;

    [Stored] public ParticleSystem FireEffect;
    [Stored] public ParticleSystem SmokeEffect;
    [Stored] public int[] EnchantIds = [];

    /// <summary>Seconds from one touch to the next.</summary>
    [Stored] public float CheckTime = 1;

    /// <summary>Milliseconds for which the road burns, and then is out. It always burns with none.</summary>
    [Stored] public long TickTime;

    readonly List<SpriteRenderer> chips = [];
    bool isActive = true;
    float time;

    public override int IntParamNum => base.IntParamNum + 1;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        Lay(System.Math.Clamp(data.Read<DamagePanelroadRoadParams>().Width, 0, MaxWidth));
        TaskCharas!.OnEnterAction = OnEvent;
        Burn(IsBurningNow());
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (IsBurningNow() != isActive)
            Burn(!isActive);
    }

    protected override void OnUpdateToCharacter(Character target)
    {
        if (!target.IsOwnCharacter || MyState != PlacementObjectState.Active || !isActive)
            return;
        time += (float)Clock.Delta;
        if (time <= CheckTime)
            return;
        EnchantTouch.AddAll(target, EnchantIds);
        time = 0;
    }

    /// <summary>The pictures are those of the pieces, not of the state.</summary>
    protected override void UpdateImage(PlacementObjectState state)
    {
    }

    void OnEvent(Collider2D coll)
    {
        if (coll.OwnCharacter() != null)
            time = CheckTime;
    }

    bool IsBurningNow() => !SharedClock.TryGetPhase(0, 2 * TickTime, out var phase) || phase < TickTime;

    void Burn(bool isBurning)
    {
        isActive = isBurning;
        time = CheckTime;
        FireEffect.Object.Active = SmokeEffect.Object.Active = isBurning;
    }

    /// <summary>Puts an end piece to both sides of so many middle pieces, from right to left.</summary>
    void Lay(int width)
    {
        var count = width + 2;
        while (chips.Count < count)
            chips.Add(MakeChip(chips.Count));

        var (end, middle) = (Sprites[EndPiece]!, Sprites[MiddlePiece]!);
        var length = end.Area.Width + middle.Area.Width * width;
        var x = length / 2;
        for (var i = 0; i < chips.Count; i++)
        {
            var chip = chips[i];
            chip.Object.Active = i < count;
            if (i >= count)
                continue;
            var isEnd = i == 0 || i == count - 1;
            (chip.Sprite, chip.FlipX) = (isEnd ? end : middle, i == 0);
            chip.Transform.LocalPosition = new Vector3(x, 0, 0);
            x -= i == 0 || i == count - 2 ? (end.Area.Width + middle.Area.Width) / 2 : middle.Area.Width;
        }

        if (Get<BoxCollider2D>() is { } area)
            (area.Offset, area.Size) = (Vector2.Zero, new Vector2(length, Height));
        FireEffect.Radius = SmokeEffect.Radius = length / 2;
    }

    SpriteRenderer MakeChip(int number)
    {
        var chip = new SceneObject($"chip{number}", Transform) { Layer = Object.Layer }.Add<SpriteRenderer>();
        (chip.SharedMaterial, chip.SortingLayerId) = (MySpriteRenderers[0].SharedMaterial, MySpriteRenderers[0].SortingLayerId);
        return chip;
    }
}
