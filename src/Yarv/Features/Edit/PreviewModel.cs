/*
 * Builds one character model for a screen, shows it and changes its clothes. Build loads the model
 * while it is disabled, attaches its motions and only then sets Human, which the methods that show
 * or move him test first. StepForward plays the entrance, Change swaps parts between the two
 * halves of a flash, and StepBack plays the exit. Release clears Human, and that tells a running
 * Change and a late effect callback that the model is no longer theirs.
 */
using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character himself, before a screen's backdrop. He shows at once what he wears, and what he thinks of it.</summary>
/// <param name="place">Where his feet are.</param>
/// <param name="scale">Smaller for windows.</param>
sealed partial class PreviewModel(RectTransform place, float scale = PreviewModel.Scale)
{
    const float Scale = 0.24f;
    const float OutlineSize = 1.2f;
    const float ChangedOutlineSize = 2;
    const int OutlineTexture = 1024;
    const double FlashInTime = 0.5;
    const double FlashOutTime = 0.25;
    const float MostTimeToLeave = 1;
    const string Idle = "Idle";

    static readonly string[] Moves = [Idle, "FrameIn", "FrameOut", "Stance"];
    static readonly string[] TryingOn = ["Equip01", "Equip02", "Equip03"];
    /// <summary>
    /// Begin and End are the first and third names in TryingOn, so that array must keep its order
    /// and length.
    /// </summary>
    static readonly (int FrameIn, int FrameOut, int Begin, int End) Motions =
        (Crc32.Of("FrameIn"), Crc32.Of("FrameOut"), Crc32.Of(TryingOn[0]), Crc32.Of(TryingOn[2]));

    /// <summary>
    /// These are added to the model's own colour: Plain changes nothing, Flash turns it white.
    /// </summary>
    static readonly Color Plain = new(0, 0, 0, 0);
    static readonly Color Flash = new(1, 1, 1, 0);
    static readonly Vector3 EffectPlace = new(0, 190, 0);
    static readonly Vector3 EffectSize = new(300, 300, 1);

    /// <summary>
    /// Paired by index with TryingOn: the holder at 0 loads motion 1 and is attached as Equip01.
    /// </summary>
    readonly AssetHolder<ClipWithHierarchyVisible>[] clips = [new(), new(), new()];
    CharacterBuildEntry? build;
    EffectController? effect;
    Tween? shine;

    /// <summary>Null until he is there.</summary>
    public Human? Human { get; private set; }

    /// <summary>
    /// Usable only once Build has queued its entry.
    /// </summary>
    HumanBuilder Builder => (HumanBuilder)build!.Builder;

