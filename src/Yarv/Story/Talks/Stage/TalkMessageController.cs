using Dravik;
using Engine;

namespace Yarv;

/// <summary>A plain view of a talk: the present message with the speaker's name on his side, and a page with all that was said.</summary>
public sealed class TalkMessageController : BehaviourBase
{
    [Stored] public Label View;
    [Stored] public Label LogView;
    [Stored] public SceneObject LogObject;
    [Stored] public Label LName;
    [Stored] public Label RName;

    bool isDrag;

    /// <param name="target">The name shows for <see cref="TargetPositionFlag.Left"/> or <see cref="TargetPositionFlag.Right"/> alone.</param>
    public void SetText(string talktext, string name, TargetPositionFlag target)
    {
        ShowName(LName, name, target == TargetPositionFlag.Left);
        ShowName(RName, name, target == TargetPositionFlag.Right);
        View.Text = talktext.Replace(@"\n", "\n");
        LogView.Text += "\n\n" + View.Text;
    }

    public void OpenLogView() => LogObject.Active = true;

    /// <summary>The end of a drag isn't a tap.</summary>
    public void CloseLogView()
    {
        if (!isDrag)
            LogObject.Active = false;
    }

    public void OnDrag() => isDrag = true;

    public void EndDrag() => isDrag = false;

    static void ShowName(Label plate, string name, bool isShown) => (plate.Object.Active, plate.Text) = (isShown, name);
}
