using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A place of the deck. Whoever is there stands on a plate in the colour of his weapon, and can be dragged onto another place.</summary>
public sealed class DeckCharacterView : BehaviourBase, IDrag, IDrop
{
    const float Scale = 0.21f;
    const float OutlineSize = 1.2f;
    const int OutlineTexture = 1024;
    const float FadeTime = 0.25f;
    const float PlaneAlpha = 0.5f;
    const string Idle = "Idle";

    static readonly string[] Moves = [Idle, "FrameIn", "FrameOut"];
    static readonly int FrameIn = Crc32.Of("FrameIn");
    static readonly int FrameOut = Crc32.Of("FrameOut");

    [Stored] public PanelDeck PanelDeck;

    /// <summary>Where the character's feet are.</summary>
    [Stored] public RectTransform CharacterRoot;

    [Stored] public CharacterIcon CharacterIcon;
    [Stored] public DeckCharacterParameter Parameter;
    [Stored] public DeckEditDeckReMove RemoveButton;

    /// <summary>Stands for the character until he has changed.</summary>
    [Stored] public RawImage CharacterBackGround;

    /// <summary>White, for the colour of a weapon.</summary>
    [Stored] public Image BackGroundPlane;

    /// <summary>From 0, the leader's.</summary>
    [Stored] public int FrameIndex;

    readonly AssetHolder<Texture> bgCharacterHolder = new();
    Human? human;

    /// <summary>Null while the place is empty.</summary>
    public UserCharacter? Model { get; private set; }

    /// <summary>From now on he acts whoever is here. Nobody sees him yet.</summary>
    public void SetCharacter(Human? character)
    {
        human = character;
        if (human != null)
            human.Object.Active = false;
    }

    /// <summary>Ends when the character stands here, or can't be had; null empties the place.</summary>
    public IEnumerator SetModel(UserCharacter? character)
    {
        if (character is null)
        {
            Clear();
            yield break;
        }

        var isSame = Model is { } shown && !CharacterUtils.IsNeedChangeModel(shown, character);
        Model = character;
        Parameter.SetParameter(character);
        if (isSame)
            yield break;
        CharacterIcon.Object.Active = RemoveButton.Object.Active = true;
        CharacterIcon.SetUp(character);
        BackGroundPlane.Colour = ((Color)WeaponTypeColor.GetWeaponTypeDeckColor((WeaponType)character.GetEquippedWeaponType())).Faded(PlaneAlpha);
        if (human == null)
            yield break;
        human.Object.Active = true;
        human.FadeOut(0);
        CharacterBackGround.Colour = Color.White.Faded(PlaneAlpha);
        CharacterUtils.LoadCard(bgCharacterHolder, CharacterBackGround, CharacterDataSet.GetTemplateId(character), CharacterDataSet.GetTextureId(character));
        yield return Dress(character);
        Tween.Kill(CharacterBackGround);
        CharacterBackGround.FadeTo(0, FadeTime).On(CharacterBackGround);
    }

    /// <summary>The character goes, and from now on belongs to whoever has lent him.</summary>
    public void CleanupCharaModel()
    {
        if (Model is not null && human != null)
            human.AnimationController?.PlayAnime(FrameOut, false);
        human = null;
    }

    public void OnClickCharacter()
    {
        if (Model is { } member)
            PanelDeck.OpenCharacterShortCut(member);
    }

    /// <summary>Only the other place has something to do.</summary>
    public void OnBeginDrag(PointerEvent e)
    {
    }

    public void OnDrag(PointerEvent e)
    {
    }

    public void OnEndDrag(PointerEvent e)
    {
    }

    public void OnDrop(PointerEvent e)
    {
        if (e.DragTarget == null)
            return;
        if (e.DragTarget.Get<DeckCharacterButton>() is { IsPulledOut: true, Model: { } character })
            PanelDeck.AddMember(FrameIndex, character);
        else if (e.DragTarget.Get<DeckCharacterView>() is { } other)
            PanelDeck.SwapChara(this, other);
    }

    /// <summary>The character comes along when he is pulled.</summary>
    protected override void OnLateFrame()
    {
        if (human != null && human.Transform.Position != CharacterRoot.Position)
            human.Transform.Position = CharacterRoot.Position;
    }

    protected override void OnDestroyed()
    {
        bgCharacterHolder.Release();
        base.OnDestroyed();
    }

    void Clear()
    {
        Model = null;
        Parameter.Blank();
        CharacterIcon.Object.Active = RemoveButton.Object.Active = CharacterBackGround.Enabled = false;
        BackGroundPlane.Colour = Color.White.Faded(PlaneAlpha);
        if (human != null)
            human.Object.Active = false;
    }

    IEnumerator Dress(UserCharacter character)
    {
        if (human == null || human.Builder as HumanBuilder is not { } builder)
            yield break;
        yield return builder.UserCharacter(character, isAvatar: true).Update().End;
        if (human == null)
            yield break;
        yield return builder.SetAnimation("_equip", Moves).End;
        if (human == null)
            yield break;
        human.AnimationController?.DettachAnimation(Idle, true);
        yield return builder.UpdateAnimationForEquip(Idle).End;
        if (human == null)
            yield break;
        human.FacialController?.ResetDefaultExpression();
        human.StandOnScreen(CharacterRoot.Position, Scale, PanelDeck.CharacterOrder + FrameIndex);
        human.FadeIn(0);
        human.SetupOutline(OutlineSize, OutlineTexture);
        human.AnimationController?.PlayAnime(FrameIn, false);
    }}
