using Engine;

namespace Yarv;

/// <summary>Tells what becomes of capsules that have waited too long.</summary>
[Template("Developing/PanelDevelopingTicketPointTips")]
public sealed class PanelDevelopingTicketPointTips : FoldedWindow
{
    [Stored] public Label Description;

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        Description.Text = MessageManager.I.Get(MessageKey.CORE_TICKET_POINT_TIPS).Replace("\\n", "\n");
    }
}
