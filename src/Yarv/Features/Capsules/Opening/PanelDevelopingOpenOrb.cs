/*
 * Shows the item given in place of a pupil. Setup cuts the description at its written-out line
 * breaks, taking the first piece as usage and the second as text, and loads the icon; without a
 * break the whole description is the text. Play unfolds the window.
 */
using System.Collections;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>What comes in the place of a pupil who is a friend already.</summary>
public sealed class PanelDevelopingOpenOrb : ResultWindow
{
    const double LookTime = 0.5;

    [Stored] public Label ItemName;
    [Stored] public Image ItemIcon;
    [Stored] public Label UsageText;
    [Stored] public Label Description;

    public IEnumerator Setup(int itemId, DevelopingResourceLoader loader)
    {
        (ItemName.Text, UsageText.Text, Description.Text) = ("", "", "");
        if (MasterDataManager.I.GetMasterDataItem(itemId) is not { } item)
            yield break;
        ItemName.Text = item.Name;
        (UsageText.Text, Description.Text) = item.Desc.Split("\\n") is [var usage, var text, ..] ? (usage, text) : ("", item.Desc);
        yield return loader.LoadItemSprite(item.IconId, sprite => ItemIcon.Sprite = sprite);
    }

    public Routine Play() => Run(Steps());

    IEnumerator Steps()
    {
        yield return Unfold(Window);
        // Keeps Play running for another half second, so a caller that awaits it leaves time to
        // look.
        yield return Wait.Seconds(LookTime);
    }
}
