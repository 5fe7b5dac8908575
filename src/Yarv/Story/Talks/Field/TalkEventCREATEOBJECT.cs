/*
 * Loads the object at the path in cell 6, names the copy after that path and enters it in
 * AnimeObjects, where TalkEventDELETEOBJECT finds it by this name.
 */
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Puts an object into the field. It goes with the talk.</summary>
public sealed class TalkEventCREATEOBJECT : TalkEventBase
{
    readonly AssetHolder<SceneObject> template = new();
    string path = "";
    SceneObject? made;

    public override IEnumerator Play() => WithoutTaps(Create());

    public override void Release()
    {
        // Nothing was made if the asset did not load; the template is released in either case.
        if (made != null)
        {
            EventManager.I.AnimeObjects.Remove(made!);
            EngineObject.Destroy(made);
        }

        template.Release();
    }

    protected override void Setup(TalkLine line) => path = line[6];

    IEnumerator Create()
    {
        yield return template.Load(AssetPath.OfFile(path));
        if (!template.HasAsset)
            yield break;
        made = EngineObject.Instantiate(template.Asset!);
        made.Name = path;
        EventManager.I.AnimeObjects.Add(made);
    }
}
