namespace Yarv;

/// <summary>A human on the stage of a talk that is built as those of the field are.</summary>
public sealed class TalkHuman : TalkHumanBase
{
    /// <summary>Body and fringe. What is painted on the face has no line round it.</summary>
    static readonly int[] OutlinedParts = [0, 3];

    /// <summary>Scales of head and body, by gender and build.</summary>
    static readonly (float Head, float Body)[][] Scales =
    [
        [(1.1f, 0.9f), (1.05f, 0.95f), (0.94f, 1), (0.93f, 1.05f), (0.87f, 1.15f), (1.25f, 0.75f)],
        [(1.1f, 0.9f), (1.025f, 0.975f), (0.9f, 1.05f), (0.92f, 1.1f), (0.9f, 1.2f), (1.25f, 0.75f)],
    ];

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

    protected override void SetupPhysiqueScale()
    {
        if (DataSet.MasterBaseCharacter is { Gender: 1 or 2 } character)
            (PhysiqueHeadScale, PhysiqueBodyScale) = Scales[character.Gender - 1][(int)character.Physique];
    }
}
