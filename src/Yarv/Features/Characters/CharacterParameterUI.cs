using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Somebody's face and name, to be tapped.</summary>
public sealed class CharacterParameterUI : Component
{
    [Stored] public YarvButton MyButton;
    [Stored] public Image CharacterFaceIcon;
    [Stored] public Label? CharacterName;

    /// <summary>Covers who isn't there yet.</summary>
    [Stored] public SceneObject ActivateMask;

    readonly AssetHolder<Sprite> faceIconHolder = new();
    Action? clickAction;

    /// <summary>Who hasn't joined the player yet is grey, and says so.</summary>
    public void SetUp(UserCharacter model, Action onClick)
    {
        var isOwned = model.IsActivate > 0;
        SetUp(model, !isOwned, isOwned ? onClick : static () => UIManager.I.OpenDialog("未獲得のキャラです。", DialogType.Close));
        MyButton.Enabled = true;
    }

    /// <param name="isMask">He can be seen, but not tapped.</param>
    public void SetUp(UserCharacter model, bool isMask, Action onClick)
    {
        clickAction = onClick;
        ActivateMask.Active = isMask;
        MyButton.Enabled = !isMask;
        if (CharacterName != null)
            CharacterName!.Text = MasterDataManager.I.MasterDataBaseCharas.Get(model.BaseCharaId)?.Name ?? "";
        CharacterFaceIcon.Enabled = false;
        var (names, id) = (AssetPath.Character.Profile.FaceIcon, CharacterDataSet.GetTextureId(model));
        faceIconHolder.LoadUI(names.Of(id), face => (CharacterFaceIcon.Sprite, CharacterFaceIcon.Enabled) = (face, true));
    }

    public void OnClickButton() => clickAction?.Invoke();

    protected override void OnDestroyed() => faceIconHolder.Release();
}
