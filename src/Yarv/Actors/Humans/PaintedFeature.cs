using Dravik;
using Engine;

namespace Yarv;

/// <summary>One texture of a painted face. The latest wish counts, whichever picture arrives first; one that never comes changes nothing.</summary>
/// <param name="property">Where the shader looks for it.</param>
sealed class PaintedFeature(int property)
{
    AssetHolder<Texture>? wanted;

    /// <param name="picture">Loaded or still loading. Null forgets the last wish.</param>
    public void Want(AssetHolder<Texture>? picture) => wanted = picture;

    /// <summary>Takes over the wanted picture once it is there; true when it just did.</summary>
    public bool TryShow(PropertyBlock block)
    {
        if (wanted is not { IsLoading: false } arrived)
            return false;
        wanted = null;
        if (arrived.Asset.Alive() is not { } picture)
            return false;
        block.Set(property, picture);
        return true;
    }
}
