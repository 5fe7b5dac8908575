using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Lies under the button of a place. Fingers go through a button that is locked, and end here: the place tells in its own words why nobody
/// comes in.
/// </summary>
[Needs(typeof(HitArea))]
public sealed class ClosedPlace : BehaviourBase, IClick
{
    [Stored] public string Place = "";
    [Stored] public string Reason = "";

    public void OnPointerClick(PointerEvent e) => Tell();

    public void Tell() => UIManager.I.OpenDialog(Reason, DialogType.Close, title: Place);
}
