using System.Collections;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A window in a phone's app about one character of a player: how he looks, and what he wears.</summary>
public abstract class ProfileInfoDialog : PanelBase
{
    const double GrowTime = 0.25;
    const float FigureScale = 0.17f;

    [Stored] public RectTransform Window;

    /// <summary>Where the character stands.</summary>
    [Stored] public RectTransform ModelTargetPos;

    [Stored] public Label CharaNameText;

    /// <summary>What he fights with, and what he wears for its looks.</summary>
    [Stored] public SceneObject EquipRoot;

    [Stored] public SceneObject FashionEquipRoot;

    /// <summary>Weapon, head, body.</summary>
    [Stored] public Label[] EquipNames = [];

    [Stored] public Label[] AvatarNames = [];
    [Stored] public Label SuperSkillName;

    PreviewModel? figure;

    /// <summary>The handler of both switches.</summary>
    public void ChangeEquipView(bool isFashion) => (EquipRoot.Active, FashionEquipRoot.Active) = (!isFashion, isFashion);

    public override void DestroyPanel() => Destroy(Object);

    /// <summary>Fills the window. The character steps in as soon as he is ready.</summary>
    protected void Setup(UserCharacter character)
    {
        CharaNameText.Text = MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId)?.Name ?? "";
        Fill(EquipNames, character.Weapon, character.Head, character.Body);
        Fill(AvatarNames, character.AvatarWeapon, character.AvatarHead, character.AvatarBody);
        SuperSkillName.Text = ProfileTexts.NameOf(character.EquippedSuperSkills);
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
        base.OnDestroyed();
    }

    static void Fill(Label[] names, params UserEquipment?[] pieces)
    {
        foreach (var (name, piece) in names.Zip(pieces))
            name.Text = ProfileTexts.NameOf(piece);
    }

    IEnumerator Enter(UserCharacter character)
    {
        Release();
        var entering = figure = new PreviewModel(ModelTargetPos, FigureScale);
        yield return entering.Build(character, isAvatar: true);
        while (OpenCloseState == OpenCloseState.Opening)
            yield return null;
        entering.StepForward();
    }

    void Release()
    {
        figure?.Release();
        figure = null;
    }
}
