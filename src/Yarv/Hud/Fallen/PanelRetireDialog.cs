using System.Collections;

namespace Yarv;

/// <summary>Asks whether to give a dungeon up. There is none to give up yet.</summary>
public sealed class PanelRetireDialog : PanelBase
{
    public static IEnumerator OpenDialog(bool isRush)
    {
        yield break;
    }

    public static void CloseDialog()
    {
    }
}
