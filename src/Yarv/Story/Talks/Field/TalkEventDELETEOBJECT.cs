using Engine;

namespace Yarv;

/// <summary>Takes an object away that a talk or event has made.</summary>
public sealed class TalkEventDELETEOBJECT : TalkStep
{
    string path = "";

    protected override void Setup(TalkLine line) => path = line[6];

    protected override void Do()
    {
        var objects = EventManager.I.AnimeObjects;
        if (objects.Find(one => one != null && one.Name == path) is not { } made)
            return;
        objects.Remove(made);
        EngineObject.Destroy(made);
    }
}
