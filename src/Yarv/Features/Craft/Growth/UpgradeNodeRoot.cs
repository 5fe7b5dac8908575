/*
 * Draws one growth frame as a column of level nodes beside two lines, the base for all levels and
 * the fill for those reached. Setup rebuilds the column and remembers the level in nowLevel.
 * UpdateNodes later runs from nowLevel to a higher level, so Setup has to come first. Nodes and
 * lines are both measured by LengthTo, which keeps the end of the fill at the node just reached.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The levels of a frame along a vine, which is green up to where the piece has grown.</summary>
public sealed class UpgradeNodeRoot : Component
{
    const float NodeDistance = 130;
    const double GrowTime = 0.6;
    const double TickTime = 0.08;

    /// <summary>Where the levels stand, the first on top.</summary>
    [Stored] public RectTransform RootTransform;
    [Stored] public RectTransform BaseLine;
    [Stored] public RectTransform FillLine;
    [Stored] public EquipmentUpgradeNode NodeBase;

    /// <summary>What the levels raise.</summary>
    [Stored] public Label EnchantText;

    /// <summary>
    /// Position in the list is level minus one, which GetNodeObject relies on. The steps of a frame
    /// therefore have to come in order, from level 1 and without gaps.
    /// </summary>
    readonly List<EquipmentUpgradeNode> upgradeNodes = [];
    ISoundSource? upgradeSe;
    /// <summary>
    /// The level up to which the fill is drawn or is growing. Setup sets it, and UpdateNodes counts
    /// it up.
    /// </summary>
    int nowLevel;

    public void Setup(MasterEquipment equipment, GrowthFrame frame, int level, Action<GrowthFrame, int> touch)
    {
        (Object.Active, nowLevel, EnchantText.Text) = (true, level, frame.Name);
        foreach (var node in upgradeNodes)
            Destroy(node.Object);
        upgradeNodes.Clear();
        foreach (var step in frame.Steps)
        {
            var node = Instantiate(NodeBase, RootTransform);
            node.Object.Active = true;
            node.Object.Name = $"EnchantButton_{frame.Number}_{step.Level}";        // stories point at it
            ((RectTransform)node.Transform).AnchoredPosition = new Vector2(0, -LengthTo(step.Level));
            // Levels up to the present one count as open. A frame that releases skills has no
            // number to show, the others show their value with a plus.
            node.Setup(step.Level <= level, IconOf(equipment, frame, step), frame.ReleasesSkills ? "" : $"+{frame.GetValue(step.Level)}", () => touch(frame, step.Level));
            upgradeNodes.Add(node);
        }

        // With five steps the base is 5 * 130 = 650 long, and at level 2 the fill is 260.
        SetLength(BaseLine, LengthTo(frame.Steps.Count));
        SetLength(FillLine, LengthTo(level));
    }

    /// <summary>
    /// Takes levels from 1 up to the number of steps; anything else throws.
    /// </summary>
    public EquipmentUpgradeNode GetNodeObject(int level) => upgradeNodes[level - 1];

    /// <summary>The vine grows from level to level, and each of them opens.</summary>
    public IEnumerator UpdateNodes(int level)
    {
        upgradeSe ??= SoundManager.I.Load(SoundType.SE, Cues.Tick);
        while (nowLevel < level)
        {
            // Counted up before the wait, so each round deals with the next level: from 2 to 4 it
            // opens 3, then 4. A level that isn't higher plays nothing.
            var node = GetNodeObject(++nowLevel);
            node.SetButtonDisable();
            var growth = FillLine.SizeTo(Axis.Y, LengthTo(nowLevel), GrowTime);
            // The first tick sounds at once and the next ones at least 0.08 seconds apart, which
            // makes about eight in the 0.6 seconds that the line grows.
            for (var next = Clock.Time; growth.Waiting;)
            {
                if (Clock.Time >= next)
                {
                    upgradeSe.Play();
                    next = Clock.Time + TickTime;
                }

                yield return null;
            }

            // The node opens only when the vine has reached it, and the next stretch waits for
            // that.
            yield return node.PlayUpgradeAnimation();
        }
    }

    protected override void OnDestroyed()
    {
        // The sound is loaded by the first growth, so it may still be null here.
        upgradeSe.SafeRelease();
        base.OnDestroyed();
    }

    static int IconOf(MasterEquipment equipment, GrowthFrame frame, MasterGrowEquipmentEnchantGroup step)
    {
        // The step's own effect is the fallback, kept if the piece has no skill for this level or
        // the skill isn't in the tables. Level 1 asks for the default skill group itself, level 3
        // for the group two after it.
        var (effect, value) = (step.EnchantEffectId, step.EnchantEffectArg);
        if (frame.ReleasesSkills && EnchantUtils.TryGetEquipmentSkill(equipment, equipment.DefaultEquipmentSkillGroup + step.Level - 1, out var group, out var level)
            && MasterDataManager.I.MasterEquipmentSkillGroups.Get(group, level) is { } skill)
            (effect, value) = (skill.EnchantEffectId, skill.EnchantEffectArg);
        EnchantUtils.TryGetInfo(effect, value, out _, out _, out _, out var icon);
        return icon;
    }

    /// <summary>The vine comes from above the first level.</summary>
    static float LengthTo(int level) => level * NodeDistance;

    static void SetLength(RectTransform line, float length) => line.SizeDelta = line.SizeDelta with { Y = length };
}
