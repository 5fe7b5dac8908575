using System.Numerics;
using Engine;

namespace Yarv;

// The piece of road that leads to the place, and the lamps on it.
public sealed partial class DevelopingNode
{
    const float Step = 102.5f;
    const float Bend = 52;
    const float RowHeight = 225;

    [Stored] public Image RoadImage;
    [Stored] public Image RoadLightImage;

    CornerPaint? lamps;
    RoadType roadType;
    bool isLeftStart;

    /// <summary>Where the road goes from here. Even rows run to the right, odd ones back.</summary>
    public enum RoadType
    {
        /// <summary>The very first place.</summary>
        Start = 0,

        Center = 1,

        /// <summary>The last place of an even row.</summary>
        CurveLD = 2,

        /// <summary>The first place of an odd row.</summary>
        CurveUL = 3,

        /// <summary>The last place of an odd row.</summary>
        CurveRD = 4,

        /// <summary>The first place of an even row.</summary>
        CurveUR = 5,

        End = 6,
    }

    bool IsFirstOfRow => roadType is RoadType.Start or RoadType.CurveUL or RoadType.CurveUR;

    /// <param name="isLeft">The row runs to the right.</param>
    /// <param name="roads">Straight, curve, end.</param>
    /// <param name="lights">Straight, curve.</param>
    public void SetupRoad(bool isLeft, RoadType type, Sprite[] roads, Sprite[] lights)
    {
        (isLeftStart, roadType) = (isLeft, type);
        var (isCurve, side) = (type is RoadType.CurveUL or RoadType.CurveUR, isLeft ? -1 : 1);
        var (sprite, place) = isCurve ? (roads[1], new Vector2(22 * side, 175))
            : type == RoadType.End ? (roads[2], new Vector2(-32, 65))
            : (roads[0], new Vector2(31 * side, 65));
        Lay(RoadImage, sprite, place, isCurve && !isLeft);

        var isLit = Machine.LightState != DisplayCoreMachine.LightStateType.Off;
        myCanvas.OwnOrder = isLit && Machine.LightColor == DisplayCoreMachine.SelectingColor;
        RoadImage.Object.Active = type != RoadType.Start && !myCanvas.OwnOrder;      // it would cover the place before
        RoadLightImage.Object.Active = isLit && type != RoadType.Start;
        if (RoadLightImage.Object.Active)
            UpdateLightPosition(lights);
    }

    /// <summary>Lights run along the road while the machine works.</summary>
    public void RunLights(int row, Color unlit)
    {
        if (SlotId < 0 || !Machine.HasCoreMachine || !RoadLightImage.Object.Active)
            return;
        var (time, place) = (2 * Clock.RealTime, SlotId + 4 * row);
        var ahead = Color.Lerp(Color.White, unlit, float.Min(Cycle.PingPong(System.Math.Abs(time - (place - 1)), 2), 1));
        var behind = Color.Lerp(Color.White, unlit, float.Min(Cycle.PingPong(System.Math.Abs(time - place), 2), 1));
        if (isLeftStart != RoadLightImage.Transform.LocalScale.X < 0)
            Lamps.SetColors(ahead, ahead, behind, behind);
        else
            Lamps.SetColors(behind, behind, ahead, ahead);
    }

    /// <summary>Moves on by one place, to where an opened capsule has stood.</summary>
    public IWaitable PlayMoveAnimation(double duration)
    {
        var side = isLeftStart ? -1 : 1;
        var start = MachineAnchor.LocalPosition;
        var moves = new TweenSequence();
        if (IsFirstOfRow)
        {
            moves.Append(MachineAnchor.LocalMoveTo(Axis.X, start.X + Bend * side, 0.1 * duration).Ease(Ease.Linear));
            moves.Append(MachineAnchor.LocalMoveTo(Axis.Y, start.Y + RowHeight, 0.8 * duration).Ease(Ease.Linear));
            moves.Append(MachineAnchor.LocalMoveTo(Axis.X, start.X, 0.1 * duration).Ease(Ease.Linear));
        }
        else
            moves.Append(MachineAnchor.LocalMoveTo(Axis.X, start.X + Step * side, duration).Ease(Ease.Linear));
        return moves.On(MachineAnchor);
    }

    CornerPaint Lamps => lamps ??= new CornerPaint(RoadLightImage);

    static void Lay(Image image, Sprite sprite, Vector2 place, bool isMirrored)
    {
        image.Sprite = sprite;
        image.SetNativeSize();
        image.RectTransform.AnchoredPosition = place;
        image.Transform.LocalScale = new Vector3(isMirrored ? -1 : 1, 1, 1);
    }

    void UpdateLightPosition(Sprite[] lights)
    {
        var side = isLeftStart ? -1 : 1;
        if (roadType is RoadType.CurveUL or RoadType.CurveUR)
            Lay(RoadLightImage, lights[1], new Vector2(22 * side, 175), !isLeftStart);
        else
            Lay(RoadLightImage, lights[0], new Vector2(34 * side, 65), !isLeftStart);
        Lamps.SetColor(Machine.LightColor);
    }
}
