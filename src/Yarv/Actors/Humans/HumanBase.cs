/*
 * Gives a character human proportions, a two-sided fringe, equipment and an outline.
 * InitForDecache scales the thighs and notes where the breast rests; Setup then lets the subclass
 * choose scales for head and body. UpdatePosture applies the head scale and picks the fringe,
 * while GetFinalBodyScale supplies the body scale. OnLateUpdate corrects bones after animation and
 * physics have moved them. FinalForCache sets the scales back to 1, so Setup has to run again for
 * the next character.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A body with a human's bones and parts: its proportions, its hair, and what it wears.</summary>
public abstract class HumanBase : Character
{
    /// <summary>Paper-flat.</summary>
    const float BodyDepth = 0.005f;

    /// <summary>
    /// The one motion type that has the base's directory; all others share a single one.
    /// </summary>
    const int SpecialMotionType = 3000000;

    static readonly Vector3 RightThighScale = new(1.1f, 1.05f, 1);
    static readonly Vector3 LeftThighScale = new(1, 0.95f, 1);

    [Stored] public CharacterActiveListenerPresetIDsData? ActiveListenerPresetIdsData;

    /// <summary>
    /// Where the breast rests, taken in InitForDecache. Null if the body has no such bone, and
    /// after FinalForCache.
    /// </summary>
    Vector3? keepBreastLocalPosition;
    /// <summary>
    /// Looked up at the first UpdatePosture and then kept, also through FinalForCache.
    /// </summary>
    Transform? headTransform;

    public ActiveListenerPresets ActiveListenerPresets { get; } = new();

    /// <summary>Clothes hold the breast in place.</summary>
    public bool IsIgnoreBreastAnimation { get; set; }

    /// <summary>The scene's share of the head's size.</summary>
    public float SceneHeadScale { get; set; } = 1;

    /// <summary>
    /// Affects the head bone alone; the body has its own scale, and both stay 1 unless
    /// SetupPhysiqueScale sets them.
    /// </summary>
    public float PhysiqueHeadScale { get; protected set; } = 1;

    public float PhysiqueBodyScale { get; protected set; } = 1;

    /// <summary>File of the moves of a motion type.</summary>
    public static string GetCommonAnimeInfoFileName(int motionType) => $"cmnanm_hum_{motionType:D8}";

    /// <summary>
    /// The number is padded to eight digits: motion type 12 gives cmnanm_hum_00000012.
    /// </summary>
    public override string GetCommonAnimeInfoFileName() => GetCommonAnimeInfoFileName(DataSet.MotionType);

    public override string GetCommonAnimeInfoDirectoryName() =>
        DataSet.MotionType == SpecialMotionType ? base.GetCommonAnimeInfoDirectoryName() : "00000001";

    public override void Setup()
    {
        base.Setup();
        // Bodies that aren't human keep the neutral scales, and the subclass isn't asked.
        if (CharacterBuilder.IsHuman(DataSet.MasterBaseCharacter))
            SetupPhysiqueScale();
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        if (GetKeepTransform("j_breast").Alive() is { } breast)
            keepBreastLocalPosition = breast.LocalPosition;
        ScaleBone("Root/j_r_thigh", RightThighScale);
        ScaleBone("Root/j_l_thigh", LeftThighScale);
        // A controller from an earlier use of the body is kept.
        EquipController ??= new CharacterEquipController(this);
    }

    public override void FinalForCache()
    {
        ActiveListenerPresets.Reset();
        // The presets were just reset, so the visible parts have to be worked out anew.
        SetActiveDirty();
        base.FinalForCache();
        SceneHeadScale = PhysiqueHeadScale = PhysiqueBodyScale = 1;
        keepBreastLocalPosition = null;
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        PhysicsAnimationController?.OnLateUpdate();
        // Comes after the base and the physics, since either could move the bone again and undo
        // the fixed position.
        if (IsIgnoreBreastAnimation && keepBreastLocalPosition is { } position && GetKeepTransform("j_breast").Alive() is { } breast)
            breast.LocalPosition = position;
    }

    public override void UpdatePosture()
    {
        if (headTransform == null)
            headTransform = GetKeepTransform("j_head");
        // Build and scene multiply: 0.95 times 1.2 gives 1.14. A body without the bone keeps its
        // head as it is.
        if (headTransform != null)
            headTransform!.LocalScale = new Vector3(PhysiqueHeadScale * SceneHeadScale);
        UpdateFrontHair();
        base.UpdatePosture();
    }

    /// <summary>
    /// Width and height follow display, base and build: BaseScale 2 with a build of 0.9 gives
    /// DispScale times 1.8. Depth stays fixed however large the body is.
    /// </summary>
    public override Vector3 GetFinalBodyScale() => new(DispScale * (BaseScale * PhysiqueBodyScale), BodyDepth);

    /// <summary>What an outline is drawn from. False when there is no mask and the body's own texture has to do.</summary>
    public bool GetTexturesForOutline(out Texture? body, out Texture? equip)
    {
        // Set whatever is returned, and null without an EquipController. The body texture may be
        // null as well when false is returned.
        equip = EquipController?.EquipRenderTexture;
        body = MaterialPropertyBlock.Texture(BodyShader.MaskTex);
        if (body != null)
            return true;
        body = MaterialPropertyBlock.Texture(BodyShader.BodyTex);
        return false;
    }

    public override void SetupOutline(float outlineSize, int renderTextureSize)
    {
        base.SetupOutline(outlineSize, renderTextureSize);
        // Takes the place of any OutlineController the base has set, so it must come after the
        // base call.
        var outline = new HumanBaseOutlineController();
        outline.Setup(this, outlineSize, renderTextureSize);
        OutlineController = outline;
    }

    /// <summary>After a change of body or clothes.</summary>
    public void RepaintOutline(float outlineSize)
    {
        // The mask flag goes along with the textures, since the outline is told which kind of body
        // texture it gets.
        var isMask = GetTexturesForOutline(out var body, out var equip);
        OutlineController?.RepaintOutline(body, equip, isMask, outlineSize);
        EquipController?.SetOutline(outlineSize);
    }

    /// <summary>Sets the scales that go with the character's build.</summary>
    protected abstract void SetupPhysiqueScale();

    public override string GetBalloonPositionDirectory() => "BalloonPosition";

    void ScaleBone(string path, Vector3 scale)
    {
        // A skeleton without this bone is passed over silently.
        if (Find(path).Alive() is { } bone)
            bone.Transform.LocalScale = scale;
    }

    /// <summary>A fringe has a left and a right side; only the one in front shows.</summary>
    void UpdateFrontHair()
    {
        // Both sides are needed; a body with one or none keeps its hair untouched.
        if (ActiveListenerPresets is not { FrontHairFrontL: { } left, FrontHairFrontR: { } right })
            return;
        var isForced = EquipController is { IsForcedDeactiveFrontHair: true };
        // Facing left hides the right side and shows the left, facing right the reverse. When the
        // equipment forces the fringe away, both are hidden.
        var (hidesLeft, hidesRight) = (!IsLeft || isForced, IsLeft || isForced);
        // UpdatePosture runs often, so the parts are marked dirty only when a side really changes.
        if (left.IsForcedDeactive == hidesLeft && right.IsForcedDeactive == hidesRight)
            return;
        (left.IsForcedDeactive, right.IsForcedDeactive) = (hidesLeft, hidesRight);
        SetActiveDirty();
    }
}
