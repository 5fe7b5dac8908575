/*
 * Checks two rules that need no running engine: the state that follows from a quest's remaining
 * counts, and the buttons of its information sheet. Both get a MasterOpenQuest built on the spot,
 * so each row of data stands for itself.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What follows from a quest's rows and counts alone.</summary>
public sealed class QuestStateTests
{
    /// <summary>
    /// Anything left means Questing. With nothing left, a quest is Reportable if one of its targets
    /// is a delivery, otherwise Clearable. A quest without targets has nothing left and is
    /// Clearable.
    /// </summary>
    [Theory]
    [InlineData("3", "", QuestState.Questing)]
    [InlineData("0", "", QuestState.Clearable)]
    [InlineData("0 1", "", QuestState.Questing)]
    [InlineData("0 0", "", QuestState.Clearable)]
    [InlineData("", "", QuestState.Clearable)]
    [InlineData("2", "0", QuestState.Questing)]
    [InlineData("0", "0", QuestState.Reportable)]
    [InlineData("1 0", "1", QuestState.Questing)]
    [InlineData("0 0", "1", QuestState.Reportable)]
    public void The_state_follows_from_the_counts(string left, string delivered, QuestState state)
    {
        // Without RemoveEmptyEntries the empty text would give one empty part, on which int.Parse
        // throws.
        int[] counts = [.. left.Split(' ', System.StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        // The second text of a row is the index of the delivery target: "1" makes the second one a
        // DeliverItem. An empty text matches no index, so all targets are enemies.
        var quest = new MasterOpenQuest
        {
            TargetParams = [.. counts.Select((_, i) => new TargetParam { TargetType = delivered == $"{i}" ? TargetType.DeliverItem : TargetType.Enemy })],
        };
        Assert.Equal(state, quest.StateOf(counts));
    }

    /// <summary>
    /// For an Acceptable quest the category decides, unless closeMode leaves 0. A Questing one
    /// depends on isCancelable. A Reportable side quest depends on both flags: 5 if it can be
    /// cancelled and delivered, 6 if only delivered, 1 if only cancelled.
    /// </summary>
    [Theory]
    [InlineData(QuestState.Acceptable, QuestCategory.Side, false, false, false, 2)]
    [InlineData(QuestState.Acceptable, QuestCategory.Main, false, false, false, 4)]
    [InlineData(QuestState.Acceptable, QuestCategory.Story, false, false, false, 0)]
    [InlineData(QuestState.Acceptable, QuestCategory.Side, false, false, true, 0)]
    [InlineData(QuestState.Questing, QuestCategory.Side, true, true, false, 1)]
    [InlineData(QuestState.Questing, QuestCategory.Main, false, true, false, 0)]
    [InlineData(QuestState.Reportable, QuestCategory.Side, true, true, false, 5)]
    [InlineData(QuestState.Reportable, QuestCategory.Side, false, true, false, 6)]
    [InlineData(QuestState.Reportable, QuestCategory.Side, true, false, false, 1)]
    [InlineData(QuestState.Clearable, QuestCategory.Side, true, true, false, 0)]
    public void A_sheet_has_the_buttons_that_the_quest_allows(
        QuestState state, QuestCategory category, bool isCancelable, bool canDeliver, bool closeMode, int buttons)
    {
        // Every row has a delivery target, so differences in delivery come from canDeliver alone.
        var quest = new MasterOpenQuest { QuestCategory = category, TargetParams = [new() { TargetType = TargetType.DeliverItem }] };
        Assert.Equal(buttons, QuestInformationDialog.GetButtonType(quest, state, isCancelable, canDeliver, closeMode));
    }
}
