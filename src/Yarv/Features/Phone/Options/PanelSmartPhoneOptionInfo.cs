/*
 * Offers the wallpapers as buttons copied from a template, and opens the opinion dialog. A press
 * only marks a button and remembers its id; OnClose saves the id and hands it to the phone's home
 * panel.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>The phone's wallpaper, and the way to write to the makers of the game.</summary>
public sealed class PanelSmartPhoneOptionInfo : PanelSmartPhoneOptionContentBase
{
    /// <summary>
    /// Init makes one button for each id here, in this order.
    /// </summary>
    static readonly int[] WallPapers = [1, 2];

    /// <summary>Template, beside which its copies stand.</summary>
    [Stored] public PanelSmartPhoneOptionWallPaperButton WallPaperButton;

    readonly List<PanelSmartPhoneOptionWallPaperButton> buttons = [];
    int wallPaperId;

    public override void Init(PanelSmartPhoneOption parent)
    {
        base.Init(parent);
        WallPaperButton.Object.Active = false;
        foreach (var id in WallPapers)
        {
            var button = Instantiate(WallPaperButton, WallPaperButton.Transform.Parent);
            button.Object.Active = true;
            button.Setup(id, OnClickWallPaper);
            buttons.Add(button);
        }

        // Must follow the loop, since the mark is set through the list of buttons. It also sets
        // wallPaperId to the saved id, so closing without a new choice saves nothing.
        OnClickWallPaper(GlobalDataManager.I.LoadOmbrPhoneWallPaperId());
    }

    public override void OnClose()
    {
        if (wallPaperId == GlobalDataManager.I.LoadOmbrPhoneWallPaperId())
            return;
        GlobalDataManager.I.SaveOmbrPhoneWallPaperId(wallPaperId);
        // The id is already saved here; only the visible change needs a home panel.
        if (Parent.Owner != null && Parent.Owner.PanelHome != null)
            Parent.Owner.PanelHome.ChangeWallPaper(wallPaperId);
    }

    public void OnClickOpinion() => UIManager.I.OpenOpinionDialog();

    void OnClickWallPaper(int id)
    {
        wallPaperId = id;
        foreach (var button in buttons)
            button.SelectingBg.Active = button.WallPaperId == id;
    }
}
