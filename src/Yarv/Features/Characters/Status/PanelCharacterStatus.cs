/*
 * Runs a status window from opening to closing. Show hands Setup to the UI manager, which fills
 * the panel; the open tween then grows the dialog from nothing, and once it is done the scroll
 * button is decided. Equip and OnClickClose both close the panel, but only Equip leaves a flag
 * behind, which makes the end of the close tween run the caller's action.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A window with all about a character. It can lead to what he wears.</summary>
[Template("Character/PanelCharacterStatus")]
public sealed class PanelCharacterStatus : PanelBase
{
    const double MoveTime = 0.25;
    const double FadeTime = 0.2;
    const float ShadeAlpha = 0.5f;
    const float FrameAlpha = 0.5f;

    /// <summary>Content that reaches so little beyond the window needs no way down.</summary>
    const float Tolerance = 10;

    [Stored] public CharacterStatusView StatusView;
    [Stored] public Image BackGround;
    [Stored] public RectTransform DialogRoot;

    /// <summary>Gets the colour of the weapon.</summary>
    [Stored] public Image CharacterImageBase;

    [Stored] public RawImage CharacterImage;
    [Stored] public CharacterBaseColor CharacterBaseColor;
    [Stored] public Label CharacterName;

    /// <summary>One for each place of the party.</summary>
    [Stored] public SceneObject[] CharacterRoles = [];

    [Stored] public ScrollView ScrollRect;

    /// <summary>Shows that there is more below, and leads there.</summary>
    [Stored] public YarvButton ScrollButton;

    [Stored] public AlphaGroup ScrollMark;
    [Stored] public YarvButton CloseButton;
    [Stored] public YarvButton EquipButton;

    readonly AssetHolder<Texture> bgCharacterAsset = new();
    Action? onEquip;
    bool isTransitionToEquip;
    /// <summary>
    /// The last known side of the scroll threshold, kept so that a fade starts only when it is
    /// crossed.
    /// </summary>
    bool isAtEnd;

    /// <param name="roleIndex">His place in the party; −1 for somebody who isn't there.</param>
    /// <param name="onEquip">Runs at the end if the player wants to change what he wears; without it there is no way there.</param>
    /// <param name="isOwn">He isn't another player's.</param>
    public static PanelVisit<PanelCharacterStatus> Show(UserCharacter character, int roleIndex, Action? onEquip, bool isOwn = true) =>
        UIManager.I.ShowPanel<PanelCharacterStatus>(panel => panel.Setup(character, roleIndex, onEquip, isOwn));

    public void Equip()
    {
        // Without this check, a click during an ordinary close would still set the flag and lead
        // to the equipment.
        if (IsClosing)
            return;
        isTransitionToEquip = true;
        Close();
    }

    public void OnClickClose() => Close();

    public void OnScrollRectValueChanged()
    {
        // Y is 0 at the bottom. Going from 0.5 to 0.005 flips the state and fades the mark out;
        // going on to 0.002 changes nothing and returns here.
        if (isAtEnd == ScrollRect.Normalized.Y < 0.01f)
            return;
        isAtEnd = !isAtEnd;
        // Stops a fade that is still running, or two of them would pull the alpha in opposite
        // directions.
        Tween.Kill(ScrollMark);
        ScrollMark.FadeTo(isAtEnd ? 0 : 1, FadeTime).On(ScrollMark);
    }

    public void OnClickScrollButton() =>
        Tween.To(ScrollRect, static view => view.Normalized, static (view, place) => view.Normalized = place, Vector2.Zero, MoveTime).On(ScrollRect);

    protected override void OnStartOpen()
    {
        // The open tween names only its end values, so it needs these to start from.
        DialogRoot.LocalScale = new Vector3(0, 0, 1);
        BackGround.Colour = BackGround.Colour.Faded(0);
    }

    protected override Tween CreateOpenTween() => new TweenSequence()
        .Append(DialogRoot.ScaleTo(1, MoveTime).Ease(Ease.OutQuad))
        .Join(BackGround.FadeTo(ShadeAlpha, MoveTime));

    /// <summary>
    /// Setup hid the button, and the sizes are compared only here. With a viewport of 600, content
    /// of 605 leaves it hidden and content of 620 shows it.
    /// </summary>
    protected override void OnCompleteOpenTween() =>
        ScrollButton.Object.Active = ScrollRect.Viewport!.Size.Y < ScrollRect.Content!.Size.Y - Tolerance;

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(DialogRoot.ScaleTo(new Vector3(0, 0, 1), MoveTime).Ease(Ease.InQuad))
        .Join(BackGround.FadeTo(0, MoveTime));

    protected override void OnCompleteCloseTween()
    {
        // The action exists here because Setup hides the equip button when there is none; code
        // that calls Equip itself must have passed one.
        if (isTransitionToEquip)
            onEquip!();
    }

    protected override void OnDestroyed()
    {
        bgCharacterAsset.Release();
        base.OnDestroyed();
    }

    void Setup(UserCharacter character, int roleIndex, Action? onEquip, bool isOwn)
    {
        this.onEquip = onEquip;
        StatusView.Setup(character, isOwn);
        CharacterImageBase.Colour = ((Color)WeaponTypeColor.GetWeaponTypeColor((WeaponType)character.GetEquippedWeaponType())).Faded(FrameAlpha);
        CharacterBaseColor.SetColor(character.BaseCharaId);
        CharacterName.Text = MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId)?.RubyName ?? "";
        // A roleIndex of −1 matches no place, so all the marks go off.
        for (var i = 0; i < CharacterRoles.Length; i++)
            CharacterRoles[i].Active = i == roleIndex;
        ScrollButton.Object.Active = false;
        if (onEquip is null)
            SetInvisibleEquipButton();
        CharacterUtils.LoadCard(bgCharacterAsset, CharacterImage, CharacterDataSet.GetTemplateId(character), CharacterDataSet.GetTextureId(character));
    }

    void SetInvisibleEquipButton()
    {
        EquipButton.Object.Active = false;
        // Centres the close button now that it stands alone. Anchor, pivot and position all have
        // to change: with both at 0.5 and an offset of 0, its middle falls on the middle of its
        // parent. The height stays that of AnchorMin.
        var place = CloseButton.RectTransform;
        place.AnchorMin = place.AnchorMax = place.AnchorMin with { X = 0.5f };
        (place.Pivot, place.AnchoredPosition) = (place.Pivot with { X = 0.5f }, place.AnchoredPosition with { X = 0 });
    }
}
