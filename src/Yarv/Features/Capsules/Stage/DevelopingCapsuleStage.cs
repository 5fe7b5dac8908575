using Engine;

namespace Yarv;

/// <summary>
/// The small theatre in which capsules open and draws are shown. It stands far below the world. At rest its picture lies behind screens; in a
/// play it fills the display.
/// </summary>
public sealed class DevelopingCapsuleStage : Component
{
    static readonly int IsPlaying = Crc32.Of("IsPlaying");
    static readonly int IsPlaying10 = Crc32.Of("IsPlaying10");
    static readonly int IsPlaying11 = Crc32.Of("IsPlaying11");
    static readonly int IsDetail = Crc32.Of("IsDetail");

    [Stored] public DevelopingCapsuleStageCamera BaseCamera;
    [Stored] public Animator BaseAnimator;
    [Stored] public DevelopingCapsule? BaseCapsule;

    /// <summary>Behind rare prizes of a draw.</summary>
    [Stored] public SceneObject? GachaRareEffect;

    /// <summary>The coin that turns.</summary>
    [Stored] public SceneObject GachaOmbryObject;

    [Stored] public Texture RecipeNormalTexture;
    [Stored] public Texture SekibanNormalTexture;
    [Stored] public Texture SekibanRareTexture;

    // What the prize is shown by.
    [Stored] public Animator MoneyResultAnimator;
    [Stored] public Animator ItemResultAnimator;
    [Stored] public Animator RecipeResultAnimator;
    [Stored] public Animator AbilityResultAnimator;
    [Stored] public Animator CharacterResultAnimator;

    [Stored] public ParticleSystem CoinParticle;
    [Stored] public ParticleSystem ItemParticle;
    [Stored] public ParticleSystem EventItemParticle;

    [Stored] public Renderer CoinRenderer;
    [Stored] public Renderer ItemIconRenderer;
    [Stored] public Renderer RecipeIconRenderer;
    [Stored] public Renderer RecipeBgRenderer;
    [Stored] public Renderer AbilityIconRenderer;
    [Stored] public Renderer AbilityEdgeRenderer;
    [Stored] public SpriteRenderer CharacterSpriteRenderer;

    /// <summary>Frames of abilities by the rarity of the prize.</summary>
    [Stored] public Texture[] EdgeTextures = [];

    /// <summary>How rare the equipment is that a recipe makes.</summary>
    [Stored] public Renderer[] Stars = [];

    /// <summary>Plain ones and rare ones.</summary>
    [Stored] public Texture[] StarTextures = [];

    [Stored] public SceneObject GetCharacterEffect;
    [Stored] public SceneObject GetItemEffect;

    /// <summary>None on a stage for capsules.</summary>
    public GachaStage? Gacha { get; private set; }

    /// <summary>Hides what the last prize was shown by.</summary>
    public void Reset()
    {
        Animator[] results = [MoneyResultAnimator, ItemResultAnimator, RecipeResultAnimator, AbilityResultAnimator, CharacterResultAnimator];
        foreach (var result in results)
            if (result != null)
                result.Object.Active = false;
    }

    public void RequestIdle()
    {
        BaseCamera.MyCamera.Enabled = true;
        foreach (var flag in (int[])[IsPlaying, IsPlaying10, IsPlaying11, IsDetail])
            BaseAnimator.Set(flag, false);
        if (BaseCapsule != null)
            BaseCapsule!.Object.Active = false;
        if (Gacha != null)
            foreach (var count in (int[])[1, 10])
            {
                Resume(count);
                Gacha!.GetTargetSlab(count).Object.Active = false;
            }

        BaseCamera.RenderToRenderTexture();
        Reset();
    }

    /// <param name="count">1 also for a capsule; 10 or 11 for a draw of so many.</param>
    public void RequestPlay(int count)
    {
        BaseCamera.MyCamera.Enabled = true;
        BaseAnimator.Set(Crc32.Of(count > 1 ? "IsPlaying" + count : "IsPlaying"), true);
        if (BaseCapsule != null)
            BaseCapsule.Object.Active = true;
        if (Gacha != null)
            Gacha.GetTargetSlab(count).Object.Active = true;
        BaseCamera.RenderToDisplay();
    }

    /// <summary>Shows a prize again, without its capsule.</summary>
    public void RequestPlayDetail()
    {
        BaseCamera.MyCamera.Enabled = true;
        BaseAnimator.Set(IsDetail, true);
        BaseCamera.RenderToDisplay();
    }

    public void Pause(int count) => SetSpeed(count, 0);

    public void Resume(int count)
    {
        SetSpeed(count, 1);
        CharacterSpriteRenderer.Sprite = null;
    }

    public void RequestStop() => BaseCamera.MyCamera.Enabled = false;

    protected override void OnCreated()
    {
        Gacha = Get<GachaStage>();
        Reset();
    }

    void SetSpeed(int count, float speed) => Gacha!.GetTargetSlab(count).BaseAnimator.Speed = BaseAnimator.Speed = speed;
}
