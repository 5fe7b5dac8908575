using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>The small stage on which a pupil shows himself in a new job. Its own camera sees it, far below the world.</summary>
public sealed class PresentJobEffectStage : BehaviourBase
{
    [Stored] public SpriteRenderer CharaStandSprite;

    /// <summary>Begins with the show.</summary>
    [Stored] public Animator ResultAnim;

    readonly AssetHolder<Sprite> standAsset = new();

    /// <summary>Can be waited for. Without the picture, the stage stays empty.</summary>
    public IWaitable? Setup(int jobId)
    {
        ResultAnim.Object.Active = false;
        if (MasterDataManager.I.MasterPlayerCharacterJobs.Get(jobId) is not { } job)
            return null;
        var picture = AssetPath.Character.Standing;
        return standAsset.Load(
            picture.Of(job.TemplateId, job.TextureId),
            sprite => CharaStandSprite.Sprite = sprite);
    }

    public void PlayAnim() => ResultAnim.Object.Active = true;

    protected override void OnDestroyed()
    {
        standAsset.Release();
        base.OnDestroyed();
    }
}
