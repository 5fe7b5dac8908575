using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>A lot for the player who comes back. There is none to draw yet.</summary>
public sealed class LoginLotteryManager : Singleton<LoginLotteryManager>
{
    public IEnumerator OpenPanel()
    {
        yield break;
    }
}
