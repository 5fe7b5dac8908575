/*
 * Loads a clip during setup and later attaches it to a person under the name "Idle".
 */
using Dravik;

namespace Yarv;

/// <summary>Somebody rests in another posture from now on.</summary>
public sealed class TalkEventOVERRIDEANIMATION : TalkStep
{
    readonly AssetHolder<ClipWithHierarchyVisible> clip = new();
    int characterId;

    /// <summary>
    /// Loading begins in Setup, and the step counts as unready until it has ended, with or without
    /// a clip.
    /// </summary>
    public override bool IsSetupEnd => !clip.IsLoading;

    public override void Release() => clip.Release();

    protected override void Setup(TalkLine line)
    {
        characterId = line.Int(6);
        var path = line[7].ToLowerInvariant();
        clip.Load(AssetPath.Animation.Of(path));
    }

    protected override void Do()
    {
        // If the clip didn't load, or the person or their animation controller is missing, the old
        // posture stays.
        if (clip.HasAsset && Panel.GetTalkHuman(characterId) is { AnimationController: { } animation })
            animation.AttachAnimation("Idle", clip.Asset!, isCommon: true);
    }
}
