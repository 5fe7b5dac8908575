using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvEvent;

/// <summary>The player can look at something again in the gallery. Nobody waits for the server.</summary>
public sealed class GalleryRegist : EventStep
{
    [Stored] public int GalleryId;

    protected override void Do() => EventManager.I.Run(NetworkManager.Request(new GalleryRegistApi { Param = { GalleryId = GalleryId } }));
}
