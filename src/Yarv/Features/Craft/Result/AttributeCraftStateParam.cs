using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What something is worth against or with an element, which is named there.</summary>
public sealed class AttributeCraftStateParam : CraftStateParam
{
    /// <summary>From fire on, as in <see cref="ElementType"/>.</summary>
    [Stored] public SceneObject[] ElementNames = [];

    public void Setup(ElementType type, int param)
    {
        for (var i = 0; i < ElementNames.Length; i++)
            ElementNames[i].Active = i == (int)type - 1;
        Setup(param);
    }
}
