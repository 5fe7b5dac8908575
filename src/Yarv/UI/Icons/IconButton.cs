using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The framed picture of a thing, with its name, number, stars and marks, that many screens show; also a button. Templates leave out the
/// parts that they don't need. Screens set an icon up first and give it its click actions then, as some modes switch the button off.
/// </summary>
public sealed partial class IconButton : Component
{
    const string TemplateName = "IconButton/IconButton";

    /// <summary>Degrees that the spinner turns in a frame.</summary>
    const float Speed = -10;

    /// <summary>Rewards lie on their sheet a little askew.</summary>
    const float Askew = -5;

    static readonly Color AlreadyGot = new(0.5f, 0.5f, 0.5f);

    /// <summary>Ground in the colour of an element.</summary>
    [Stored] public Image? BackFrame;

    /// <summary>Lies over the ground and tells quality; recipes and food have their own.</summary>
    [Stored] public Image? ItemFrame;
    [Stored] public Image? SquareFrame;
    [Stored] public Image? RecipeFrame;
    [Stored] public SceneObject? FaceFlame;
    [Stored] public SceneObject? EquipingIcon;
    [Stored] public SceneObject? GetIcon;

    /// <summary>For pictures that come as sprites; nearly all come as textures.</summary>
    [Stored] public Image? IconImage;
    [Stored] public Material? IconMaterial;
    [Stored] public RawImage? IconTextureImage;
    [Stored] public Image? ElementIconImage;

    /// <summary>Its parent is the badge around the number.</summary>
    [Stored] public Label? IconNum;

    /// <summary>Its parent is the plate below the name.</summary>
    [Stored] public Label? IconName;

    /// <summary>Weapon type, or who may wear it.</summary>
    [Stored] public Image? SubCategoryIcon;
    [Stored] public Sprite? HqFrameSprite;
    [Stored] public RecipeIconBgCollection? RecipeBgCollection;

    /// <summary>From the sword on.</summary>
    [Stored] public Sprite[] SubCategoryIconSprites = [];

    /// <summary>Frames and small signs of the elements, from fire on.</summary>
    [Stored] public Sprite[] ElementBGSprites = [];
    [Stored] public Sprite[] ElementRecipeSprites = [];
    [Stored] public GenderTypeIconCollection? GenderIconCollection;
    [Stored] public RarityStar? RarityStar;
    [Stored] public RectTransform? LoadingIcon;
    [Stored] public ParticleSystem? CoinParticle;
    [Stored] public SceneObject? RecipeAppearParticle;

    Vector3 angle;

    /// <summary>Faces among quest targets are larger.</summary>
    float? iconSizeAnyChange;
    AssetRef<SceneObject>? templateAsset;
    AssetRef<Texture>? textureAsset;
    AssetRef<Sprite>? spriteAsset;
    Action? clickAction;
    Action? clickAfterAction;
    Action? clickAfterLongPress;

    /// <summary>The button on the icon's own object.</summary>
    public YarvButton MyYarvButton => field != null ? field : field = Get<YarvButton>()!;

    /// <param name="onLoaded">Isn't called when there is no template.</param>
    public static AssetBundleLoading LoadIconButtonAsset(Action<AssetRef<SceneObject>> onLoaded) =>
        AssetManager.LoadAsyncUITemplate(TemplateName, onLoaded);

    /// <summary>Makes an icon whose button is off until it gets a click action. The icon keeps its template in memory.</summary>
    public static AssetBundleLoading CreateIcon(Transform parent, Action<IconButton> onCreated) => LoadIconButtonAsset(template =>
    {
        if (parent == null)
        {
            template.Release();
            return;
        }

        var icon = Instantiate(template.Asset, parent).Get<IconButton>()!;
        icon.templateAsset = template;
        icon.ActivateYarvButton(false);
        onCreated(icon);
    });

    public static AssetBundleLoading CreateQuestIcon(Transform parent, Action<IconButton> onCreated) => CreateIcon(parent, onCreated);