    /// <summary>Ends when he could step forward, or if he can't be had.</summary>
    public IEnumerator Build(UserCharacter record, bool isAvatar)
    {
        var builder = new HumanBuilder(record, isHD: true, isHDWeapon: true, isAvatar: isAvatar, withoutAnimation: true, isLoadVoice: true);
        build = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.Character);
        yield return build;
        // Without a living model Human stays null, and the methods that test it do nothing.
        if (builder.Human.Alive() is not { } human)
            yield break;
        human.DisableCharacter();
        yield return builder.SetAnimation("_equip", Moves).End;
        yield return LoadMotions(human, isAvatar);
        // Loading takes several frames, in which Release may have cancelled the build or the model
        // may have been destroyed. Human must not be set then.
        if (human == null || build.IsCanceled)
            yield break;
        Human = human;
        Stand();
        // Build doesn't wait for the effect. Take receives it, and until then a change goes on
        // without it.
        EffectManager.I.Create(Effects.Dressed, place, EffectPlace, Take);
    }

    public void StepForward()
    {
        if (Human == null)
            return;
        Stand();        // the screen may have moved into its place since then
        Human.EnableCharacter();
        Human.SetupOutline(OutlineSize, OutlineTexture);
        Human.AnimationController?.PlayAnime(Motions.FrameIn, false);
    }

    /// <summary>Out of sight for a while.</summary>
    public void SetVisible(bool isVisible)
    {
        if (Human != null)
            Human.SetVisible(isVisible);
    }

    /// <summary>In a flash he has changed.</summary>
    /// <param name="isAvatar">Shows what is worn for its looks.</param>
    public IEnumerator Change(UserCharacter record, bool isAvatar, PreviewParts parts, Action? onChanged = null)
    {
        if (Human == null)
            yield break;
        // Kept to check after the waits that the preview still shows this same model.
        var human = Human!;
        yield return FlashIn(human);
        human.SetupUserCharacterModel(record);
        // The parts are exchanged while the model is white, between the end of FlashIn and the
        // start of FlashOut, which hides the switch.
        yield return Rebuild(human, record, isAvatar, parts);
        if (Human != human)
            yield break;        // he has been given back meanwhile
        Stand();
        human.EquipController?.SetActive(true);
        // From the first change on the outline is 2 wide, no longer the 1.2 that StepForward gave
        // it.
        human.EquipController?.SetOutline(ChangedOutlineSize);
        human.RepaintOutline(ChangedOutlineSize);
        // Runs before the flash fades, and not at all if the model was released during the change.
        onChanged?.Invoke();
        yield return FlashOut(human);
    }

    public IEnumerator StepBack()
    {
        if (Human.Alive() is not { AnimationController: { } animation } human)
            yield break;
        human.FacialController?.ResetDefaultExpression();
        animation.PlayAnime(Motions.FrameOut, false);
        yield return null;
        // Waits for the exit motion, but no longer than MostTimeToLeave, so a motion that doesn't
        // end can't hold up the caller. The model may also be destroyed during the wait.
        for (var end = Clock.Time + MostTimeToLeave; human != null && animation.IsPlaying(Motions.FrameOut) && Clock.Time < end;)
            yield return null;
    }

    /// <summary>Gives him back, also while he is being built.</summary>
    public void Release()
    {
        shine?.Kill();
        // Must be null before an effect still being made arrives, since Take then destroys it
        // instead of keeping it.
        Human = null;
        if (CharacterManager.IsValid)
            build?.Cancel();
        if (EffectManager.IsValid && effect != null)
            EffectManager.I.Destroy(effect);
        effect = null;
        foreach (var clip in clips)
            clip.Release();
    }

    /// <summary>Weapons and clothes that he has got since then stand there too.</summary>
    void Stand() => Human!.StandOnScreen(place.Position, scale, PanelEditCharacter.CharacterOrder);

    void Take(EffectController made)
    {
        if (Human == null)
        {
            EffectManager.I.Destroy(made);
            return;
        }

        effect = made;
        made.Object.SetLayer(LayerID.UI, children: true);
        made.SetSortingLayerID(SortingLayerID.UI);
        made.SetSortingOrder(PanelEditCharacter.FrontOrder - 1);
        (made.LocalScale, made.IsAutoCache) = (EffectSize, false);
        // Stays still until FlashIn plays it.
        made.Stop();
    }

    IEnumerator FlashIn(Human human)
    {
        if (effect != null)
        {
            // Stopping first makes the effect start from its beginning if the last change is still
            // playing it.
            effect.Stop();
            effect.Play();
        }

        SoundManager.I.PlayOnce(SoundType.SE, Cues.Dressed);
        human.AnimationController?.PlayAnime(Motions.Begin, false);
        yield return Shine(human, Plain, Flash, FlashInTime);
    }

    IEnumerator FlashOut(Human human)
    {
        human.AnimationController?.PlayAnime(Motions.End, false);
        yield return Shine(human, Flash, Plain, FlashOutTime);
    }

    /// <summary>
    /// The tween is remembered in shine so that Release can kill it before the model is given back.
    /// </summary>
    Tween Shine(Human human, Color from, Color to, double seconds) =>
        shine = Tween.To(human, static one => one.BaseAddColor, static (one, colour) => one.BaseAddColor = colour, to, seconds).From(from);

    /// <summary>
    /// Remakes just the flagged parts, in the order body, armour, weapon. Equipment is 1 | 2 = 3,
    /// so it skips the body and runs the other two. A new weapon also needs its motions loaded
    /// again, because their paths depend on it.
    /// </summary>
    IEnumerator Rebuild(Human human, UserCharacter record, bool isAvatar, PreviewParts parts)
    {
        if (parts.HasFlag(PreviewParts.Body))
            yield return Builder.UserCharacter(record, isAvatar).UpdateBodyTexture().End;
        if (parts.HasFlag(PreviewParts.Armor))
            yield return Builder.UpdateArmor(isAvatar).End;
        if (!parts.HasFlag(PreviewParts.Weapon))
            yield break;
        yield return Builder.UpdateWeapon(isAvatar).End;
        yield return LoadMotions(human, isAvatar);
    }

    /// <summary>Each weapon is held in its own way.</summary>
    IEnumerator LoadMotions(Human human, bool isAvatar)
    {
        var isFemale = human.DataSet.MasterBaseCharacter?.Gender == (int)Gender.Female;
        var weapon = human.DataSet.GetEquippedEquipment(EquipPositionType.Weapon, true, isAvatar);
        // ToList starts all the loads at once. Select alone is lazy, and the loop below would
        // start each load only after the one before it had ended.
        var loads = clips.Select((clip, i) => clip.Load(AssetPath.EquipAnimation.Of(i + 1, isFemale, weapon))).ToList();
        foreach (var load in loads)
            yield return load;
        if (human == null || human.AnimationController is not { } animation)
            yield break;
        // The idle motion goes with the weapon, so the old one is taken off here and the builder
        // supplies it again in the last step.
        animation.DettachAnimation(Idle, true);
        for (var i = 0; i < clips.Length; i++)
            animation.AttachAnimation(TryingOn[i], clips[i].Asset, isCommon: true);
        yield return Builder.UpdateAnimationForEquip(Idle).End;
    }
}
