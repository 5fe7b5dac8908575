using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A human on the stage of a talk: seen from near, and never moving about.</summary>
public abstract class TalkHumanBase : HumanBase
{
    const float BaseGravityFactor = 5;

    readonly Dictionary<string, SceneObject?> faceRoots = [];
    readonly TalkHumanStateContext context = new();

    protected override ICharacterStateContext StateContext => context;

    public override string GetCommonAnimeInfoDirectoryName() => $"{DataSet.TemplateId:D8}_talk";

    public override string GetCommonAnimeInfoFileName() => GetCommonAnimeInfoFileName(DataSet.MotionType) + "_talk";

    public override void Setup()
    {
        context.Initialize(this);
        base.Setup();
    }

    public override void SetupFacialController()
    {
        if (CharacterBuilder.IsHuman(DataSet.MasterBaseCharacter))
            FacialController ??= new TalkHumanFacialController(this);
        base.SetupFacialController();
    }

    /// <summary>Nobody controls a human in a talk: he acts by himself.</summary>
    public override void OnUpdate()
    {
        base.OnUpdate();
        context.OnUpdate();
        context.UpdateTransition();
    }

    /// <summary>Each part of the face for itself; an empty name leaves it as it is.</summary>
    public void FacialChange(string eyeBrow, string eye, string mouth)
    {
        if (FacialController is not TalkHumanFacialController face)
            return;
        if (eyeBrow.Length > 0)
            face.ChangeEyeBrowExpression(eyeBrow);
        if (eye.Length > 0)
            face.ChangeEyeExpression(eye);
        if (mouth.Length > 0)
            face.ChangeMouth(mouth);
    }

    /// <summary>Where a mark at the head belongs. The origin if the model doesn't say.</summary>
    public Vector3 GetFaceRootPosition(string searchName)
    {
        if (!faceRoots.TryGetValue(searchName, out var root) || root == null)
            faceRoots[searchName] = root = FindBelow(Transform, searchName);
        return root == null ? Vector3.Zero : root.Transform.Position;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (ActiveListenerPresetIdsData != null)
            ActiveListenerPresets.Setup(ActiveListeners, ActiveListenerPresetIdsData!.PresetIDs, true);
    }

    protected override MoveController CreateMoveController() => new(BaseGravityFactor);

    protected override void SetupOrderingActionDelegates() =>
        OrderingActionDelegates["FacialChange"] = names => FacialChange((string)names[0], (string)names[1], (string)names[2]);

    static SceneObject? FindBelow(Transform parent, string name)
    {
        foreach (var child in parent.Children)
            if ((child.Object.Name == name ? child.Object : FindBelow(child, name)) is { } found)
                return found;
        return null;
    }
}
