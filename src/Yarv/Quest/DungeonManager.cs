using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The dungeon in which the player is. There are none yet.</summary>
public sealed class DungeonManager
{
    /// <summary>Null outside of dungeons.</summary>
    public MasterDungeon? DungeonData => null;

    /// <summary>The room has told how the party stands.</summary>
    public bool IsInitialized => false;

    public bool IsStartDungeon => false;

    public bool IsPlayingStatus => false;

    /// <summary>Only the main character plays, without the rest of the deck.</summary>
    public bool IsSingleDeckRoom => false;

    public bool IsNoGoldRevive => false;

    public bool IsNoFood => false;

    /// <summary>The party waits or has finished: what lies on it does nothing.</summary>
    public bool IsDisableEnchantEffect => false;

    public bool HasDamageCorrection => false;

    /// <summary>When the dungeon or the rush ends.</summary>
    public DateTime TimeLimit => default;

    /// <summary>The others of the party.</summary>
    public IReadOnlyList<UserBase> TeamMembers => [];

    /// <summary>Forgets a dungeon that the player has left.</summary>
    public void Refresh()
    {
    }

    /// <returns>The player's place in the party, from 0, or -1.</returns>
    public int FindIndexMember(int userId) => -1;

    public void OnUpdate()
    {
    }

    public void AddStatusDungeonParam(StatusDungeonApiParam param)
    {
    }

    public void UpdateReadyUser(int userId, bool isReady)
    {
    }

    public void StartDungeon()
    {
    }

    public void AddReward(Reward reward)
    {
    }

    public void OverwriteReward(Reward reward)
    {
    }

    public void UpdateTeamMember(UserBase user)
    {
    }

    public void RemoveTeamMember(UserBase user)
    {
    }
}
