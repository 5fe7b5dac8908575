using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A signpost with a text, and if it is to, how far it is to the next district.</summary>
public sealed class TextSignBord : PlacementObject
{
    /// <summary>Districts farther away are none of this road.</summary>
    const float Farthest = 250;

    [Stored] public WorldLabel TextMesh;
    [Stored] public WorldLabel NextTextMesh;

    bool isNext;

    public override int StringParamNum => base.StringParamNum + 1;

    public override int BoolParamNum => base.BoolParamNum + 1;

    /// <summary>"次の区まで80.3m".</summary>
    public static string GetDistanceText(float distance) =>
        $"次の区まで{float.Round(distance, 1)}m";

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<TextSignBordParams>();
        (TextMesh.Text, NextTextMesh.Text, isNext) = (told.Text, "", told.ShowsDistance);
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        if (!isNext)
            return;
        var distance = 0f;
        foreach (var range in PlacementObjectManager.I.GetAllEvents().BackReadAreaRanges)
            if (Vector2.Distance(GetPosition2D(), range.Transform.Position.AsVector2()) is var way and < Farthest)
                distance = System.Math.Max(distance, way);
        if (distance > 0)
            NextTextMesh.Text = GetDistanceText(distance);
    }
}
