using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>In dungeons for several players nobody waits for a reader.</summary>
public sealed class OpenTutorialHelpDialog : OpenHelpDialog
{
    protected override bool IsWanted => base.IsWanted && GlobalDataManager.I.DungeonManager.DungeonData is not { MaxMember: > 1 };
}
