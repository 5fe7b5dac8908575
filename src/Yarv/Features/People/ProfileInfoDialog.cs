/*
 * Fills a window with one character's names, equipment and face, and lets a preview model of him
 * step in. Setup writes the texts, starts loading the face and runs Enter, which builds the model
 * and waits until the window has opened. The close button and the back key both go through Leave,
 * so that the model steps back before the panel closes. The field for the current figure is shared
 * by all of this, and Release empties it.
 */
using System.Collections;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A window in a phone's app about one character of a player: how he looks, and what he wears.</summary>
public abstract class ProfileInfoDialog : PanelBase
{
    const double GrowTime = 0.25;
    const float FigureScale = 0.17f;
    const float GroundAlpha = 0.5f;

    [Stored] public RectTransform Window;

    /// <summary>Where the character stands.</summary>
    [Stored] public RectTransform ModelTargetPos;

    /// <summary>His picture, on the colour of what he fights with.</summary>
    [Stored] public Image FaceImage;

    [Stored] public Image FaceBg;

    [Stored] public Label CharaNameText;

    /// <summary>What he fights with, and what he wears for its looks.</summary>
    [Stored] public SceneObject EquipRoot;

    [Stored] public SceneObject FashionEquipRoot;

    /// <summary>Each leads to what isn't shown.</summary>
    [Stored] public YarvButton ChangeEquipButton;

    [Stored] public YarvButton ChangeFashionButton;

    /// <summary>Weapon, head, body.</summary>
    [Stored] public Label[] EquipNames = [];

    [Stored] public UpgradeBadge[] UpgradeLevels = [];
    [Stored] public Label[] AvatarNames = [];
    [Stored] public Label SuperSkillName;

    /// <summary>
    /// Released only in OnDestroyed, so the face stays while the window shrinks, whereas the figure
    /// goes as soon as closing starts.
    /// </summary>
    readonly AssetHolder<Sprite> face = new();
    PreviewModel? figure;

    /// <summary>The handler of both switches.</summary>
    public void ChangeEquipView(bool isFashion)
    {
        // Each group is shown together with the button that leads to the other one: for false,
        // EquipRoot and ChangeFashionButton are on, and the other two are off.
        EquipRoot.Active = ChangeFashionButton.Object.Active = !isFashion;
        FashionEquipRoot.Active = ChangeEquipButton.Object.Active = isFashion;
    }

    /// <summary>The character steps back first.</summary>
    public void CloseButton()
    {
        // Leave holds this locker while the figure steps back, so a second press in that time
        // doesn't start another Leave.
        if (IsOpened && !InputLocker.IsLocked)
            Run(Leave());
    }

    public override void OnPressBackKey() => CloseButton();

    public override void DestroyPanel() => Destroy(Object);

    /// <summary>Fills the window. The character steps in as soon as he is ready.</summary>
    protected void Setup(UserCharacter character)
    {
        CharaNameText.Text = MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId)?.Name ?? "";
        FaceBg.Colour = ((Color)WeaponTypeColor.GetWeaponTypeColor(character.GetEquippedWeaponType())).Faded(GroundAlpha);
        var (picture, look) = (AssetPath.Character.AbilityGet, CharacterDataSet.GetTextureId(character));
        // Hidden until the sprite has loaded, so that the picture of a former character isn't seen
        // meanwhile.
        FaceImage.Enabled = false;
        face.LoadUI(picture.Of(look), sprite => (FaceImage.Sprite, FaceImage.Enabled) = (sprite, true));
        UserEquipment?[] pieces = [character.Weapon, character.Head, character.Body];
        Fill(EquipNames, pieces);
        // Zip pairs by position and stops at the shorter list, so the badges must be ordered
        // weapon, head, body. An empty slot gets level 0.
        foreach (var (badge, piece) in UpgradeLevels.Zip(pieces))
            badge.SetLevel(piece is null ? 0 : EnchantUtils.GetTotalEnchantSlotLevel(piece));
        Fill(AvatarNames, character.AvatarWeapon, character.AvatarHead, character.AvatarBody);
        SuperSkillName.Text = ProfileTexts.NameOfSuperSkill(character);
        ChangeEquipView(false);
        Run(Enter(character));
    }

    /// <summary>Something lies over the window.</summary>
    protected void ShowFigure(bool isShown) => figure?.SetVisible(isShown);

    protected override Tween CreateOpenTween() => Window.ScaleTo(1, GrowTime).From(Vector3.Zero);

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        Release();
    }

    protected override Tween CreateCloseTween() => Window.ScaleTo(0, GrowTime);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        Object.Active = false;
    }

    protected override void OnDestroyed()
    {
        Release();
        face.Release();
        base.OnDestroyed();
    }

    static void Fill(Label[] names, params UserEquipment?[] pieces)
    {
        foreach (var (name, piece) in names.Zip(pieces))
            name.Text = ProfileTexts.NameOf(piece);
    }

    IEnumerator Enter(UserCharacter character)
    {
        // The former figure has to go first, because the next line overwrites the only field that
        // refers to it.
        Release();
        var entering = figure = new PreviewModel(ModelTargetPos, FigureScale);
        yield return entering.Build(character, isAvatar: true);
        // Building may end while the window is still growing, so the step forward waits for the
        // end of the opening.
        while (OpenCloseState == OpenCloseState.Opening)
            yield return null;
        entering.StepForward();
    }

    IEnumerator Leave()
    {
        // Without a figure this yields null and then goes on to close. The lock is given back
        // before Close is called.
        using (InputLocker.Hold(this))
            yield return figure?.StepBack();
        Close();
    }

    void Release()
    {
        // Can be called repeatedly: the field is null after the first call, so closing and then
        // destroying the panel releases a figure once.
        figure?.Release();
        figure = null;
    }
}
