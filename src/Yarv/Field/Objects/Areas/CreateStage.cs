/*
 * Loads the scenery whose id the placement record holds and hangs a copy of it under this object.
 * SetupSaveData only notes the id; LatedSetupData starts the load, and Put builds the copy once
 * the asset arrives. Clear gives back asset and copy, and runs before each load, on return to the
 * cache and on destruction.
 */
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Sets a piece of scenery into the field.</summary>
public sealed class CreateStage : PlacementObject
{
    readonly AssetHolder<SceneObject> stage = new();
    SceneObject? stageObject;

    /// <summary>Pictures of places go by it.</summary>
    public int LoadStageId { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        LoadStageId = data.Read<CreateStageParams>().Stage;
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        Clear();
        stage.Load(AssetPath.FieldStageData.Of(LoadStageId), Put);
    }

    public override void FinalForCache()
    {
        Clear();
        base.FinalForCache();
    }

    protected override void OnDestroyed()
    {
        Clear();
        base.OnDestroyed();
    }

    void Put(SceneObject template)
    {
        stageObject = Instantiate(template, Transform);
        // Flatten the root before the pictures get their depths: moving it afterwards would shift
        // its children along with it.
        stageObject.Transform.Position = stageObject.Transform.Position with { Z = 0 };
        List<SpriteRenderer> pictures = [];
        stageObject.GetAll(Scope.Children, pictures);
        foreach (var picture in pictures)
            picture.Transform.Position = picture.Transform.Position with { Z = LayerToZValue.LayerIDToZValue(picture.SortingLayerId) };
        List<SetSortingLayer> layers = [];
        stageObject.GetAll(Scope.Children, layers);
        foreach (var layer in layers)
            layer.ResetSortingLayer();
    }

    void Clear()
    {
        stage.Release();
        // Still null when the asset never came; then there is only the load to release.
        if (stageObject != null)
            Destroy(stageObject);
        stageObject = null;
    }
}
