/*
 * Fills the rewards in the first frame, starts the text, and from then on reports in one label
 * what was touched. The text is controlled only by switching its object off and on and by Skip.
 */
using Dravik;
using Yarv;

namespace Viewer;

/// <summary>Sets small things in motion.</summary>
sealed class SignPanel : PanelBase
{
    [Stored] public TextAnimationHelper Texts = null!;
    [Stored] public Label Told = null!;
    [Stored] public RewardItemUI[] Rewards = [];
    [Stored] public Sprite[] Icons = [];

    public void Again()
    {
        Texts.Object.Active = false;
        Texts.Object.Active = true;
    }

    /// <summary>
    /// Skip's answer chooses the words: true for skipped, false for already gone.
    /// </summary>
    public void Skip() => Told.Text = Texts.Skip(0.5f) ? "とばした" : "もう消えている";

    public void Pop(string name) => Told.Text = name;

    public void Move(float value) => Told.Text = $"{value * 100:0}%";

    protected override void OnFirstFrame()
    {
        (string Condition, string Name, int Number)[] rewards = [("1位", "記念スタンプ", 1), ("10位まで", "ふくびき券", 5)];
        // Rewards and Icons must have an entry for each row here; the last reward is set apart
        // below.
        for (var i = 0; i < rewards.Length; i++)
        {
            Rewards[i].InitCondition(rewards[i].Condition, true);
            Rewards[i].InitName(rewards[i].Name, true);
            Rewards[i].InitNunber(rewards[i].Number, true);
            Rewards[i].InitImage(Icons[i]);
        }

        Rewards[^1].InitCondition("参加賞", true);
        Rewards[^1].NoneItem();
        Again();
    }
}
