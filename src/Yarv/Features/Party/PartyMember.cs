using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// One of the places on the party's stage, with the human who acts whoever stands there. It is made once; other characters and other
/// clothes are put on it.
/// </summary>
sealed class PartyMember(int place)
{
    /// <summary>Share of the size that the stage was made for: with a hat, people would be too tall for it.</summary>
    const float BodyShare = 0.85f;

    const float OutlineSize = 1.2f;
    const int OutlineTexture = 1024;
    const float FadeTime = 0.25f;
    const string Moves = "_party";
    const string IdleSlot = "Idle";

    static readonly string[] Entrances = ["FrameIn", "FrameOut"];

    static readonly (Vector3 Position, float Scale, float FocusSize)[] Spots =
    [
        (new(-1.27f, -3.09f, -7), 2, 5.5f),
        (new(1.97f, -2.33f, -6), 1.5f, 4),
        (new(0.18f, 2.62f, -5), 1.25f, 3.5f),
    ];

    readonly AssetHolder<ClipWithHierarchyVisible> girlsIdle = new();
    readonly AssetHolder<ClipWithHierarchyVisible> boysIdle = new();

    public static int Count => Spots.Length;

    /// <summary>None before it was built, and if it couldn't be.</summary>
    public Human? Human { get; private set; }

    /// <summary>None for an empty place.</summary>
    public UserCharacter? Record { get; private set; }

    /// <summary>Half the height of the view when the camera has gone to this place.</summary>
    public float FocusSize => Spots[place].FocusSize;

    public bool IsTaken => Record is not null && Human != null;

    /// <summary>How everybody waits here. A place without them stands still.</summary>
    public IEnumerator LoadIdle()
    {
        var girls = Load(girlsIdle, true);
        yield return Load(boysIdle, false);
        yield return girls;
    }

    /// <summary>Makes the human.</summary>
    /// <param name="isSpare">The place is empty for now: it needs neither weapon nor clothes.</param>
    public IEnumerator Build(UserCharacter record, bool isSpare)
    {
        var builder = new HumanBuilder(record, isHD: true, isHDWeapon: true, isAvatar: true, withoutAnimation: true);
        if (isSpare)
            builder.Weapon(null, null).Head(null).Body(null);
        var entry = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.Character);
        yield return entry;
        if (builder.Human.Alive() is not { } human)
            yield break;
        Human = human;
        human.FadeOut(0);
        human.MySkinnedMeshRenderer!.SharedMaterial = CharacterManager.I.HumanPartyTopMaterial!;
        human.Object.SetLayer(LayerID.OtherCharacter, children: true);
        human.Object.Active = false;
    }

    /// <summary>Lets a character stand here, unseen as yet; null empties the place.</summary>
    public IEnumerator Take(UserCharacter? record)
    {
        Record = record;
        if (Human == null || Human.Builder as HumanBuilder is not { } builder)
            yield break;
        if (record is null)
        {
            Human.FadeOut(0);
            Human.Object.Active = false;
            yield break;
        }

        Human.Object.Active = true;
        yield return builder.UserCharacter(record, isAvatar: true).Update().End;
        yield return builder.SetAnimation(Moves, Entrances).End;
        if (Human == null)
            yield break;
        AttachIdle(Human);
        Human.MoveController.IsEnablePhysics = false;
        Human.CleanupFootIK();
        Stand();
    }

    /// <summary>Puts other clothes on who stands here.</summary>
    public IEnumerator Dress(UserCharacter record)
    {
        Record = record;
        if (Human == null || Human.Builder as HumanBuilder is not { } builder)
            yield break;
        Human.Object.Active = true;
        Human.FadeOut(0);
        yield return builder.UserCharacter(record, isAvatar: true).Update().End;
        if (Human != null)
            Human.RepaintOutline(OutlineSize);
    }

    /// <summary>Takes the human back to his place, also from another screen that has shown him.</summary>
    public void Stand()
    {
        if (!IsTaken)
            return;
        var human = Human!;
        human.Object.SetLayer(LayerID.OtherCharacter, children: true);
        human.SetSortingLayerId(SortingLayerID.UserCharacter);
        human.SetSortingOrder(place);
        human.IsIgnoreCulling = false;
        human.PositionZ = null;
        human.Transform.Position = Spots[place].Position;
        human.BaseScale = Spots[place].Scale * BodyShare;
        human.IsLeft = place == 0;
        human.UpdatePosture();
        human.FacialController?.ResetDefaultExpression();
    }

    public void Appear(float duration = FadeTime)
    {
        if (!IsTaken)
            return;
        Human!.FadeIn(duration);        // ends a way out that would switch the human off
        Human.Object.Active = true;
        Human.SetupOutline(OutlineSize, OutlineTexture);
    }

    public void Disappear(float duration)
    {
        if (Human != null)
            Human.FadeOut(duration, () => Human.Object.Active = false);
    }

    public void Play(int motion)
    {
        if (IsTaken)
            Human!.AnimationController?.PlayAnime(motion, false);
    }

    /// <summary>The human leaves for good.</summary>
    public void Leave()
    {
        CharacterManager.I.InvalidateCharacter(Human);
        (Human, Record) = (null, null);
    }

    public void Release()
    {
        girlsIdle.Release();
        boysIdle.Release();
    }

    AssetBundleLoading Load(AssetHolder<ClipWithHierarchyVisible> clip, bool isFemale) => clip.Load(
        AssetPath.PartyEditAnimation.Of(place, isFemale));

    void AttachIdle(Human human)
    {
        var isMale = human.DataSet.MasterBaseCharacter?.Gender == (int)Gender.Male;
        if ((isMale ? boysIdle : girlsIdle).Asset.Alive() is not { } clip || human.AnimationController is not { } animation)
            return;
        animation.AttachAnimation(IdleSlot, clip, isCommon: true);
        animation.MyCharacterAnimator?.OverrideCommon();
        human.Setup();
    }
}
