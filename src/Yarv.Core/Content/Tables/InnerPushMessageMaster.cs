using System;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>What characters say in reminders, while the game is closed.</summary>
public sealed class InnerPushMessageMaster()
    : GroupedMasterData<MasterInnerPushMessage>("InnerPushMessage", row => row.Id, row => row.PlayerCharaId)
{
    /// <summary>In place of an area: the first reminder to a player who stays away. The other two follow it.</summary>
    public const int GENERAL_MESSAGE_AREA_ID = -1;

    public const int GENERAL_2_MESSAGE_AREA_ID = -2;
    public const int GENERAL_LAST_MESSAGE_AREA_ID = -3;

    public MasterInnerPushMessage[] GetCharaMasters(int characterId) => GetList(characterId);

    public MasterInnerPushMessage? Find(int areaId, int characterId) => Array.Find(GetList(characterId), row => row.AreaId == areaId);

    /// <summary>One of the reminders of that kind, at random.</summary>
    public MasterInnerPushMessage? FindGeneral(int characterId, int generalType)
    {
        var fitting = Array.FindAll(GetList(characterId), row => row.AreaId == generalType);
        return fitting.Length == 0 ? null : fitting[Random.Shared.Next(fitting.Length)];
    }
}
