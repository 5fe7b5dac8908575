using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A logo from its call to its end, with all that it has taken.</summary>
sealed class PlayingLogo(LogoType type, ISoundSource? jingle, ILogoStage? hidden, Action? onComplete)
{
    AssetRef<SceneObject>? template;

    public LogoType Type => type;

    /// <summary>Null until its template has come.</summary>
    public SceneObject? Object { get; private set; }

    public SceneObject Show(AssetRef<SceneObject> template, Transform parent)
    {
        this.template = template;
        jingle.SafePlay();
        return Object = EngineObject.Instantiate(template.Asset, parent);
    }

    /// <summary>Gives everything back and then tells who waits.</summary>
    public void End()
    {
        Release();
        onComplete?.Invoke();
    }

    public void Release()
    {
        hidden?.HideCharacterInformation(false);
        jingle.SafeRelease();
        EngineObject.Destroy(Object);
        template?.Release();
    }
}
