/*
 * Fills the widgets of one reward. The Init methods set content and, except for the image, whether
 * it shows; NoneItem hides name, number and icon, and IsNoneItem reads that back from the widgets.
 */
using Engine;

namespace Dravik;

/// <summary>A reward, and what it is given for.</summary>
public sealed class RewardItemUI : BehaviourBase
{
    /// <summary>Says what it is given for.</summary>
    [Stored] public Label RewardId;

    [Stored] public Image Icon;
    [Stored] public Label ItemName;
    [Stored] public Label ItemNunber;

    /// <summary>
    /// One visible widget makes it false; the condition text does not count.
    /// </summary>
    public bool IsNoneItem => !ItemNunber.Enabled && !ItemName.Enabled && !Icon.Enabled;

    public void InitCondition(string text, bool enabled) => (RewardId.Text, RewardId.Enabled) = (text, enabled);

    public void InitName(string text, bool enabled) => (ItemName.Text, ItemName.Enabled) = (text, enabled);

    public void InitNunber(int number, bool enabled) => (ItemNunber.Text, ItemNunber.Enabled) = ($"{number}", enabled);

    /// <summary>
    /// Whether the icon shows stays as it was.
    /// </summary>
    public void InitImage(Sprite sprite) => Icon.Sprite = sprite;

    public void NoneItem() => ItemNunber.Enabled = ItemName.Enabled = Icon.Enabled = false;
}
