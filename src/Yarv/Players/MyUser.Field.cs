using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;

namespace Yarv;

// Where the player is, and what is near enough to count.
public sealed partial class MyUser
{
    /// <summary>Side of the square around the player in which others are there at all, in world units.</summary>
    const float DetectionSize = 60;

    /// <summary>Share of it in which they may be acted on.</summary>
    const float OperableShare = 0.83f;

    static readonly Vector2 TalkSize = new(5, 2.5f);

    readonly List<int> fieldIds = new(2);
    readonly List<Hunger> hungers = new(4);

    /// <summary>What the camera may show soon: chips and objects within it are live.</summary>
    public Rect ValidateRect { get; private set; }

    public RectInt ValidateRectInt { get; private set; }

    /// <summary>As it was in the frame before.</summary>
    public RectInt ValidateRectIntOld { get; private set; }

    public Rect OperableRect { get; private set; }

    public Rect DetectionRect { get; private set; }

    /// <summary>Keeps the three rectangles where they are.</summary>
    public bool LockValidateRect { get; set; }

    /// <summary>Whom a tap would talk to; none when nobody is near.</summary>
    public Character? NpcTarget { get; set; }

    /// <summary>−1 until the room has told it.</summary>
    public int GoldReviveRemainsCount { get; set; } = -1;

    public void UpdateValidRect()
    {
        if (LockValidateRect)
            return;
        ValidateRect = GetValidateRect();
        ValidateRectInt = new RectInt(ValidateRect, RectInt.CastType.Floor);
        DetectionRect = GetCameraRect(1);
        OperableRect = GetCameraRect(OperableShare);
    }

    /// <summary>What the player may see, whatever the camera does. The room is told.</summary>
    public Rect GetOuterViewRect() => GetCameraRect(1);

    public Rect GetTalkRect() => HasMainChara ? Rect.Around(MainChara.GetCenterPosition().AsVector2(), TalkSize) : default;

    /// <summary>Offers somebody to talk to. The nearest one wins.</summary>
    public void SetNpcTarget(Character candidate)
    {
        if (EventManager.I.IsPlayingVistrelEvent)
            return;
        if (NpcTarget == null || DistanceTo(candidate) <= DistanceTo(NpcTarget))
            NpcTarget = candidate;
    }

    /// <summary>Null for a character outside the party.</summary>
    public Hunger? GetHunger(Character chara) => Charas.IndexOf(chara) is >= 0 and var index && index < hungers.Count ? hungers[index] : null;

    public int GetCurrentHungerValue(Character chara) => GetCurrentHungerValue(GetHunger(chara));

    /// <summary>What is left of it by now.</summary>
    public static int GetCurrentHungerValue(Hunger? hunger)
    {
        if (hunger is null)
            return 0;
        var seconds = (TimeManager.I.UtcNow() - hunger.UpdateTime).TotalSeconds;
        var value = hunger.Value - seconds / MasterDataManager.I.MasterGeneralParamLists.HungerTimePer1Percent;
        return System.Math.Max((int)MathF.Ceiling((float)value), 0);
    }

    Rect GetValidateRect() =>
        HasMainChara && CameraManager.IsValid && CameraManager.I.MainCamera != null
            ? CameraManager.I.MainCamera.GetValidateRect(MainChara.Transform.Position)
            : default;

    Rect GetCameraRect(float share) =>
        HasMainChara ? Rect.Around(MainChara.GetPosition2D(), new Vector2(DetectionSize * share)) : default;

    float DistanceTo(Character other) => Vector3.Distance(MainChara.Transform.Position, other.Transform.Position);

    /// <summary>Leads the stage to the field under the player. Between two fields, or where two overlap, all stays as it is.</summary>
    void FollowField()
    {
        if (!HasMainChara || !BattleSceneManager.IsValid || !StageManager.IsValid)
            return;
        var place = MainChara.GetPosition2D();
        fieldIds.Clear();
        var fields = StageManager.I.Fields;
        for (var i = 0; i < fields.Count; i++)
            if (fields[i].Contains(place))
                fieldIds.Add(fields[i].FieldId);
        if (fieldIds is not [var id] || id == BattleSceneManager.I.CurrentFieldId)
            return;
        BattleSceneManager.I.CurrentFieldId = id;
        StageManager.I.ChangeField(id);
    }
}
