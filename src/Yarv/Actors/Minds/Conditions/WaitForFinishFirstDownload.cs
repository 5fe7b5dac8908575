using Yarv;

namespace Vistrel.Conditions;

/// <summary>A new player has read the verses and gone on.</summary>
public sealed class WaitForFinishFirstDownload : Condition
{
    public override bool Validate()
    {
        var panel = UIManager.I.PanelFirstDownloading;
        if (panel == null)
            return true;
        panel!.OnPrepareOpening();
        return panel.IsFinished;
    }
}
