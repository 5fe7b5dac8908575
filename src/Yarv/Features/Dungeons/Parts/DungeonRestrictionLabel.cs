using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What is forbidden in a group of dungeons. It is hidden when nothing is.</summary>
public sealed class DungeonRestrictionLabel : Component
{
    [Stored] public Label RestrictionLabel;

    public void SetRestrictionText(IEnumerable<MasterDungeon> masterDungeons)
    {
        var text = DungeonHelper.GetConstraintsText(masterDungeons.SelectMany(static dungeon => dungeon.BattleConstraints ?? []).Distinct());
        if (text is null)
            Object.Active = false;
        else
            RestrictionLabel.Text = text;
    }
}
