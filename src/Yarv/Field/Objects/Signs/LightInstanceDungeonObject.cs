using System.Collections;
using System.Linq;
using Dravik;
using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The entrance of dungeons that are always there. It leads into the first one.</summary>
public sealed class LightInstanceDungeonObject : LightDungeonObject
{
    protected override bool AvoidUnlockEffect => true;

    /// <summary>Asks the player whether he wants to go in. False when there is nothing to choose from.</summary>
    public static bool OpenDungeonDialog(DungeonType dungeonType, int dungeonGroupId) => false;

    public override void Enter()
    {
        if (!CommonEventAction.IsPlayingEventOrTalk())
            UIManager.I.Run(Offer(DungeonGroupId));
    }

    static IEnumerator Offer(int groupId)
    {
        using var input = FieldInput.Lock(typeof(LightInstanceDungeonObject));
        MasterDungeon? dungeon = null;
        yield return NetworkManager.Request(
            new DungeonListApi { Param = { GroupId = groupId } }, answer => dungeon = answer.MasterDungeons.FirstOrDefault(static row => row.MaxMember == 1));
        if (dungeon is null)
            yield break;
        var isWanted = false;
        yield return new WaitForCallback(done => UIManager.I.OpenDialog(
            dungeon.TargetText + "\n\n中に入りますか？", DialogType.YesNo, () => isWanted = true, onCompleteClose: _ => done(), title: dungeon.Name));
        if (!isWanted)
            yield break;
        GlobalDataManager.I.DungeonManager.Setup(dungeon);
        yield return new WaitForCallback(done => MmoManager.I.CreateMatchingJoin(dungeon.Id, isGranted =>
        {
            if (!isGranted)
                GlobalDataManager.I.DungeonManager.Refresh();
            done();
        }));
    }
}
