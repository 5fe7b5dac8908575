using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows the backdrop of the player's field, and fades from one to the next. Meanwhile further wishes wait; only the last counts.</summary>
public sealed class BackGroundManager
{
    readonly AssetHolder<BGObject> bgAssetHolder = new();
    AssetRef<BGObject>? prevBgAsset;
    BGObject? bg;
    BGObject? prevBg;
    Tween? bgCrossfadeTweener;

    /// <summary>The one that is wanted.</summary>
    public BGObjectInformation NextBGObject { get; set; }

    /// <summary>The one that is shown, or is on its way.</summary>
    public BGObjectInformation CurrentBGObject { get; private set; }

    /// <summary>To be called again and again.</summary>
    /// <param name="changeTime">Seconds of the fade.</param>
    public void UpdateBGObject(float changeTime)
    {
        var isSame = NextBGObject with { FieldRect = default } == CurrentBGObject with { FieldRect = default };
        if (!isSame && !bgAssetHolder.IsLoading && bgCrossfadeTweener is not { Waiting: true })
            Change(changeTime);
    }

    /// <summary>Shows or hides the present backdrop.</summary>
    public void SetActive(bool isActive)
    {
        if (bg != null)
            bg.Object.Active = isActive;
    }

    public void CleanupBGObject()
    {
        bgCrossfadeTweener?.Kill();
        bgAssetHolder.Release();
        EngineUtility.SafeDestroy(bg);
        CleanupPrevBG();
        (bg, CurrentBGObject) = (null, default);
    }

    /// <summary>The old one keeps its pictures until it has faded.</summary>
    void Change(float changeTime)
    {
        CurrentBGObject = NextBGObject;
        prevBgAsset = bgAssetHolder.CopyAssetRef();
        bgAssetHolder.Release();
        if (CurrentBGObject.IsNone)
        {
            Crossfade(null, changeTime);
            return;
        }

        var (location, id) = (CurrentBGObject.LocationId, CurrentBGObject.BackGroundId);
        var names = AssetPath.FieldData.BackGround;
        bgAssetHolder.Load(
            names.Of(location, id),
            template => Crossfade(Create(template), changeTime), _ => Crossfade(null, changeTime));
    }

    BGObject Create(BGObject template)
    {
        var created = EngineObject.Instantiate(template, StageManager.I.FieldRoot);
        created.Transform.LocalPosition = Vector3.Zero;
        created.Transform.LocalScale = Vector3.One;
        created.Setup(CurrentBGObject.FieldRect);
        return created;
    }

    /// <summary>The old one moves back a little, and fades behind the new one.</summary>
    void Crossfade(BGObject? created, float time)
    {
        const float Further = 0.5f;
        (prevBg, bg) = (bg, created);
        if (prevBg != null)
        {
            prevBg.Transform.LocalPosition += new Vector3(0, 0, Further);
            MoveBack(prevBg);
        }

        SetAlpha(0);
        bgCrossfadeTweener = Tween.To(() => 0f, SetAlpha, 1f, time).OnComplete(CleanupPrevBG);
    }

    void CleanupPrevBG()
    {
        EngineUtility.SafeDestroy(prevBg);
        prevBgAsset?.Release();
        (prevBg, prevBgAsset) = (null, null);
    }

    static void MoveBack(BGObject fading)
    {
        using var renderers = TemporaryListPool<Renderer>.Get;
        fading.GetAll(Scope.Children, renderers.List);
        foreach (var renderer in renderers.List)
            renderer.Order--;
    }

    void SetAlpha(float alpha)
    {
        if (bg != null)
            bg.SetColor(Color.White.Faded(alpha));
        if (prevBg != null)
            prevBg.SetColor(Color.White.Faded(1 - alpha));
    }
}
