/*
 * Loads an object, puts a copy of it into the world and plays one named animation on it while the
 * talk waits. Act runs the whole course: it hides the talk's UI unless told to keep it, loads,
 * places and plays, then cleans up in its finally block. Release destroys the copy as well, in
 * case the routine didn't come to its end, and lets the asset go.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Plays the animation of an object that comes for it alone.</summary>
public sealed class TalkEventPLAYMOVIE : TalkEventBase
{
    readonly AssetHolder<SceneObject> template = new();
    bool keepsTalkUI;
    string path = "";
    string animation = "";
    string parentName = "";
    Vector2? offset;
    SceneObject? made;

    public override IEnumerator? Play() => IsSkip ? null : WithoutTaps(Act());

    public override void Release()
    {
        if (made != null)
            EngineObject.Destroy(made);
        template.Release();
    }

    protected override void Setup(TalkLine line)
    {
        (keepsTalkUI, path, animation, parentName) = (line[TalkLine.Param1] == "TRUE", line[6], line[7], line[8]);
        if (line.Holds(9))
            offset = new Vector2(line.Float(9), line.Holds(10) ? line.Float(10) : 0);
    }

    IEnumerator Act()
    {
        if (!keepsTalkUI)
            yield return new WaitForCallback(done => Panel.ToggleTalkUI(false, false, done));
        try
        {
            yield return template.Load(AssetPath.OfFile(path));
            // Place stores the copy in made before it looks for the parent, so the finally block
            // destroys it even when Place returns false.
            if (template.HasAsset && Place(EngineObject.Instantiate(template.Asset!)) && made!.Get<Animator>(Scope.Children) is { } animator)
            {
                animator.Play(Crc32.Of(animation));
                // Gives the animator a frame to take up the animation before its time is read.
                yield return null;
                while (animator != null && !IsSkip && animator.State.Time < 1)
                    yield return null;
            }
        }
        finally
        {
            if (made != null)
                EngineObject.Destroy(made);
            // The panel may be gone by the time the routine is cleaned up.
            if (!keepsTalkUI && Panel != null)
                Panel.ToggleTalkUI(true, IsSkip, null);
        }
    }

    /// <returns>False if the place isn't there.</returns>
    bool Place(SceneObject thing)
    {
        made = thing;
        if (offset is { } from)
            thing.Transform.LocalPosition = CommonEventAction.PlayerPosAtEventStarted + new Vector3(from, 0);
        if (parentName.Length == 0)
            return true;
        if (World.Find(parentName) is not { } parent)
            return false;
        thing.Transform.SetParent(parent.Transform);
        thing.Transform.LocalScale = Vector3.One;
        return true;
    }
}
