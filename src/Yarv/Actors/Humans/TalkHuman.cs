namespace Yarv;

/// <summary>A human on the stage of a talk that is built as those of the field are.</summary>
public sealed class TalkHuman : TalkHumanBase
{
    /// <summary>Body and fringe. What is painted on the face has no line round it.</summary>
    static readonly int[] OutlinedParts = [0, 3];

    readonly HumanStateContext context = new();

    protected override ICharacterStateContext StateContext => context;

    public override string GetCommonAnimeInfoDirectoryName() => $"{DataSet.TemplateId:D8}_talk";

    public override string GetCommonAnimeInfoFileName() => GetCommonAnimeInfoFileName(DataSet.MotionType) + "_talk";

    public override void SetupFacialController()
    {
        if (CharacterBuilder.IsHuman(DataSet.MasterBaseCharacter))
            FacialController ??= new TalkHumanFacialController(this);
        base.SetupFacialController();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (ActiveListenerPresetIdsData != null)
            ActiveListenerPresets.Setup(ActiveListeners, ActiveListenerPresetIdsData!.PresetIDs, true);
    }

    protected override void SetupSkinMeshSystem()
    {
        base.SetupSkinMeshSystem();
        if (CharacterManager.I.HumanTalkOutlineMaterial is var outline && outline == null)
            return;
        foreach (var part in OutlinedParts)
            if (part < MySkinnedMeshRenderer!.SharedMaterials.Length)
                MySkinnedMeshRenderer.Under.Add((part, outline!));
    }

    protected override string[] GetKeepTransformNames() => [.. base.GetKeepTransformNames(), "j_head", "j_breast"];

    protected override MoveController CreateMoveController() => new(0);

    protected override void SetupOrderingActionDelegates()
    {
    }

    protected override void SetupPhysiqueScale()
    {
    }
}
