using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Somebody's face in a frame, in the colour and with the sign of his weapon.</summary>
public class CharacterIcon : Component
{
    protected static readonly Color DeadColor = new(0.4f, 0.4f, 0.4f);

    [Stored] public RawImage CharacterFaceIcon;
    [Stored] public Image WeaponTypeIcon;
    [Stored] public Image? Background;
    [Stored] public Label? NameText;

    /// <summary>Shown until the face has been loaded.</summary>
    [Stored] public Image? LoadingTexture;

    readonly AssetHolder<Texture> faceIconAsset = new();
    readonly AssetHolder<Sprite> weaponTypeIconHolder = new();
    int charaTemplateId;
    int charaFaceIconId;

    protected string CharaName { get; private set; } = "";

    protected WeaponType CharaWeaponType { get; private set; }

    /// <param name="onComplete">Runs when frame and sign are there; the face may still be on its way.</param>
    public void SetUp(UserCharacter model, Action? onComplete = null)
    {
        SetUserCharacter(model);
        UIManager.I.Run(SetUp(onComplete));
    }

    public virtual void Release()
    {
        faceIconAsset.Release();
        weaponTypeIconHolder.Release();
    }

    protected override void OnCreated()
    {
        CharacterFaceIcon.Enabled = false;
        if (LoadingTexture != null)
            LoadingTexture.Object.Active = false;
    }

    protected override void OnDestroyed() => Release();

    /// <summary>Takes the character's looks over and loads nothing yet.</summary>
    protected void SetUserCharacter(UserCharacter model)
    {
        CharaName = MasterDataManager.I.MasterDataBaseCharas.Get(model.BaseCharaId)?.Name ?? "";
        charaTemplateId = CharacterDataSet.GetTemplateId(model);
        charaFaceIconId = CharacterDataSet.GetFaceIconId(model);
        CharaWeaponType = (WeaponType)model.GetEquippedWeaponType();
    }

    /// <summary>The dead are grey.</summary>
    protected void RefreshColor(bool isDead) => CharacterFaceIcon.Colour = WeaponTypeIcon.Colour = isDead ? DeadColor : Color.White;

    protected void LoadWeaponTypeIcon(WeaponType type, Action? onComplete = null)
    {
        WeaponTypeIcon.Enabled = false;
        AssetLoad.WeaponTypeIcon(weaponTypeIconHolder, type, sprite =>
        {
            if (this == null)
                return;
            WeaponTypeIcon.Sprite = sprite;
            WeaponTypeIcon.Enabled = sprite != null;
            onComplete?.Invoke();
        });
    }

    IEnumerator SetUp(Action? onComplete)
    {
        CharacterFaceIcon.Object.Active = true;
        LoadFace();
        if (NameText != null)
            NameText.Text = CharaName;
        yield return new WaitForCallback(done => LoadWeaponTypeIcon(CharaWeaponType, done));
        if (this == null)
            yield break;
        if (Background != null)
            Background.Colour = WeaponTypeColor.GetWeaponTypeColor(CharaWeaponType);
        onComplete?.Invoke();
    }

    void LoadFace()
    {
        if (LoadingTexture != null)
            LoadingTexture.Object.Active = true;
        faceIconAsset.Load(
            AssetPath.Character.FaceIcon.GetAssetBundleName(charaTemplateId, charaFaceIconId),
            AssetPath.Character.FaceIcon.GetAssetName(charaTemplateId, charaFaceIconId),
            face =>
            {
                if (this == null)
                    return;
                CharacterFaceIcon.Texture = face;
                CharacterFaceIcon.Enabled = true;
                if (LoadingTexture != null)
                    LoadingTexture.Object.Active = false;
            });
    }
}