    public void SetUpIcon(IconButtonMode mode)
    {
        if (mode is < 0 or > IconButtonMode.LoginBonusReward)
            return;
        EnabledName(mode is IconButtonMode.Result or IconButtonMode.ResultContent or IconButtonMode.Target);
        if (mode is IconButtonMode.Result or IconButtonMode.ResultContent or IconButtonMode.ResultNonInfo or IconButtonMode.Target
            or >= IconButtonMode.DungeonReward)
            SetupSquareFrame();
        if (mode == IconButtonMode.BoardContent)
            Enable(SquareFrame, false);
        if (mode == IconButtonMode.FoodButton)
            SetEnableItemFrame(true);
        if (mode is not (IconButtonMode.EquipButton or IconButtonMode.FoodButton))
            SetActiveIconNum(mode is not (IconButtonMode.NONE or IconButtonMode.ResultNonInfo));
        if (mode is IconButtonMode.NONE or IconButtonMode.SelectButton or IconButtonMode.DungeonReward or IconButtonMode.LoginBonusReward)
            ActivateYarvButton(false);
    }

    public void SetupSquareFrame()
    {
        Enable(BackFrame, false);
        Enable(ItemFrame, false);
        Show(FaceFlame, false);
        Enable(SquareFrame, true);
        Turn(SquareFrame, Askew);
        PlaceSprite(null, 0.8f);
    }

    public void SetUpCharaFlame()
    {
        Enable(BackFrame, false);
        Enable(ItemFrame, false);
        Enable(SquareFrame, false);
        Show(FaceFlame, true);
        PlaceSprite(null, 1.5f);
    }

    public void SetUpItemFlame(IconButtonMode mode)
    {
        if (mode <= IconButtonMode.Target)
            SetEnableItemFrame(true);
        Show(FaceFlame, false);
        PlaceSprite(IconMaterial, 1);
    }

    public void SetUpQualityFrame(QualityGrade grade)
    {
        if (grade == QualityGrade.High && ItemFrame != null)
            ItemFrame.Sprite = HqFrameSprite;
    }

    public void SetEnableItemFrame(bool isEnable) => Enable(ItemFrame, isEnable);

    /// <summary>Shows a picture at a share of its full size, and none for null.</summary>
    public void SetTexture(Texture? tex, float size)
    {
        if (IconTextureImage == null)
            return;
        if (iconSizeAnyChange is { } other)
        {
            size = other;
            if (FaceFlame != null)
                FaceFlame.Transform.LocalScale = new Vector3(size, size, 1);
        }

        IconTextureImage.Object.Active = tex != null;
        IconTextureImage.Texture = tex;
        IconTextureImage.Transform.LocalScale = new Vector3(size, size, 1);
        EndLoading();
    }

    public void ActivateYarvButton(bool isButton) => MyYarvButton.Enabled = isButton;

    public void SetClickAction(Action? addAction) => Keep(ref clickAction, addAction);

    /// <summary>Runs when the button has come to rest again.</summary>
    public void SetClickAfterAction(Action? addAction) => Keep(ref clickAfterAction, addAction);

    public void SetClickLongPressAction(Action? addAction) => Keep(ref clickAfterLongPress, addAction);

    public void OnClickButton() => clickAction?.Invoke();

    public void OnClickButtonAfter() => clickAfterAction?.Invoke();

    public void OnClickButtonLongPress() => clickAfterLongPress?.Invoke();

    protected override void OnFrame()
    {
        if (LoadingIcon == null || !LoadingIcon.Object.Active)
            return;
        angle.Z = (angle.Z + Speed) % 360;
        LoadingIcon.LocalAngles = angle;
    }

    protected override void OnDestroyed()
    {
        textureAsset?.Release();
        spriteAsset?.Release();
        soundSource.SafeRelease();
        boxContentAssetHolder.Release();
        templateAsset?.Release();
    }

    static void Show(SceneObject? part, bool isShown)
    {
        if (part != null)
            part.Active = isShown;
    }

    static void Enable(Component? part, bool isEnabled)
    {
        if (part != null)
            part.Enabled = isEnabled;
    }

    static void Turn(Component? part, float degrees)
    {
        if (part != null)
            part.Transform.LocalAngles = new Vector3(0, 0, degrees);
    }

    void Keep(ref Action? kept, Action? action)
    {
        if (action is null)
            return;
        kept = action;
        ActivateYarvButton(true);
    }

    void PlaceSprite(Material? material, float size)
    {
        if (IconImage == null)
            return;
        IconImage.Material = material;
        IconImage.Transform.LocalScale = new Vector3(size, size, 1);
    }

    void EndLoading()
    {
        if (LoadingIcon != null)
            LoadingIcon.Object.Active = false;
    }
}
