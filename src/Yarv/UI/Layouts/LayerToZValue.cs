using Engine;

namespace Yarv;

/// <summary>How near to the camera things of a sorting layer stand. Characters stand at 0, and all before them a good step nearer.</summary>
public static class LayerToZValue
{
    const float Step = 0.5f;
    const float StepBeforeCharacters = 3;

    public static float LayerNameToZValue(string layerName) => LayerIDToZValue(SortingLayer.Id(layerName));

    public static float LayerIDToZValue(int layerId) => LayerValueToZValue(SortingLayer.Value(layerId));

    public static float LayerValueToZValue(int layerValue)
    {
        var steps = layerValue - SortingLayer.Value(SortingLayer.Id("Character"));
        return -Step * steps - (steps > 0 ? StepBeforeCharacters : 0);
    }
}
