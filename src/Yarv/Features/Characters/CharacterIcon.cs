/*
 * Shows a character's face, name and weapon sign, loading both pictures asynchronously. SetUp
 * first copies what it needs from the model, then runs a coroutine that starts the face, waits for
 * the sign, colours the background and reports completion. The choice between enabled and disabled
 * is kept apart from the character, so it outlives a new SetUp. Two holders keep the loaded
 * pictures until Release, which also runs on destruction.
 */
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
    static readonly Color OffColor = new(0.5f, 0.5f, 0.5f);

    [Stored] public RawImage CharacterFaceIcon;
    [Stored] public Image WeaponTypeIcon;

    /// <summary>Lies behind the weapon's sign. Bare hands have none.</summary>
    [Stored] public SceneObject? WeaponTypeGround;

    [Stored] public Image? Background;
    [Stored] public Label? NameText;

    /// <summary>Shown until the face has been loaded.</summary>
    [Stored] public Image? LoadingTexture;

    /// <summary>Lies over somebody who can't be chosen.</summary>
    [Stored] public SceneObject? GrayMaskImage;

    /// <summary>
    /// Each holder belongs to this icon and is let go in Release.
    /// </summary>
    readonly AssetHolder<Texture> faceIconAsset = new();
    readonly AssetHolder<Sprite> weaponTypeIconHolder = new();
    int charaTemplateId;
    int charaFaceIconId;

    protected string CharaName { get; private set; } = "";

    protected WeaponType CharaWeaponType { get; private set; }

    /// <summary>False for somebody who can't be chosen: he is grey.</summary>
    public bool IsActivate { get; private set; } = true;

    /// <param name="onComplete">Runs when frame and sign are there; the face may still be on its way.</param>
    public void SetUp(UserCharacter model, Action? onComplete = null)
    {
        SetUserCharacter(model);
        // UIManager runs the coroutine, not the icon, so it can go on after the icon is destroyed.
        // That is why the later steps compare this with null.
        UIManager.I.Run(SetUp(onComplete));
    }

    public void SetEnable() => Activate(true);

    public void SetDisable() => Activate(false);

    /// <summary>A copy of the other shows what that one has loaded.</summary>
    public void OnClone(CharacterIcon src)
    {
        // Only the face is copied, not name, sign or colours. The copy's own holder takes no part,
        // so the texture is still held by the source alone.
        CharacterFaceIcon.Texture = src.CharacterFaceIcon.Texture;
        CharacterFaceIcon.Enabled = src.CharacterFaceIcon.Enabled;
    }

    /// <summary>Nobody is shown until the next set-up.</summary>
    public void Clear()
    {
        // Switches the objects off but keeps the loaded pictures; the coroutine of the next SetUp
        // switches them on again.
        CharacterFaceIcon.Object.Active = WeaponTypeIcon.Object.Active = false;
        if (Background != null)
            Background.Colour = Color.Black;
    }

    /// <summary>
    /// An override has to call this one too, or the two holders keep their pictures, since
    /// OnDestroyed relies on it.
    /// </summary>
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
        if (GrayMaskImage != null)
            GrayMaskImage.Active = false;
    }

    protected override void OnDestroyed() => Release();

    /// <summary>Takes the character's looks over and loads nothing yet.</summary>
    protected void SetUserCharacter(UserCharacter model)
    {
        // A character without a master entry gets an empty name.
        CharaName = MasterDataManager.I.MasterDataBaseCharas.Get(model.BaseCharaId)?.Name ?? "";
        charaTemplateId = CharacterDataSet.GetTemplateId(model);
        charaFaceIconId = CharacterDataSet.GetFaceIconId(model);
        CharaWeaponType = (WeaponType)model.GetEquippedWeaponType();
    }

    /// <summary>The dead are grey.</summary>
    protected void RefreshColor(bool isDead) => CharacterFaceIcon.Colour = WeaponTypeIcon.Colour = isDead ? DeadColor : Color.White;

    protected void LoadWeaponTypeIcon(WeaponType type, Action? onComplete = null)
    {
        // Hidden first, so that the sign of the former weapon isn't seen while the new one loads.
        WeaponTypeIcon.Enabled = false;
        if (WeaponTypeGround != null)
            WeaponTypeGround.Active = type != WeaponType.None;
        AssetLoad.WeaponTypeIcon(weaponTypeIconHolder, type, sprite =>
        {
            // For a destroyed icon onComplete is not called.
            if (this == null)
                return;
            WeaponTypeIcon.Sprite = sprite;
            // Bare hands or a missing sprite leave the sign hidden, yet onComplete still runs, so
            // the waiting SetUp goes on.
            WeaponTypeIcon.Enabled = sprite != null && type != WeaponType.None;
            onComplete?.Invoke();
        });
    }

    IEnumerator SetUp(Action? onComplete)
    {
        CharacterFaceIcon.Object.Active = WeaponTypeIcon.Object.Active = true;
        LoadFace();
        if (NameText != null)
            NameText.Text = CharaName;
        // Waits for the sign only; the face was started above and arrives on its own.
        yield return new WaitForCallback(done => LoadWeaponTypeIcon(CharaWeaponType, done));
        if (this == null)
            yield break;
        ShowGround();
        onComplete?.Invoke();
    }

    /// <summary>
    /// Colours the same face and sign as RefreshColor, so whichever is called last decides their
    /// colour.
    /// </summary>
    void Activate(bool isActivate)
    {
        IsActivate = isActivate;
        CharacterFaceIcon.Colour = WeaponTypeIcon.Colour = isActivate ? Color.White : OffColor;
        ShowGround();
        if (GrayMaskImage != null)
            GrayMaskImage.Active = !isActivate;
    }

    /// <summary>
    /// A disabled icon keeps its grey background even when SetUp ends with another weapon. The
    /// weapon's colour comes from CharaWeaponType, so SetUserCharacter must have run before.
    /// </summary>
    void ShowGround()
    {
        if (Background != null)
            Background.Colour = IsActivate ? WeaponTypeColor.GetWeaponTypeColor(CharaWeaponType) : OffColor;
    }

    void LoadFace()
    {
        // On a second SetUp the former face stays enabled beneath this until the new one arrives;
        // only the first starts with the face hidden, by OnCreated.
        if (LoadingTexture != null)
            LoadingTexture.Object.Active = true;
        faceIconAsset.Load(
            AssetPath.Character.FaceIcon.Of(charaTemplateId, charaFaceIconId),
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
