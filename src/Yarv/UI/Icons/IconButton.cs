using System;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;
using TextureCallback = System.Action<Dravik.AssetRef<Engine.Texture>?>;

namespace Yarv;

/// <summary>
/// The framed picture of a thing, with its name, number, stars and marks, that many screens show; also a button. Templates leave out the
/// parts that they don't need. Screens set an icon up first and give it its click actions then, as some modes switch the button off.
/// </summary>
/// <remarks>What an icon shows is set up beside it, by kind: <see cref="ItemSetUps"/>, <see cref="TargetSetUps"/>.</remarks>
public sealed class IconButton : Component
{
    /// <summary>Of the full size, as most pictures are shown.</summary>
    internal const float ItemSize = 0.8f;

    /// <summary>Rewards lie on their sheet a little askew.</summary>
    internal const float Askew = -5;

    const string TemplateName = "IconButton/IconButton";

    /// <summary>Degrees that the spinner turns in a frame.</summary>
    const float Speed = -10;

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
    int setUps;
    IconPartLook[]? looks;
    AssetRef<SceneObject>? templateAsset;
    AssetRef<Texture>? textureAsset;
    AssetRef<Sprite>? spriteAsset;
    Action? clickAction;
    Action? clickAfterAction;
    Action? clickAfterLongPress;

    /// <summary>The button on the icon's own object.</summary>
    public YarvButton MyYarvButton => field != null ? field : field = Get<YarvButton>()!;

    /// <summary>What is shown: an item, a recipe, a capsule, or the value of a quest's target.</summary>
    internal int ItemDataId { get; set; }

    /// <summary>In place of the size that a set-up asks for: faces among quest targets are larger.</summary>
    internal float? IconSizeAnyChange { get; set; }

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
        this.EnabledName(mode is IconButtonMode.Result or IconButtonMode.ResultContent or IconButtonMode.Target);
        if (mode is IconButtonMode.Result or IconButtonMode.ResultContent or IconButtonMode.ResultNonInfo or IconButtonMode.Target
            or >= IconButtonMode.DungeonReward)
            SetupSquareFrame();
        if (mode == IconButtonMode.BoardContent)
            Enable(SquareFrame, false);
        if (mode == IconButtonMode.FoodButton)
            SetEnableItemFrame(true);
        if (mode is not (IconButtonMode.EquipButton or IconButtonMode.FoodButton))
            this.SetActiveIconNum(mode is not (IconButtonMode.NONE or IconButtonMode.ResultNonInfo));
        if (mode is IconButtonMode.NONE or IconButtonMode.SelectButton or IconButtonMode.DungeonReward or IconButtonMode.LoginBonusReward)
            ActivateYarvButton(false);
    }

    public void SetupSquareFrame()
    {
        ShowFrame(SquareFrame);
        if (SquareFrame != null)
            SquareFrame.Transform.LocalAngles = new Vector3(0, 0, Askew);
        PlaceSprite(null, 0.8f);
    }

    public void SetUpCharaFlame()
    {
        ShowFrame(null);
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
        if (IconSizeAnyChange is { } other)
        {
            size = other;
            if (FaceFlame != null)
                FaceFlame.Transform.LocalScale = new Vector3(size, size, 1);
        }

        IconTextureImage.Object.Active = tex != null;
        IconTextureImage.Texture = tex;
        IconTextureImage.Transform.LocalScale = new Vector3(size, size, 1);
        Show(LoadingIcon, false);
    }

    public void ActivateYarvButton(bool isButton) => MyYarvButton.Enabled = isButton;

    public void SetClickAction(Action? addAction) => Keep(ref clickAction, addAction);

    /// <summary>Runs when the button has come to rest again.</summary>
    public void SetClickAfterAction(Action? addAction) => Keep(ref clickAfterAction, addAction);

    public void SetClickLongPressAction(Action? addAction) => Keep(ref clickAfterLongPress, addAction);

    public void OnClickButton() => clickAction?.Invoke();

    public void OnClickButtonAfter() => clickAfterAction?.Invoke();

    public void OnClickButtonLongPress() => clickAfterLongPress?.Invoke();

    /// <summary>
    /// Begins a set-up from the look of the template, since lists use their icons again. Pictures of earlier set-ups that are still on
    /// their way aren't shown any more.
    /// </summary>
    internal void Begin()
    {
        setUps++;
        Component?[] parts = [BackFrame, ItemFrame, SquareFrame, RecipeFrame, IconImage, IconTextureImage, IconNum, IconName, RarityStar];
        looks ??= [.. parts.Where(static part => part != null).Select(static part => IconPartLook.Of(part!))];
        foreach (var look in looks)
            look.Restore();
        if (IconNum != null)
            Show(IconNum.Transform.Parent, true);       // a thing without a number has hidden the badge
        Show(IconTextureImage, false);
        Show(SubCategoryIcon, false);
        Show(ElementIconImage, false);
        Show(RarityStar, false);
        Show(EquipingIcon, false);
        Show(GetIcon, false);
    }

    /// <summary>Loads the picture, which comes as a texture, and shows it unless another set-up has begun meanwhile.</summary>
    /// <param name="onComplete">Runs once, whether there is a picture or not.</param>
    internal void ShowPicture(Func<TextureCallback, AssetBundleLoading?> load, float size, Action? onComplete) =>
        load(IfWanted<Texture>(arrived =>
        {
            textureAsset?.Release();
            textureAsset = arrived;
            SetTexture(arrived?.Asset, size);
        }, onComplete));

    /// <summary>As <see cref="ShowPicture"/>, for an item whose picture comes as a sprite.</summary>
    internal void ShowSprite(MasterItem item, Action? onComplete) => IconManager.LoadSprite(
        AssetPath.ItemIcon.Of(item.IconId), IfWanted<Sprite>(arrived =>
        {
            spriteAsset?.Release();
            spriteAsset = arrived;
            if (IconImage != null)
                IconImage.Sprite = arrived?.Asset;
            Show(IconImage, true);
            Enable(IconImage, true);
            this.SetName(item.Name);
            Show(LoadingIcon, false);
        }, onComplete));

    internal void HideSprite()
    {
        Show(IconImage, false);
        Enable(IconImage, false);
    }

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
        templateAsset?.Release();
    }

    static void Show(SceneObject? part, bool isShown)
    {
        if (part != null)
            part.Active = isShown;
    }

    static void Show(Component? part, bool isShown) => Show(part != null ? part.Object : null, isShown);

    static void Enable(Component? part, bool isEnabled)
    {
        if (part != null)
            part.Enabled = isEnabled;
    }

    void ShowFrame(Image? frame)
    {
        Enable(BackFrame, false);
        Enable(ItemFrame, false);
        Enable(SquareFrame, false);
        Show(FaceFlame, false);
        Enable(frame, true);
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

    /// <summary>Gives back what arrives after the icon's end or after another set-up.</summary>
    Action<AssetRef<T>?> IfWanted<T>(Action<AssetRef<T>?> show, Action? onComplete) where T : EngineObject
    {
        var setUp = setUps;
        return arrived =>
        {
            if (this == null || setUp != setUps)
                arrived?.Release();
            else
                show(arrived);
            onComplete?.Invoke();
        };
    }
}
