using System.Collections;

namespace Yarv;

/// <summary>Shows what the player gets for coming back.</summary>
public sealed class PanelLoginBonus : PanelBase
{
    public IEnumerator Setup()
    {
        yield break;
    }
}
