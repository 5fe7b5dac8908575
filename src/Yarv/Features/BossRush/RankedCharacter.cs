/*
 * Builds the character for one place and plays its entrance and exit. Setup keeps the data, starts
 * loading the background and waits for Build, which leaves the finished character disabled until
 * StepIn. The field human is set only at the end of a successful build, and StepIn, StepOut and
 * Disappear do nothing while it is null, so they may be called on an empty place.
 */
using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One of three places in the window of a ranked player, with the character who stands there.</summary>
public sealed class RankedCharacter : Component
{
    const float HeadScale = 1.1f;
    const float OutlineSize = 1.2f;
    const int OutlineTexture = 1024;
    const float BackgroundAlpha = 0.5f;
    const double BackgroundTime = 0.25;

    /// <summary>Above all of the window.</summary>
    const int FirstOrder = 900;

    static readonly string[] Moves = ["FrameIn", "FrameOut"];
    /// <summary>
    /// Computed from the names in Moves, which Build also passes to the builder, so names and
    /// hashes stay in step.
    /// </summary>
    static readonly (int In, int Out) Motions = (Crc32.Of(Moves[0]), Crc32.Of(Moves[1]));

    [Stored] public RawImage CharaBgImage;

    /// <summary>Behind the one who is chosen.</summary>
    [Stored] public Image CharaBgBaseImage;

    /// <summary>Where his feet are.</summary>
    [Stored] public RectTransform CharacterPos;

    [Stored] public float CharacterScale = 0.23f;

    /// <summary>Among the three.</summary>
    [Stored] public int SortingOrder;

    readonly AssetHolder<Texture> background = new();
    CharacterBuildEntry? build;
    Human? human;

    /// <summary>Null for an empty place.</summary>
    public RushRankUserCharacter? Data { get; private set; }

    public UserCharacter? Character { get; private set; }

    /// <summary>Somebody stands here.</summary>
    public bool IsTaken => human != null;

    /// <summary>Ends when he could come, or can't be had.</summary>
    public IEnumerator Setup(RushRankUserCharacter data)
    {
        (Data, Character) = (data, data.ToCharacter());
        // An unknown character leaves the place empty although Data is already set; that's why
        // callers go by IsTaken.
        if (CharacterBuilder.GetMasterBaseChara(data.BaseCharaId) is null)
            yield break;
        CharaBgBaseImage.Colour = WeaponTypeColor.GetWeaponTypeDeckColor((WeaponType)Character.GetEquippedWeaponType());
        var picture = AssetPath.Character.DeckBG.Of(CharacterDataSet.GetTemplateId(Character), CharacterDataSet.GetTextureId(Character));
        // Not waited for: the picture fades in whenever it arrives. Without a bundle the place
        // does without one.
        if (AssetManager.Has(picture.Bundle))
            background.Load(picture, ShowBackground);
        yield return Build(Character);
    }

    public void StepIn()
    {
        if (human == null)
            return;
        human.Transform.Position = CharacterPos.Position;       // the window has grown since then
        human.EnableCharacter();
        human.FadeIn(0);
        human.SetupOutline(OutlineSize, OutlineTexture);
        human.AnimationController?.PlayAnime(Motions.In, false);
    }

    public void StepOut()
    {
        if (human != null)
            human.AnimationController?.PlayAnime(Motions.Out, false);
    }

    public void Disappear()
    {
        if (human != null)
            human.FadeOut(0);
    }

    protected override void OnDestroyed()
    {
        background.Release();
        human = null;
        // The manager may be gone first at shutdown, and build is null if Setup never got as far
        // as queueing one.
        if (CharacterManager.IsValid)
            build?.Cancel();
    }

    void ShowBackground(Texture picture)
    {
        // The load can finish after the place was destroyed.
        if (this == null)
            return;
        CharaBgImage.Texture = picture;
        CharaBgImage.Object.Active = true;
        CharaBgImage.FadeTo(BackgroundAlpha, BackgroundTime);
    }

    IEnumerator Build(UserCharacter character)
    {
        var builder = new HumanBuilder(character, isHD: true, isHDWeapon: true, withoutAnimation: true);
        // Kept in the field so that OnDestroyed can cancel it midway.
        build = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.Character);
        yield return build;
        if (builder.Human.Alive() is not { } made)
            yield break;
        // Out of sight until StepIn, while the animations are still loading.
        made.DisableCharacter();
        // The character was built without animations, so the two moves used by StepIn and StepOut
        // are added here.
        yield return builder.SetAnimation("_party", Moves).End;
        yield return builder.UpdateAnimationForEquip("Idle").End;
        // Checked again, since the window may have closed during the two waits above.
        if (made == null || build.IsCanceled)
            yield break;
        human = made;
        made.SceneHeadScale = HeadScale;
        // A SortingOrder of 2 gives 900 + 2 = 902, which keeps the party in order among
        // themselves.
        made.StandOnScreen(CharacterPos.Position, CharacterScale, FirstOrder + SortingOrder);
        made.FacialController?.ResetDefaultExpression();
    }
}
