namespace Yarv;

/// <summary>The player can look at something again in the gallery, as soon as the talk begins. Nobody waits for the server.</summary>
public sealed class TalkEventGALLERYREGIST : TalkStep
{
    protected override void Setup(TalkLine line)
    {
        if ((int)line.Needed(TalkLine.Value) is > 0 and var id)
            EventManager.I.Run(NetworkManager.Request(new WebAPI.Model.GalleryRegistApi { Param = { GalleryId = id } }));
    }

    protected override void Do()
    {
    }
}
